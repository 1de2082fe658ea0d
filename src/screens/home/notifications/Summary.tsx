/*
 * Turns the summary rows into lines with an icon, a title and a count, and leads from a line to
 * the screen that belongs to it. A row's `Id` picks icon and destination from `matters`; an `Id`
 * that isn't listed gets the bell and no destination. Rows with the `Id` in `UNTOLD` are dropped
 * before drawing. When `onRetry` is given, a failure text with a reload button follows whatever
 * rows there are.
 */
import type { IconName } from '../../../assets/icons';
import { CountBadge } from '../../../components/CountBadge';
import { Icon } from '../../../components/Icon';
import { IconTile } from '../../../components/IconTile';
import { TextButton } from '../../../components/TextButton';
import { Touch } from '../../../components/Touch';
import type { AppNavigation } from '../../../contexts/AppNavigation';
import { useNavigation } from '../../../hooks/useNavigation';
import { appStrings } from '../../../localization/strings';
import type { DonorNotificationSummary } from '../../../services/records/startUp';
import { Box, Text } from '../../../theme/kit';

interface Matter {
  icon: IconName;
  open?: (navigation: AppNavigation) => void;
}

/** What may wait in a donor's account, as the service numbers it. Others are told, and lead nowhere. */
const matters: Partial<Record<number, Matter>> = {
  1: { icon: 'child', open: ({ navigate }) => navigate('mySponsership', { isNeedsOnly: true }) },
  2: { icon: 'clock', open: ({ navigate }) => navigate('mySponsership', { isOverDueOnly: true }) },
  3: { icon: 'building', open: ({ navigate }) => navigate('MyProjects') },
  5: { icon: 'child' },
};
const unknown: Matter = { icon: 'bell' };
const UNTOLD = 4;

/**
 * A missing `Title` leaves the text empty, and a missing `Count` reaches the badge as 0.
 */
function SummaryRow({ row }: { row: DonorNotificationSummary }) {
  const navigation = useNavigation();
  // Without the fallback, destructuring would throw for an `Id` that has no entry.
  const { icon, open } = matters[row.Id] ?? unknown;
  // Needs both a destination for the `Id` and a row without a `Url`. `Id` 3 without a `Url` opens
  // `MyProjects`; `Id` 3 with one, or `Id` 5, is disabled and has no chevron.
  const leadsOn = open && !row.Url;
  return (
    <Touch
      disabled={!leadsOn}
      onPress={() => open?.(navigation)}
      flexDirection="row"
      alignItems="center"
      minHeight={64}
      gap="xs"
      borderBottomWidth={1}
      borderColor="LightStrock"
    >
      <IconTile icon={icon} size={36} backgroundColor="Gray_4" />
      <Text variant="bodyMeduim" flex={1}>
        {row.Title?.toUpperCase()}
      </Text>
      <CountBadge count={row.Count ?? 0} />
      {leadsOn && <Icon name="chevronForward" size={16} />}
    </Touch>
  );
}

interface SummaryProps {
  /**
   * Rows that share an `Id` must differ in `Title`, since the two together form the React key.
   */
  rows: readonly DonorNotificationSummary[];
  /** After a failure: asks for the rows again. */
  onRetry?: () => void;
}

/** What waits in the donor's account. */
export const Summary = ({ rows, onRetry }: SummaryProps) => (
  <Box paddingHorizontal="l">
    {rows
      .filter(({ Id }) => Id !== UNTOLD)
      .map(row => (
        <SummaryRow key={`${row.Id} ${row.Title}`} row={row} />
      ))}
    {onRetry && (
      <Box flexDirection="row" alignItems="center" minHeight={64} gap="m">
        <Text variant="bodyRegular" color="Muted" flex={1}>
          {appStrings.notifications.summaryFailed}
        </Text>
        <TextButton icon="refresh" title={appStrings.kit.reload} onPress={onRetry} />
      </Box>
    )}
  </Box>
);
