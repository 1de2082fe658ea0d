import { appStrings } from '../../localization/strings';
import { showAlert } from '../../platform/alert';
import type { FilePart } from '../../platform/http';
import { drawAnew, mayUseCamera, type PictureSource, pickPicture } from '../../platform/pictures';
import { Box } from '../../theme/kit';
import { IconTile } from '../IconTile';
import { Picture } from '../Picture';
import { Loading } from '../page/Loading';
import { TextButton } from '../TextButton';
import { Touch } from '../Touch';
import { useToast } from '../toast/toastContext';
import type { Field } from './useForm';

const SIZE = 108;

interface PictureFieldProps extends Pick<Field<FilePart | undefined>, 'value' | 'onChange'> {
  /** What a press does, in words. */
  label: string;
  /** The address of the picture that is there already. */
  current?: string;
  /** Of its longer side, in pixels: a larger picture is made smaller. */
  largest?: number;
}

/** A picture from the phone's library or its camera, shown at once and sent with the form. */
export function PictureField({ value, onChange, label, current, largest }: PictureFieldProps) {
  const { showToast } = useToast();
  const { ProfileStrings, kit } = appStrings;

  async function pick(from: PictureSource) {
    if (from === 'camera' && !(await mayUseCamera()))
      return showToast({
        title: ProfileStrings.allowAccess,
        message: ProfileStrings.menualEnablePermissions,
        type: 'error',
      });
    try {
      const picture = await pickPicture(from);
      // Whoever sent the form meanwhile would send it without the picture.
      if (picture) onChange(await Loading.during(drawAnew(picture, largest)));
    } catch {
      showToast({ title: kit.noPicture, type: 'error' });
    }
  }
  const ask = () =>
    showAlert(label, undefined, [
      { text: kit.fromLibrary, onPress: () => void pick('library') },
      { text: kit.fromCamera, onPress: () => void pick('camera') },
      { text: ProfileStrings.cancel, style: 'cancel' },
    ]);

  const shown = value?.data ?? current;
  return (
    <Box alignItems="center" gap="s">
      <Touch onPress={ask} accessible={false} tabIndex={-1} aria-hidden>
        {shown ? (
          <Picture source={shown} style={{ width: SIZE, height: SIZE, borderRadius: SIZE / 4 }} />
        ) : (
          <IconTile icon="camera" size={SIZE} />
        )}
      </Touch>
      <TextButton title={label} onPress={ask} />
    </Box>
  );
}
