import { EmptyResults } from '../../components/list/EmptyResults';
import { appStrings } from '../../localization/strings';

/** Stands where the season offers nothing at the moment. */
export const NothingNow = ({ isPart }: { isPart?: boolean }) => (
  <EmptyResults title={appStrings.projects.noDataFound} desc={appStrings.projects.noDataFoundDesc} isPart={isPart} />
);
