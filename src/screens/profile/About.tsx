import { Logo } from '../../components/Logo';
import { useToast } from '../../components/toast/toastContext';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { generalData } from '../../store/selectors';
import { Box } from '../../theme/kit';
import { MenuPage } from './MenuPage';
import type { MenuRow } from './menu';

const NAME = 'AboutUs';

/** What the charity says of itself. */
export default function About() {
  const { navigate } = useNavigation();
  const { showToast } = useToast();
  const general = useAppSelector(generalData);
  useScreenVisit(NAME);

  const page = (icon: MenuRow['icon'], title: string, address?: string): MenuRow => ({
    icon,
    title,
    onPress() {
      if (address) navigate('WebView', { url: address.toLowerCase(), title });
      else showToast({ title: appStrings.kit.failedToLoad, type: 'error' });
    },
  });
  const { aboutHalvera, governance, privacy } = appStrings.donorPages;
  const rows = [
    page('heart', aboutHalvera, pick(general, 'HV_About_')),
    page('building', governance, pick(general, 'HV_Governance_')),
    page('lock', privacy, pick(general, 'HV_Terms_')),
  ];
  return (
    <MenuPage name={NAME} title={aboutHalvera} sections={[{ title: appStrings.kit.charity, rows }]}>
      <Box alignItems="center" paddingVertical="xl">
        <Logo size={96} />
      </Box>
    </MenuPage>
  );
}
