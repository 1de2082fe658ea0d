/*
 * Shows the name and description of the school, then its pictures in a row that scrolls sideways.
 * The block is wide so that the row can reach the screen's edges, which is why the texts bring
 * their own side padding.
 */
import { useWindowDimensions } from 'react-native';
import { Picture } from '../../../components/Picture';
import { Block } from '../../../components/page/Block';
import { SideScroll } from '../../../components/SideScroll';
import { appStrings } from '../../../localization/strings';
import type { ProjectItem } from '../../../services/records/catalogue';
import { Text } from '../../../theme/kit';

/**
 * Used twice, as the padding at both ends of the row and in the width of a lone picture; the two
 * must agree for that picture to fit.
 */
const margin = 24;

/** The school that takes care of the sponsored children, and how it looks. */
export function Orphanage({ Orphanage: schools, ImageGallery }: ProjectItem) {
  // A lone picture fills the row between the margins: on a window 390 wide it gets 390 - 2 * 24 =
  // 342. Two or more are 310 wide each.
  const { width } = useWindowDimensions();
  const pictures = ImageGallery ?? [];
  // The first school is the one shown; without any, the title and the description are undefined.
  const school = schools?.[0];
  return (
    <Block title={school?.OrphanageName} isWide>
      <Text variant="bodyRegular" paddingHorizontal="l">
        {school?.Description}
      </Text>
      <Text variant="title_3_Meduim" paddingHorizontal="l" marginVertical="m">
        {appStrings.projects.Orphanagegallery.trim()}
      </Text>
      <SideScroll tabIndex={0} contentContainerStyle={{ paddingHorizontal: margin, gap: 16 }}>
        {pictures.map(picture => (
          <Picture
            key={picture}
            source={picture}
            contentFit="cover"
            style={{ width: pictures.length === 1 ? width - 2 * margin : 310, height: 175, borderRadius: 16 }}
          />
        ))}
      </SideScroll>
    </Block>
  );
}
