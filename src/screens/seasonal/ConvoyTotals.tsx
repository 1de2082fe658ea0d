import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '../../assets/icons';
import { ProgressBarAmount } from '../../components/cause/ProgressBarAmount';
import { Icon } from '../../components/Icon';
import { Divider } from '../../components/page/Divider';
import { Skeleton } from '../../components/page/Skeleton';
import { appStrings } from '../../localization/strings';
import type { ConvoyCampaign } from '../../services/records/catalogue';
import type { ColorName } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

type Count = 'TargetConvoys' | 'WaitingConvoys' | 'CompletedConvoys';

interface Column {
  field: Count;
  caption: 'Targetconvoys' | 'Waiting' | 'Completed';
  icon: IconName;
  color: ColorName;
}

const columns: readonly Column[] = [
  { field: 'TargetConvoys', caption: 'Targetconvoys', icon: 'target', color: 'Black' },
  { field: 'WaitingConvoys', caption: 'Waiting', icon: 'clock', color: 'Tertiary04_700' },
  { field: 'CompletedConvoys', caption: 'Completed', icon: 'checkCircle', color: 'Tertiary03_700' },
];

/** How far the whole campaign has come; shapes stand in the place of figures that are on their way. */
export const ConvoyTotals = ({ campaign }: { campaign?: ConvoyCampaign }) => (
  <Box marginHorizontal="l" padding="m" gap="m" backgroundColor="White" borderRadius="card" style={styles.card}>
    <Box flexDirection="row" alignItems="center">
      {columns.map(({ field, caption, icon, color }, at) => (
        <Fragment key={field}>
          {at > 0 && <Box width={1} height={40} backgroundColor="LightStrock" />}
          <Box flex={1} alignItems="center" gap="ss">
            <Box flexDirection="row" alignItems="center" gap="s">
              <Icon name={icon} size={20} color={color} />
              {campaign ? (
                <Text variant="title_1_SemiBold" color={color}>
                  {campaign[field]}
                </Text>
              ) : (
                <Skeleton width={24} height={24} />
              )}
            </Box>
            <Text variant="Caption_1_Regular">{appStrings.campain[caption].trim()}</Text>
          </Box>
        </Fragment>
      ))}
    </Box>
    <Divider />
    {campaign ? (
      <ProgressBarAmount
        paidAmount={campaign.Collected ?? 0}
        totalAmount={campaign.TargetAmount ?? 0}
        DonorsCount={campaign.DonorsCount}
        height={8}
      />
    ) : (
      <Skeleton height={60} />
    )}
    <Divider />
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Text variant="bodyMeduim">{appStrings.campain.Countries}</Text>
      {campaign ? (
        <Text variant="title_3_Meduim">
          {campaign.Countries?.length}
          <Text variant="Caption_1_Regular" color="Muted">{`   ${appStrings.campain.Country}`}</Text>
        </Text>
      ) : (
        <Skeleton width={64} height={24} />
      )}
    </Box>
  </Box>
);

const styles = StyleSheet.create({ card: { boxShadow: shadows.card } });
