import { IconButton } from '../../components/IconButton';
import { WayCard } from '../../components/WayCard';
import { useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { DonationIcon } from '../../services/records/catalogue';
import { newCampaignTile } from './categories';
import { WaysPage } from './WaysPage';

/** A campaign that raises the cost of a project, or the project itself. */
const ways = [
  { icon: 'people', title: 'createMirelCampaign', about: 'mirelAllowsYouToCreateFundCampaign', isCampaign: true },
  { icon: 'profile', title: 'sponsorProject', about: 'throughMirelYouCanPickCharity', isCampaign: undefined },
] as const;

/** The first step of a project in somebody's honour. */
export default function ChooseProjectType({ item }: { item?: DonationIcon }) {
  const { navigate, openIcon } = useNavigation();
  const leave = useBack('Choose_Project_Type_Screen');
  const start = useAppSelector(({ main }) => newCampaignTile(main.mainList));
  const { chooseProjectTypeTitle, lastingImpact, moreInfo } = appStrings.projects;
  return (
    <WaysPage
      category={item ?? start}
      onBack={leave}
      drawing="sapling"
      title={chooseProjectTypeTitle}
      text={lastingImpact}
      ways={ways}
      renderWay={(part, way) => {
        const title = appStrings.projects[way.title];
        const description = appStrings.projects[way.about];
        return (
          <WayCard
            key={way.title}
            icon={way.icon}
            title={title}
            text={isRTL ? part.DescriptionAr : part.Description}
            onPress={() => openIcon(part, { isSubMirel: true, isCreateMirelCampaign: way.isCampaign })}
          >
            <IconButton
              icon="info"
              label={`${moreInfo}: ${title}`}
              onPress={() => navigate('ProjectTypeDescriptionModal', { title, description })}
            />
          </WayCard>
        );
      }}
    />
  );
}
