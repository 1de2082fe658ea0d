/*
 * Describes buttons for a header bar as plain objects; one needs a hook for the design context,
 * the other gets its state from the caller.
 */
import { useDesign } from '../../contexts/DesignContext';
import { designStyleCard } from '../../contexts/design';
import { appStrings } from '../../localization/strings';
import type { BarButton } from '../page/Header';

/** Changes between cards and rows. */
export function useDesignButton(): BarButton {
  // Icon and label name the design that a press leads to: cards on screen give the list icon.
  const { design, toggleDesign } = useDesign();
  const { showAsList, showAsCards } = appStrings.kit;
  return design === designStyleCard
    ? { icon: 'list', label: showAsList, onPress: toggleDesign }
    : { icon: 'cards', label: showAsCards, onPress: toggleDesign };
}

/** Opens the filter, and tells whether it leaves something out. */
export const filterButton = ({ isMarked, onOpen }: { isMarked: boolean; onOpen: () => void }): BarButton => ({
  icon: 'sliders',
  label: appStrings.componentsStrings.Filter,
  badge: isMarked,
  onPress: onOpen,
});
