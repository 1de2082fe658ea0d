import { Image } from 'expo-image';
import { ScrollView, StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import type { CampaignInfo } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { BlockHeading } from './BlockHeading';

interface PhotoGalleryProps {
  photoGalleryUriList: NonNullable<CampaignInfo['Gallery']>;
}

export function PhotoGallery({ photoGalleryUriList }: PhotoGalleryProps) {
  const { photoGallery, images } = appStrings.componentsStrings;
  return (
    <Box>
      <BlockHeading title={photoGallery} count={photoGalleryUriList.length} unit={images} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {photoGalleryUriList.map(({ ImageFullUrl }) => (
          <Image key={ImageFullUrl} source={ImageFullUrl} contentFit="cover" transition={200} style={styles.photo} />
        ))}
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 24, gap: 12 },
  photo: { width: 310, height: 175, borderRadius: 16, backgroundColor: Colors.Gray_3 },
});
