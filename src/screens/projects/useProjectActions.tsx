/*
 * Gives the actions for a donor's project and a menu sheet that offers some of them again. Opening
 * the menu stores the project and opens the sheet; the entries are then built from the stored
 * project, and each calls back into the same actions. The caller has to render the returned menu
 * for it to appear.
 */
import { useState } from 'react';
import { Menu, type MenuEntry } from '../../components/sheet/Menu';
import { useSheet } from '../../components/sheet/Sheet';
import { arrearsOf } from '../../domain/commitments/projects';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import type { MyProjectRecord } from '../../services/records/commitments';
import type { ProjectActions } from './ProjectCard';
import { isOverdue } from './projects';

/** What a donor can do with a project of theirs, and the menu in which all of it stands. */
export function useProjectActions() {
  const { navigate } = useNavigation();
  const sheet = useSheet();
  // Undefined until a menu is first opened, which leaves the menu without entries. Nothing here
  // resets it afterwards.
  const [project, setProject] = useState<MyProjectRecord>();

  const actions: ProjectActions = {
    open: (item, tabIndex) => navigate('ProjectDetailsTabs', { item, isMyProject: true, tabIndex }),
    payArrears: item => navigate('FastDonationModal', { item: arrearsOf(item), nonEditable: true }),
    openMenu(item) {
      setProject(item);
      sheet.open();
    },
  };
  const entriesOf = (item: MyProjectRecord): MenuEntry[] => {
    const texts = appStrings.ownProjects;
    const arrears = { icon: 'clock', text: texts.arrearsPayment, onPress: () => actions.payArrears(item) } as const;
    // With 250 left to pay there are four entries, arrears first; with 0 or an unknown amount
    // there are three.
    return [
      ...(isOverdue(item) ? [arrears] : []),
      { icon: 'flag', text: texts.goOn, onPress: () => actions.open(item, 0) },
      { icon: 'image', text: texts.pictures, onPress: () => actions.open(item, 2) },
      { icon: 'receipt', text: texts.receipts, onPress: () => actions.open(item, 3) },
    ];
  };
  return { actions, menu: <Menu {...sheet.props} entries={project ? entriesOf(project) : []} /> };
}
