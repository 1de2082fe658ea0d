/*
 * Lists the files sent from a project as cards, each with the file on top and buttons to share and
 * download it below. The state of the films is held once for the whole list and passed down to the
 * rows, so that the rows agree on which film is current. Pictures aren't opened here: a tap hands
 * the address up to the page that owns the viewer.
 */
import { IconButton } from '../../components/IconButton';
import { ListPage } from '../../components/list/ListPage';
import { Card } from '../../components/page/Card';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { useShare } from '../../components/share/useShare';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { MyProjectRecord, ProjectAttachment } from '../../services/records/commitments';
import { Box } from '../../theme/kit';
import { MediaFile, useFilms } from './MediaFile';
import { useDownload } from './useDownload';
import type { FollowUp } from './useFollowUp';

/**
 * Compared as text, so the number 0 and the string '0' both count. A missing type becomes
 * 'undefined', which is neither picture nor film: such a card has the two buttons and nothing
 * above them.
 */
const isPicture = ({ FileTypeId }: ProjectAttachment) => String(FileTypeId) === '0';
const isFilm = ({ FileTypeId }: ProjectAttachment) => String(FileTypeId) === '1';

interface MediaProps extends Pick<FollowUp, 'media'> {
  project: MyProjectRecord;
  /** The tab of the pictures is in sight. */
  isOpen: boolean;
  /**
   * Called for pictures; a film plays inside its card and never reaches it.
   */
  onOpenPicture: (address: string) => void;
}

/** The pictures and films that the charity has sent from the project. */
export function Media({ project, media, isOpen, onOpenPicture }: MediaProps) {
  // Must stay above the rows. With a state of its own in each row, one film wouldn't know that
  // another had started.
  const films = useFilms(isOpen);
  const { share } = useShare();
  const download = useDownload();
  const texts = appStrings.ownProjects;

  // The same file address goes out for both languages; what differs between them is the project's
  // description, used as the name.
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
    <ListPage
      list={media}
      typeOf={({ FileTypeId }) => String(FileTypeId)}
      skeleton={<MediaSkeletons />}
      empty={<PictureMessage drawing="noPhotos" title={legacyStrings.noProjectPhotos} />}
      renderRow={file => (
        <Card padding={undefined} marginHorizontal="l" marginTop="m" overflow="hidden">
          {(isPicture(file) || isFilm(file)) && (
            <MediaFile address={file.FileUrl} isFilm={isFilm(file)} films={films} onOpenPicture={onOpenPicture} />
          )}
          <Box flexDirection="row" justifyContent="space-between" padding="ss">
            <IconButton icon="share" label={appStrings.componentsStrings.share} onPress={() => void shareFile(file)} />
            <IconButton icon="download" label={texts.download} onPress={() => void download(file)} />
          </Box>
        </Card>
      )}
    />
  );
}

const MediaSkeletons = () => (
  <Box padding="l" gap="m">
    <Skeleton height={236} radius={16} />
    <Skeleton height={236} radius={16} />
  </Box>
);
