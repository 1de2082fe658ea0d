import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Box } from '../../theme/kit';
import type { PageActions } from './usePage';

// `Icon` turns both around in Arabic, but a page's history runs from left to right in every language.
const [leftArrow, rightArrow] = isRTL
  ? (['chevronForward', 'chevronBack'] as const)
  : (['chevronBack', 'chevronForward'] as const);

export const HistoryButtons = ({ actions }: { actions: Pick<PageActions, 'goBack' | 'goForward'> }) => (
  <Box flexDirection={isRTL ? 'row-reverse' : 'row'}>
    <Touch label={appStrings.kit.back} onPress={actions.goBack} {...target}>
      <Icon name={leftArrow} size={20} />
    </Touch>
    <Box width={1} marginVertical="s" backgroundColor="Natural_300" />
    <Touch label={appStrings.kit.forward} onPress={actions.goForward} {...target}>
      <Icon name={rightArrow} size={20} />
    </Touch>
  </Box>
);

const target = { flexGrow: 1, minWidth: 56, height: 48, alignItems: 'center', justifyContent: 'center' } as const;
