import { useToast } from '../../components/toast/toastContext';
import { appStrings } from '../../localization/strings';
import { type Ending, saveToLibrary } from '../../platform/photoLibrary';
import type { ProjectAttachment } from '../../services/records/commitments';

interface Kind {
  ending: Ending;
  done: 'pictureSaved' | 'filmSaved';
}

/** What the phone's library can hold, by the type of the file. */
const kinds: Partial<Record<string, Kind>> = {
  0: { ending: 'png', done: 'pictureSaved' },
  1: { ending: 'mp4', done: 'filmSaved' },
};

/** Keeps a picture or a film on the donor's phone, and tells how it went. */
export function useDownload() {
  const { showToast } = useToast();
  return async ({ FileTypeId, FileUrl }: ProjectAttachment): Promise<void> => {
    const texts = appStrings.ownProjects;
    const kind = kinds[FileTypeId];
    showToast({ type: 'info', message: texts.downloadStarted });
    try {
      if (!kind) throw new Error(`The library takes no file of type ${FileTypeId}`);
      await saveToLibrary(FileUrl, kind.ending);
      showToast({ type: 'success', message: texts[kind.done] });
    } catch {
      showToast({ type: 'error', message: texts.notSaved });
    }
  };
}
