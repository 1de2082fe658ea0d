/*
 * Joins one list of projects, its filter sheet and the menu of project actions into a page. The
 * sheet's button sits in the list, while the sheet itself stands beside it; what the donor chooses
 * there goes to projects.ask, which belongs to the same useProjects call that feeds the list.
 */
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useSheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { ProjectFilter } from './ProjectFilter';
import { ProjectList } from './ProjectList';
import { useProjectActions } from './useProjectActions';
import { useProjects } from './useProjects';

/** The projects that the donor has given whole, on a page of their own. */
export default function MyPrivateProjects() {
  const { goBack } = useNavigation();
  const { actions, menu } = useProjectActions();
  // The argument true matches isFull on the sheet below.
  const projects = useProjects(true);
  const filter = useSheet();
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={appStrings.ownProjects.privateProjects} backgroundColor="White" />
      <ProjectList projects={projects} actions={actions} onOpenFilter={filter.open} />
      <ProjectFilter {...filter.props} isFull onShowResults={projects.ask} />
      {menu}
    </LightPage>
  );
}
