/*
 * Draws a notification as a pressable row, and six placeholder rows with the same padding and
 * border. Neither component keeps state: the caller decides whether a row counts as read and what
 * a press does, and the row shows the former through its background colour alone.
 */
import { Skeleton } from '../../../components/page/Skeleton';
import { Touch } from '../../../components/Touch';
import { dayAndMonth, timeOfDay } from '../../../localization/dates';
import type { PushNotificationItem } from '../../../services/records/startUp';
import { Box, Text } from '../../../theme/kit';

interface NotificationRowProps {
  item: PushNotificationItem;
  /**
   * Passed in and not taken from `item.IsOpened`, because an item may also stand in the store's
   * list of read ones while that field is unset.
   */
  isRead: boolean;
  onPress: () => void;
}

/** Something that the charity has told the donor. */
export const NotificationRow = ({ item, isRead, onPress }: NotificationRowProps) => (
  <Touch
    onPress={onPress}
    gap="s"
    paddingHorizontal="l"
    paddingVertical="m"
    borderBottomWidth={1}
    borderColor="LightStrock"
    backgroundColor={isRead ? 'White' : 'SecondaryLight'}
  >
    <Text variant="title_3_Meduim">{item.Title}</Text>
    <Text variant="bodyRegular">{item.Message}</Text>
    <Text variant="Caption_1_Regular" color="Muted">
      {dayAndMonth(item.SendingDate)}
      {'   '}
      {timeOfDay(item.SendingDate)}
    </Text>
  </Touch>
);

/**
 * These strings serve as React keys, so they must differ; their number is the number of
 * placeholders.
 */
const SHOWN = ['1', '2', '3', '4', '5', '6'];

/**
 * The three bars of a placeholder follow the order of a real row: title, message, time.
 */
export const NotificationSkeletons = () => (
  <Box>
    {SHOWN.map(place => (
      <Box
        key={place}
        gap="xs"
        paddingHorizontal="l"
        paddingVertical="m"
        borderBottomWidth={1}
        borderColor="LightStrock"
      >
        <Skeleton width={150} height={18} />
        <Skeleton height={34} />
        <Skeleton width={112} height={14} />
      </Box>
    ))}
  </Box>
);
