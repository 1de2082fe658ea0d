/*
 * Draws a project's picture and, when a stage is given, a small coloured ribbon over its top start
 * corner. The address comes from pictureOf, which prefers ProjectDefaultImageURL and falls back to
 * Image; the ribbon gets its text and ground straight from the stage.
 */
import type { ImageStyle } from 'react-native';
import { inkOn } from '../../components/list/tabColors';
import { Picture } from '../../components/Picture';
import type { MyProjectRecord } from '../../services/records/commitments';
import { type ColorName, Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { pictureOf } from './projects';

/** How far a project has come. */
interface Stage {
  text: string;
  ground: ColorName;
}

interface ProjectPictureProps {
  project: MyProjectRecord;
  /** On the corner of the picture. */
  stage?: Stage;
  /**
   * Merged after the defaults, so a width or background given here wins over the full width and
   * Gray_3.
   */
  style: ImageStyle;
}

export const ProjectPicture = ({ project, stage, style }: ProjectPictureProps) => (
  <Box>
    <Picture
      source={pictureOf(project)}
      contentFit="cover"
      transition={150}
      style={[{ width: '100%', backgroundColor: Colors.Gray_3 }, style]}
    />
    {stage && <Ribbon {...stage} />}
  </Box>
);

function Ribbon({ text, ground }: Stage) {
  // The ground is a colour's name, while inkOn is given the value behind it.
  const ink = inkOn(Colors[ground]);
  return (
    <Box
      position="absolute"
      top={12}
      start={12}
      flexDirection="row"
      alignItems="center"
      minHeight={28}
      gap="s"
      paddingHorizontal="xs"
      backgroundColor={ground}
      borderRadius="card"
    >
      <Box width={8} height={8} backgroundColor={ink} borderRadius="s" />
      <Text variant="Caption_1_Meduim" color={ink}>
        {text}
      </Text>
    </Box>
  );
}
