import { legacyStrings } from '../../localization/legacyStrings';
import type { Place } from '../../platform/map/place';
import type { ProjectPhase } from '../../services/records/catalogue';
import type { MyProjectRecord, projectTrack } from '../../services/records/commitments';
import type { ColorName } from '../../theme/colors';

type TextKey = 'projectDone' | 'projectInProgress' | 'projectNotStarted';

export interface PhaseLook {
  mark: ColorName;
  ink: ColorName;
  /** Leads on to the next phase. */
  line: number;
}

/** What the marks of a timeline mean. */
export const legend = {
  projectDone: { mark: 'Additional_3', ink: 'Tertiary03_700', line: 4 },
  projectInProgress: { mark: 'Additional_4', ink: 'Tertiary04_700', line: 1 },
  projectNotStarted: { mark: 'Black', ink: 'Black', line: 1 },
} as const satisfies Record<TextKey, PhaseLook>;

type Dates = readonly (readonly [title: string, date: string | undefined])[];

interface PhaseRow {
  look: PhaseLook;
  dates: (phase: ProjectPhase) => Dates;
}

const since = ({ StartDonationDate }: ProjectPhase): Dates => [[legacyStrings.phaseDate, StartDonationDate]];

/** By the status of a phase. */
const phases: Partial<Record<number, PhaseRow>> = {
  0: {
    look: legend.projectDone,
    dates: ({ StartDonationDate, EndDonationDate }) => [
      [legacyStrings.donationStartDate, StartDonationDate],
      [legacyStrings.donationEndDate, EndDonationDate],
    ],
  },
  1: { look: legend.projectDone, dates: ({ FieldOfficeDate }) => [[legacyStrings.phaseDate, FieldOfficeDate]] },
  2: { look: legend.projectDone, dates: since },
  3: { look: legend.projectInProgress, dates: since },
  4: { look: legend.projectNotStarted, dates: () => [] },
};

export function phaseRow(phase: ProjectPhase): { look: PhaseLook; dates: Dates } {
  const { look, dates } = phases[phase.PhaseStatusId ?? -1] ?? { look: legend.projectNotStarted, dates: since };
  return { look, dates: dates(phase) };
}

/** A complete project without a report has no more to tell. An answer without phases tells nothing at all. */
export function readTrack({ ProjectPhases: phases, ProjectReportUrl }: projectTrack, project: MyProjectRecord) {
  const report = phases ? ProjectReportUrl : undefined;
  const isComplete = project.ProjectStatusCode === 2;
  return { phases: phases ?? [], report, isComplete, isFinished: report === undefined && isComplete };
}

/** Nothing when the charity hasn't said where it is. */
export function placeOf({ Latitude, Longitude }: MyProjectRecord): Place | undefined {
  const isKnown = Latitude !== undefined && Longitude !== undefined && Latitude !== '' && Longitude !== '';
  return isKnown ? { latitude: Number(Latitude), longitude: Number(Longitude) } : undefined;
}

/** Whoever follows a project of their own always sees what was paid for it. */
export function showsPayments(project: MyProjectRecord, isMyProject: boolean): boolean {
  const { TypeId, InternalCategory, AmountPaid = 0, AmountRemaining = 0 } = project;
  const isFunded = TypeId === 1 && [2, 3, 4].includes(Number(InternalCategory));
  return isMyProject || isFunded || AmountPaid > 0 || AmountRemaining > 0;
}

/** The film that the donor has turned to, and whether it plays: one at a time. */
export interface Showing {
  film?: string;
  isPlaying: boolean;
}

/** A tap turns to the film, and starts what stood still or stops what played, whichever film that was. */
export const tapped = ({ isPlaying }: Showing, film: string): Showing => ({ film, isPlaying: !isPlaying });

/** A player's own controls have started a film or stopped it. */
export function changed(showing: Showing, film: string, isPlaying: boolean): Showing {
  if (isPlaying) return { film, isPlaying };
  return showing.film === film ? { isPlaying } : showing;
}
