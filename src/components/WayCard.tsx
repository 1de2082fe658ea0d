import type { ReactNode } from 'react';
import type { IconName } from '../assets/icons';
import { Box, Text } from '../theme/kit';
import { IconTile } from './IconTile';
import { Surface, Touch } from './Touch';

interface WayCardProps {
  icon: IconName;
  title: string;
  text?: string;
  onPress: () => void;
  /** At the end of the card: a control of its own, say. */
  children?: ReactNode;
}

/** One of a few ways to go on, with what it means. */
export const WayCard = ({ icon, title, text, onPress, children }: WayCardProps) => (
  <Surface
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    padding="m"
    gap="m"
    borderWidth={1}
    borderColor="Gray_2"
    borderRadius="card"
    backgroundColor="White"
  >
    <IconTile icon={icon} size={48} />
    <Box flex={1} gap="ss">
      <Touch onPress={onPress}>
        <Text variant="bodyMeduim">{title}</Text>
      </Touch>
      {text ? <Text variant="Caption_1_Regular">{text}</Text> : null}
    </Box>
    {children}
  </Surface>
);
