import { filesOf } from '../../domain/commitments/projects';
import { appStrings } from '../../localization/strings';
import type { MyProjectRecord, ProjectFilter, ProjectProgressPhase } from '../../services/records/commitments';
import type { ColorName } from '../../theme/colors';

type TextKey = keyof typeof appStrings.ownProjects;

/** What the rows of a list are chosen and ordered by. */
export interface ProjectQuery {
  search: string;
  status: ProjectFilter;
  order: 'desc' | 'asc';
}

export const allProjects: ProjectQuery = { search: '', status: -1, order: 'desc' };

interface Choice<Id> {
  id: Id;
  text: TextKey;
}

export const filters: readonly Choice<ProjectFilter>[] = [
  { id: -1, text: 'allProjects' },
  { id: 0, text: 'projectsWaiting' },
  { id: 1, text: 'projectsInProgress' },
  { id: 2, text: 'projectsCompleted' },
  { id: 3, text: 'projectsOverdue' },
];

export const orders: readonly Choice<ProjectQuery['order']>[] = [
  { id: 'desc', text: 'latestFirst' },
  { id: 'asc', text: 'oldestFirst' },
];

export const nameOf = ({ text }: Choice<unknown>): string => appStrings.ownProjects[text];

export const chosen = <Id>(choices: readonly Choice<Id>[], id: Id) => choices.find(choice => choice.id === id);

/** How far a project has come, on a ground of its own. */
export const stages: Record<number, { text: TextKey; ground: ColorName } | undefined> = {
  0: { text: 'waiting', ground: 'Secondary' },
  1: { text: 'inProgress', ground: 'Additional_4' },
  2: { text: 'completed', ground: 'Additional_3' },
};

export const pictureOf = ({ ProjectDefaultImageURL, Image }: MyProjectRecord) => ProjectDefaultImageURL || Image;

/** The project's own picture, then all that were sent from its phases. */
export function picturesOf(project: MyProjectRecord, phases: readonly ProjectProgressPhase[] = []): string[] {
  const sent = phases.flatMap(filesOf).flatMap(({ address, isFilm }) => (isFilm ? [] : address));
  return [...new Set([pictureOf(project) ?? '', ...sent])].filter(Boolean);
}

export const isOverdue = ({ AmountRemaining = 0 }: MyProjectRecord): boolean => AmountRemaining > 0;

/** A whole project that is complete tells only what was paid for it. */
export const showsRemaining = (project: MyProjectRecord, isPrivate: boolean): boolean =>
  isOverdue(project) && !(isPrivate && project.ProjectStatusCode === 2);
