import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { pick } from '../../localization/pick';
import { inLanguage, trackScreen } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { DonationIcon } from '../../services/records/catalogue';
import { Box } from '../../theme/kit';
import { CategorySections } from './CategorySections';

interface SubCategoryProps {
  item: DonationIcon;
}

function Page({ item }: SubCategoryProps) {
  const { goBack } = useNavigation();
  const recording = `Sub Category_{language} ${item.CategoryNameEn}`;
  useScreenFocus(() => trackScreen({ recording, analytics: `Sub Category ${item.CategoryNameEn}` }));
  function leave() {
    sessionRecording.logEvent('backbutton', { pageName: inLanguage(recording) });
    goBack();
  }
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header onBack={leave} title={pick(item, 'CategoryName')} />
      <CategorySections item={item} subCategory />
    </Box>
  );
}

/** The route may come back for another category. */
export default function SubCategory({ item }: SubCategoryProps) {
  return <Page key={item.CategoryId} item={item} />;
}
