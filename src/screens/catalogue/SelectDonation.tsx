import { Icon } from '../../components/Icon';
import { WayCard } from '../../components/WayCard';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { DonationIcon } from '../../services/records/catalogue';
import { WaysPage } from './WaysPage';

const ways = [
  { icon: 'people', title: 'Contributions', text: 'collaborateFundedByCommunity' },
  { icon: 'profile', title: 'privateProjects', text: 'donateForProject' },
] as const;

/** Projects that many fund together, or one alone. */
export default function SelectDonation({ category }: { category: DonationIcon }) {
  const { goBack, openIcon } = useNavigation();
  useScreenVisits('Project Select && informations');
  return (
    <WaysPage
      category={category}
      onBack={goBack}
      drawing="sapling"
      title={appStrings.projects.selectYourDonation}
      ways={ways}
      renderWay={(part, { icon, title, text }) => (
        <WayCard
          key={title}
          icon={icon}
          title={appStrings.projects[title]}
          text={appStrings.projects[text]}
          onPress={() => openIcon(part)}
        >
          <Icon name="chevronForward" size={20} />
        </WayCard>
      )}
    />
  );
}
