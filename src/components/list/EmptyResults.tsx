import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { PictureMessage } from '../page/PictureMessage';

interface EmptyResultsProps {
  /** The donor has searched or filtered: other words may find more. */
  isSought?: boolean;
  title?: string;
  desc?: string;
  /** The rest of the page is there: no picture is needed. */
  isPart?: boolean;
}

/** Stands in place of a list without rows, and leads to where there is something to give to. */
export function EmptyResults({ isSought = false, title, desc, isPart = false }: EmptyResultsProps) {
  const { navigate } = useNavigation();
  const { componentsStrings, projects, CartStrings } = appStrings;
  const [usualTitle, usualDesc] = isSought
    ? [componentsStrings.noResultTitle, componentsStrings.noResultDesc]
    : [projects.noDataFound, projects.noDataFoundDesc];
  return (
    <PictureMessage
      drawing={isPart ? undefined : 'noResults'}
      title={title ?? usualTitle}
      text={desc ?? usualDesc}
      button={{ title: CartStrings.MoreDonation, onPress: () => navigate('Main') }}
    />
  );
}
