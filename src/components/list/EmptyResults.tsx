import { appStrings } from '../../localization/strings';
import { PictureMessage } from '../page/PictureMessage';

/** Stands in place of a list without rows. */
export const EmptyResults = ({
  title = appStrings.componentsStrings.noResultTitle,
  desc = appStrings.componentsStrings.noResultDesc,
  /** The rest of the page is there: no picture is needed. */
  isPart = false,
}) => <PictureMessage drawing={isPart ? undefined : 'noResults'} title={title} text={desc} />;
