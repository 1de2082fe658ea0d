/*
 * Draws a list of projects with a header that names the current filter and has the button for
 * changing it. Loading, asking and filtering happen elsewhere: the list and its status come from
 * one useProjects result, and the button merely tells the page to open its sheet.
 */
import { IconButton } from '../../components/IconButton';
import { EmptyResults } from '../../components/list/EmptyResults';
import { ListPage } from '../../components/list/ListPage';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { type ProjectActions, ProjectCard, ProjectSkeletons } from './ProjectCard';
import { chosen, filters, nameOf } from './projects';
import type { Projects } from './useProjects';

interface ProjectListProps {
  projects: Projects;
  actions: ProjectActions;
  onOpenFilter: () => void;
}

/** One list of the donor's projects, under what it is narrowed by. */
export function ProjectList({ projects: { isPrivate, list, status }, actions, onOpenFilter }: ProjectListProps) {
  const texts = appStrings.ownProjects;
  // Read from the projects object and not from the form in the sheet, so a choice that hasn't been
  // sent doesn't show in the header. If no filter matches the status, the line in the header stays
  // empty.
  const filter = chosen(filters, status);
  return (
    <ListPage
      list={list}
      header={
        <Box flexDirection="row" alignItems="center" paddingHorizontal="l" paddingVertical="m">
          <Box flex={1}>
            <Text variant="bodyRegular" color="Muted">
              {texts.sortedBy}
            </Text>
            <Text variant="title_3_SemiBold">{filter && nameOf(filter)}</Text>
          </Box>
          <IconButton
            icon="sliders"
            label={texts.filterResults}
            onPress={onOpenFilter}
            backgroundColor="White"
            borderRadius="m"
          />
        </Box>
      }
      skeleton={<ProjectSkeletons />}
      empty={<EmptyResults title={texts.noneFound} desc={texts.changeSearch} />}
      renderRow={project => <ProjectCard project={project} isPrivate={isPrivate} actions={actions} />}
    />
  );
}
