import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { useSheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { ProjectFilter } from './ProjectFilter';
import { ProjectList } from './ProjectList';
import { useProjectActions } from './useProjectActions';
import { useProjects } from './useProjects';

/** The projects that the donor has given whole, on a page of their own. */
export default function MyPrivateProjects() {
  const { goBack } = useNavigation();
  const { actions, menu } = useProjectActions();
  const projects = useProjects(true);
  const filter = useSheet();
  return (
    <Box flex={1} backgroundColor="Background">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header onBack={goBack} title={appStrings.ownProjects.privateProjects} backgroundColor="White" />
      <ProjectList projects={projects} actions={actions} onOpenFilter={filter.open} />
      <ProjectFilter {...filter.props} isFull onShowResults={projects.ask} />
      {menu}
    </Box>
  );
}
