import { appStrings } from '../../localization/strings';
import { PictureMessage } from '../page/PictureMessage';

/** Stands in place of a list without rows. */
export const EmptyResults = ({
  title = appStrings.componentsStrings.noResultTitle,
  desc = appStrings.componentsStrings.noResultDesc,
}) => <PictureMessage drawing="noResults" title={title} text={desc} />;
