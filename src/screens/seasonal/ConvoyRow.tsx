import { FundingBar } from '../../components/cause/FundingBar';
import { PaidOfTotal } from '../../components/cause/ProgressBarAmount';
import { DonateButton } from '../../components/DonateButton';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { Divider } from '../../components/page/Divider';
import { Skeleton } from '../../components/page/Skeleton';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import type { ConvoyStatistics } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { placesOf } from './givenConvoy';

interface ConvoyRowProps {
  convoy: ConvoyStatistics;
  /** Shows what the convoy takes along. */
  onOpen: () => void;
  /** Gives to the campaign. */
  onGive: () => void;
}

/** One convoy of a campaign, and how far it has come. */
export function ConvoyRow({ convoy, onOpen, onGive }: ConvoyRowProps) {
  const paidAmount = convoy.CurrentAmount ?? 0;
  const totalAmount = convoy.TotalCampaignUnitAmount ?? 0;
  return (
    <Box gap="s">
      <Touch flexDirection="row" alignItems="center" gap="xs" onPress={onOpen}>
        <IconTile icon="target" size={40} color="Tertiary03_700" backgroundColor="Tertiary03_100" />
        <Box flex={1} gap="ss">
          <Text variant="title_3_Meduim">{convoy.Name}</Text>
          <Text variant="Caption_1_Regular" color="Muted" numberOfLines={2}>
            {placesOf(convoy)}
          </Text>
        </Box>
        <Completed count={convoy.TotalCompleted ?? 0} />
      </Touch>
      <Box flexDirection="row" alignItems="center" gap="m">
        <Box flex={1}>
          <PaidOfTotal paidAmount={paidAmount} totalAmount={totalAmount} variant="Caption_1_Regular" />
          <FundingBar paid={paidAmount} total={totalAmount} height={4} />
        </Box>
        <DonateButton
          dimension={{ height: 44 }}
          text={{ title: appStrings.campain.Donate, textVariant: 'Caption_1_Meduim' }}
          onPress={onGive}
          style={{ minWidth: 73 }}
        />
      </Box>
      <Divider marginTop="m" />
    </Box>
  );
}

const Completed = ({ count }: { count: number }) => (
  <Box alignItems="center">
    <Box flexDirection="row" alignItems="center" gap="ss">
      <Text variant="title_3_SemiBold" color="Tertiary03_700">
        {count}
      </Text>
      <Icon name={count === 0 ? 'target' : 'checkCircle'} size={18} color="Tertiary03_700" />
    </Box>
    <Text variant="Caption_2_Regular" color="Tertiary03_700">
      {appStrings.campain.Completed}
    </Text>
  </Box>
);

export const ConvoyRowSkeleton = () => (
  <Box gap="m">
    <Box flexDirection="row" alignItems="center" gap="xs">
      <Skeleton width={40} height={40} radius={10} />
      <Box flex={1} gap="s">
        <Skeleton width={150} height={18} />
        <Skeleton width={90} height={14} />
      </Box>
      <Skeleton width={44} height={32} />
    </Box>
    <Skeleton height={32} />
  </Box>
);
