/*
 * Shows the phases of a project as a chain of steps, each with its files below the title. Loading
 * is left to the caller: this page receives the loaded state, and shows a skeleton, an empty
 * message or the steps. The steps and their look are borrowed from the follow-up pages, and the
 * files are drawn by MediaFile. One state of films serves the files of all phases.
 */
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { Card } from '../../components/page/Card';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { filesOf } from '../../domain/commitments/projects';
import type { Loaded } from '../../hooks/useLoaded';
import { legacyStrings } from '../../localization/legacyStrings';
import type { ProjectProgressPhase } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { Step } from './Flow';
import { legend } from './followUp';
import { MediaFile, useFilms } from './MediaFile';

interface PhasesProps {
  phases: Loaded<readonly ProjectProgressPhase[]>;
  /** The tab of the phases is in sight. */
  isOpen: boolean;
  onOpenPicture: (address: string) => void;
}

/**
 * Joins what is there: 'A' and 'B' give 'A | B', and with one of them missing the other stands
 * alone without the bar. The result is also the React key of the step, so it must differ between
 * the phases of one project.
 */
const titleOf = ({ PhaseGroupName, PhaseName }: ProjectProgressPhase) =>
  [PhaseGroupName, PhaseName].filter(Boolean).join(' | ');

/** What was sent from the project, phase by phase. */
export function Phases({ phases, isOpen, onOpenPicture }: PhasesProps) {
  // Held above the steps, so that a film started in one phase is known to the films in the others.
  const films = useFilms(isOpen);
  return (
    <ScrollView contentContainerStyle={{ padding: 24, flexGrow: 1 }}>
      <WhenLoaded page={phases} waiting={<Skeleton height={360} radius={16} />}>
        {found =>
          found.length === 0 ? (
            <PictureMessage drawing="emptyList" title={legacyStrings.projectHasNotStarted.trim()} />
          ) : (
            <Card>
              {found.map((phase, index) => (
                <Step
                  key={titleOf(phase)}
                  title={titleOf(phase)}
                  look={legend.projectDone}
                  isLast={index === found.length - 1}
                >
                  <Files files={filesOf(phase)} films={films} onOpenPicture={onOpenPicture} />
                </Step>
              ))}
            </Card>
          )
        }
      </WhenLoaded>
    </ScrollView>
  );
}

/**
 * The caption is taken off here, and the rest of each file goes straight to MediaFile, so filesOf
 * must give it an address and isFilm. Two widths of 48% leave 4% of the row, which space-between
 * turns into the gap; a width of 50% would leave none. The address is the key within a phase.
 */
interface FilesProps extends Pick<ComponentProps<typeof MediaFile>, 'films' | 'onOpenPicture'> {
  files: ReturnType<typeof filesOf>;
}

/** Two pictures side by side; a film plays where it stands, and has the row to itself. */
const Files = ({ files, ...media }: FilesProps) => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" marginTop="s" style={{ rowGap: 12 }}>
    {files.map(({ caption, ...file }) => (
      <Box key={file.address} style={{ width: file.isFilm ? '100%' : '48%' }}>
        <MediaFile {...file} {...media} />
        <Text variant="Caption_1_Regular" color="Muted">
          {caption}
        </Text>
      </Box>
    ))}
  </Box>
);
