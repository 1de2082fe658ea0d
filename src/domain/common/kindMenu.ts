import type { IconName } from '../../assets/icons';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import type { ProjectItem } from '../../services/records/catalogue';
import type { Navigation } from '../../store/ports';
import { type DonationKind, donationTypes, getAboutProjectType, kindRow } from './kinds';

interface MenuEntry {
  icon: IconName;
  text: string;
  onPress: () => void;
}

/** What the three dots of a cause's page offer. */
export function getMenuDetailsList(
  kind: DonationKind,
  navigation: Pick<Navigation, 'navigate'>,
  pageName: string,
  project?: ProjectItem,
): MenuEntry[] {
  const row = kindRow(kind);
  if (!row) return [];
  const entry = (icon: IconName, text: string, open: () => void): MenuEntry => ({
    icon,
    text,
    onPress: () => {
      sessionRecording.logEvent('three_dots_menu_item_click', { pageName, itemName: text });
      open();
    },
  });
  const { title, desc: description } = getAboutProjectType(kind);
  const question = entry('question', appStrings.donationDetails[row.question], () =>
    navigation.navigate('ProjectTypeDescriptionModal', { title, description }),
  );
  if (kind !== donationTypes.privateProject) return [question];
  const instalments = entry('calendar', appStrings.donationDetails.installementProject, () =>
    navigation.navigate('Installement', { project }),
  );
  return [instalments, question];
}
