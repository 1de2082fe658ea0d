import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../components/IconButton';
import { IconTile } from '../../components/IconTile';
import { ListPage } from '../../components/list/ListPage';
import { OwnTouches } from '../../components/list/OwnTouches';
import { Picture } from '../../components/Picture';
import { PictureViewer } from '../../components/PictureViewer';
import { Card } from '../../components/page/Card';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { useShare } from '../../components/share/useShare';
import { Touch } from '../../components/Touch';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings, legacyStrings } from '../../localization/strings';
import { Film } from '../../platform/Film';
import type { MyProjectRecord, ProjectAttachment } from '../../services/records/commitments';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';
import { changed, type Showing, tapped } from './followUp';
import { useDownload } from './useDownload';
import type { FollowUp } from './useFollowUp';

const still: Showing = { isPlaying: false };

const isPicture = ({ FileTypeId }: ProjectAttachment) => String(FileTypeId) === '0';
const isFilm = ({ FileTypeId }: ProjectAttachment) => String(FileTypeId) === '1';

interface MediaProps extends Pick<FollowUp, 'media'> {
  project: MyProjectRecord;
  /** Its tab is in sight. */
  isOpen: boolean;
}

/** The pictures and films that the charity has sent from the project. */
export function Media({ project, media, isOpen }: MediaProps) {
  const [picture, setPicture] = useState<string>();
  const [showing, setShowing] = useState(still);
  // No film goes on behind the donor's back.
  if (!isOpen && showing !== still) setShowing(still);
  useScreenFocus(() => () => setShowing(still));
  const { share } = useShare();
  const download = useDownload();
  const texts = appStrings.ownProjects;

  const drawn = (file: ProjectAttachment) => {
    if (isFilm(file)) return <FilmRow address={file.FileUrl} showing={showing} onChange={setShowing} />;
    if (!isPicture(file)) return null;
    return (
      <Touch label={texts.openPicture} onPress={() => setPicture(file.FileUrl)}>
        <Picture source={file.FileUrl} contentFit="cover" transition={150} style={styles.media} />
      </Touch>
    );
  };
  const shareFile = ({ FileUrl }: ProjectAttachment) =>
    share({
      item: {
        ArName: project.DescriptionAr,
        EnName: project.DescriptionEn,
        ShareLinkAr: FileUrl,
        ShareLinkEn: FileUrl,
      },
    });
  return (
    <>
      <ListPage
        list={media}
        typeOf={({ FileTypeId }) => String(FileTypeId)}
        skeleton={<MediaSkeletons />}
        empty={<PictureMessage drawing="noPhotos" title={legacyStrings.noProjectPhotos} />}
        renderRow={file => (
          <Card padding={undefined} marginHorizontal="l" marginTop="m" overflow="hidden">
            {drawn(file)}
            <Box flexDirection="row" justifyContent="space-between" padding="ss">
              <IconButton
                icon="share"
                label={appStrings.componentsStrings.share}
                onPress={() => void shareFile(file)}
              />
              <IconButton icon="download" label={texts.download} onPress={() => void download(file)} />
            </Box>
          </Card>
        )}
      />
      <PictureViewer picture={picture} onClose={() => setPicture(undefined)} />
    </>
  );
}

interface FilmRowProps {
  address: string;
  showing: Showing;
  onChange: (change: (now: Showing) => Showing) => void;
}

function FilmRow({ address, showing, onChange }: FilmRowProps) {
  const isCurrent = showing.film === address;
  const isPlaying = isCurrent && showing.isPlaying;
  return (
    <Box>
      <OwnTouches>
        <Film
          address={address}
          isPlaying={isPlaying}
          onChange={now => onChange(old => changed(old, address, now))}
          style={styles.media}
        />
      </OwnTouches>
      {/* Once it plays, the device's own controls take the taps. */}
      {!isPlaying && (
        <Touch
          label={appStrings.ownProjects.playFilm}
          onPress={() => onChange(now => tapped(now, address))}
          alignItems="center"
          justifyContent="center"
          style={StyleSheet.absoluteFill}
        >
          {!isCurrent && <IconTile icon="play" size={60} isRound filled backgroundColor="White" />}
        </Touch>
      )}
    </Box>
  );
}

const MediaSkeletons = () => (
  <Box padding="l" gap="m">
    <Skeleton height={236} radius={16} />
    <Skeleton height={236} radius={16} />
  </Box>
);

const styles = StyleSheet.create({
  media: { width: '100%', aspectRatio: 16 / 9, backgroundColor: Colors.Gray_3 },
});
