/*
 * Fills the middle of Header with a small round picture and a title that begins at the start side.
 * The title goes in as a child and not as Header's own title, which would be drawn a second time.
 * Since nothing has to be centred, side is 0 and the title gets the room.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { textStart } from '../../platform/textStart';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { Picture } from '../Picture';
import { BarTitle, Header } from './Header';

interface HeaderWithPhotoProps extends Omit<ComponentProps<typeof Header>, 'children' | 'titleAfter'> {
  /** Address of the item's picture. */
  image?: string;
}

/** The bar of the donation pages: the way back, and what the donation is for. */
export const HeaderWithPhoto = ({ title, image, ...header }: HeaderWithPhotoProps) => (
  <Header side={0} backgroundColor="White" {...header}>
    <Box flexDirection="row" alignItems="center" gap="s">
      {image && <Picture source={image} contentFit="cover" transition={150} style={styles.photo} />}
      <BarTitle variant="title_3_Meduim" textAlign={textStart} flex={1}>
        {title}
      </BarTitle>
    </Box>
  </Header>
);

const styles = StyleSheet.create({
  photo: { width: 32, height: 32, borderRadius: 16, backgroundColor: Colors.Gray_3 },
});
