import { useSheet } from '../../components/sheet/Sheet';
import type { ProjectCardsPageParams } from '../../domain/catalogue/catalogueQuery';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import type { DonationIcon } from '../../services/records/catalogue';
import { CataloguePage } from './CataloguePage';
import { sharedCauses } from './catalogueKinds';
import { newCampaignTile } from './categories';
import { MirelIntroduction, NewCampaignButton, PickProjectHeading } from './MirelParts';
import { CreateProjectButton, CreateProjectSheet, EmptyContributionProject } from './PrivateProjectParts';
import { useCatalogue } from './useCatalogue';
import { useCatalogueVisits } from './useCatalogueVisits';

/** The causes of one category. */
export default function Catalogue(params: ProjectCardsPageParams) {
  const { title, category, isMirel, isSubMirel, isCreateMirelCampaign, privateCategoryData: privateCategory } = params;
  const catalogue = useCatalogue(sharedCauses, params);
  const createPrivately = useCreatePrivately(privateCategory);
  useCatalogueVisits(sharedCauses, category);

  function begin() {
    sessionRecording.logEvent('Private project Float BTN');
    createPrivately.begin();
  }
  return (
    <CataloguePage
      title={title}
      category={category}
      catalogue={catalogue}
      isCreateMirelCampaign={isCreateMirelCampaign}
      heading={isSubMirel && <PickProjectHeading />}
      header={isMirel ? <MirelIntroduction /> : undefined}
      endSpace={120}
      {...(privateCategory && {
        empty: <EmptyContributionProject category={privateCategory} onPress={createPrivately.begin} />,
        buttons: catalogue.list.rows.length > 0 && <CreateProjectButton category={privateCategory} onPress={begin} />,
      })}
    >
      {isMirel && <NewCampaign />}
      {privateCategory && (
        <CreateProjectSheet
          sheet={createPrivately.sheet}
          category={privateCategory}
          onChoose={createPrivately.choose}
        />
      )}
    </CataloguePage>
  );
}

function NewCampaign() {
  const { navigate } = useNavigation();
  const item = useAppSelector(({ main }) => newCampaignTile(main.mainList));
  return <NewCampaignButton onPress={() => navigate('ChooseProjectTypeScreen', { item })} />;
}

/** The way from shared projects to those that one donor funds alone. */
function useCreatePrivately(category?: DonationIcon) {
  const { navigate } = useNavigation();
  const sheet = useSheet();
  const open = (fundraising?: boolean) =>
    category && navigate('PrivateProjectCards', { title: pick(category, 'CategoryName') ?? '', category, fundraising });
  return {
    sheet,
    begin: () => (category?.IsHaveMirel ? sheet.open() : open()),
    choose: (choice: 'SponsorProject' | 'createFundraising') => {
      sessionRecording.logEvent('Create project or campaign Popup', { ButtonName: appStrings.projects[choice] });
      open(choice === 'createFundraising');
    },
  };
}
