/*
 * Shows a campaign's photos in a row that scrolls sideways, under a heading with their number. An
 * empty list would still get its heading, so CampaignBody renders this only with at least one
 * photo.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '../../components/Picture';
import { Block } from '../../components/page/Block';
import { SideScroll } from '../../components/SideScroll';
import { appStrings } from '../../localization/strings';
import type { CampaignInfo } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';

interface PhotoGalleryProps {
  photoGalleryUriList: NonNullable<CampaignInfo['Gallery']>;
}

export function PhotoGallery({ photoGalleryUriList }: PhotoGalleryProps) {
  const { photoGallery, images } = appStrings.componentsStrings;
  return (
    <Block title={photoGallery} count={photoGalleryUriList.length} unit={images} isWide>
      <SideScroll tabIndex={0} contentContainerStyle={styles.row}>
        {photoGalleryUriList.map(({ ImageFullUrl }) => (
          <Picture key={ImageFullUrl} source={ImageFullUrl} contentFit="cover" transition={200} style={styles.photo} />
        ))}
      </SideScroll>
    </Block>
  );
}

/**
 * The fixed size keeps a photo's place in the row before it has loaded, with the gray behind it.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 24, gap: 12 },
  photo: { width: 310, height: 175, borderRadius: 16, backgroundColor: Colors.Gray_3 },
});
