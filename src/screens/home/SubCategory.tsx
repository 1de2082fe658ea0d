/*
 * Shows the sections of one category under a header with its name. The item arrives with the
 * navigation and goes on to CategorySections; gaining focus and going back are both reported.
 */
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { pick } from '../../localization/pick';
import { inLanguage, trackScreen } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { DonationIcon } from '../../services/records/catalogue';
import { CategorySections } from './CategorySections';

interface SubCategoryProps {
  item: DonationIcon;
}

export default function SubCategory({ item }: SubCategoryProps) {
  const { goBack } = useNavigation();
  // Built from the English name, whatever language the title is in. The {language} mark stays in
  // the text here; for the event of going back, inLanguage takes it.
  const recording = `Sub Category_{language} ${item.CategoryNameEn}`;
  useScreenFocus(() => trackScreen({ recording, analytics: `Sub Category ${item.CategoryNameEn}` }));
  function leave() {
    sessionRecording.logEvent('backbutton', { pageName: inLanguage(recording) });
    goBack();
  }
  return (
    <LightPage>
      <Header onBack={leave} title={pick(item, 'CategoryName')} />
      <CategorySections item={item} subCategory />
    </LightPage>
  );
}
