/*
 * Draws a back and a forward button with a thin line between them and passes their presses
 * straight to the page's actions.
 */
import { IconButton } from '../../components/IconButton';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Box } from '../../theme/kit';
import type { PageActions } from './usePage';

// `Icon` turns both around in Arabic, but a page's history runs from left to right in every language.
const [leftArrow, rightArrow] = isRTL
  ? (['chevronForward', 'chevronBack'] as const)
  : (['chevronBack', 'chevronForward'] as const);

/**
 * `row-reverse` undoes the mirroring of rows in a right-to-left layout, so back stays on the left.
 */
export const HistoryButtons = ({ actions }: { actions: Pick<PageActions, 'goBack' | 'goForward'> }) => (
  <Box flexDirection={isRTL ? 'row-reverse' : 'row'}>
    <IconButton icon={leftArrow} size={20} label={appStrings.kit.back} onPress={actions.goBack} {...wide} />
    <Box width={1} marginVertical="s" backgroundColor="LightStrock" />
    <IconButton icon={rightArrow} size={20} label={appStrings.kit.forward} onPress={actions.goForward} {...wide} />
  </Box>
);

/**
 * Declared below the component, which reads it when it renders, after the module has loaded.
 */
const wide = { flexGrow: 1, width: 56, height: 48 };
