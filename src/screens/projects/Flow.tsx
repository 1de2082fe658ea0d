/*
 * Draws the progress of a project as a vertical line of phases, with a link to its report and a
 * legend when there is a report. `readTrack` turns the loaded track and the project into what is
 * drawn, and `phaseRow` does the same for a single phase, so the components here hold no rules
 * about status. The mark of a phase and that of the legend come from one component and stay alike.
 * `Step` is exported and knows nothing of phases, so other lines of steps can be built from it.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { IconTile } from '../../components/IconTile';
import { CardRow } from '../../components/list/CardRow';
import { Card } from '../../components/page/Card';
import { Heading } from '../../components/page/Heading';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { useToast } from '../../components/toast/toastContext';
import type { Loaded } from '../../hooks/useLoaded';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { openOutside } from '../../platform/links';
import type { ProjectPhase } from '../../services/records/catalogue';
import type { MyProjectRecord, projectTrack } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { legend, type PhaseLook, phaseRow, readTrack } from './followUp';

/**
 * The track is loaded apart from the project, yet `readTrack` needs both, so nothing but the
 * heading and a skeleton shows until the track is there.
 */
interface FlowProps {
  project: MyProjectRecord;
  track: Loaded<projectTrack>;
}

/** The project step by step. */
export const Flow = ({ project, track }: FlowProps) => (
  <ScrollView contentContainerStyle={{ padding: 24, gap: 16, flexGrow: 1 }}>
    <Text variant="title_3_SemiBold">{legacyStrings.followYourPorject}</Text>
    <WhenLoaded page={track} waiting={<Skeleton height={360} radius={16} />}>
      {found => <Progress {...readTrack(found, project)} />}
    </WhenLoaded>
  </ScrollView>
);

/**
 * The report and legend stand above either outcome. A finished project shows a picture in place of
 * the whole card. Otherwise an empty list of phases still has two meanings, told apart by
 * `isComplete`: completed, or not yet started. Phases are keyed by name, so the names within one
 * project have to be distinct.
 */
const Progress = ({ phases, report, isComplete, isFinished }: ReturnType<typeof readTrack>) => (
  <>
    {report ? <Report address={report} /> : null}
    {report ? <Legend /> : null}
    {isFinished ? (
      <PictureMessage drawing="given" title={legacyStrings.projectIsCompleted} />
    ) : (
      <Card>
        <Heading marginBottom="m">{legacyStrings.projectProcessPath}</Heading>
        {phases.length > 0 ? (
          phases.map((phase, index) => (
            <Phase key={phase.PhaseName} phase={phase} isLast={index === phases.length - 1} />
          ))
        ) : (
          <PictureMessage
            drawing="emptyList"
            title={isComplete ? legacyStrings.projectIsCompleted : legacyStrings.projectHasNotStarted.trim()}
          />
        )}
      </Card>
    )}
  </>
);

function Report({ address }: { address: string }) {
  const { showToast } = useToast();
  // Opening the address can fail, for instance when no app takes it. The catch turns that into a
  // message; without it the press would seem to do nothing and leave an unhandled rejection.
  const open = () =>
    openOutside(address).catch(() => showToast({ type: 'error', message: appStrings.kit.failedToLoad }));
  return (
    <CardRow accessibilityRole="link" onPress={open}>
      <IconTile icon="document" size={40} />
      <Text variant="bodyMeduim" flex={1}>
        {legacyStrings.projectReport}
      </Text>
    </CardRow>
  );
}

/**
 * A dot within a ring, both in the phase's colour. The border counts towards the 20, leaving 18
 * inside, so the dot of 14 has a white gap of 2 on each side. Each radius is half its width, which
 * makes the circles; change them together.
 */
const Mark = ({ mark }: PhaseLook) => (
  <Box
    width={20}
    height={20}
    alignItems="center"
    justifyContent="center"
    borderWidth={1}
    borderColor={mark}
    backgroundColor="White"
    style={{ borderRadius: 10 }}
  >
    <Box width={14} height={14} backgroundColor={mark} style={{ borderRadius: 7 }} />
  </Box>
);

/**
 * Each key of `legend` is also a key of `legacyStrings`, so a new look needs a text of the same
 * name. The cast is needed because `Object.keys` gives plain strings.
 */
const Legend = () => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap="s">
    {(Object.keys(legend) as (keyof typeof legend)[]).map(text => (
      <Box key={text} flexDirection="row" alignItems="center" gap="s">
        <Mark {...legend[text]} />
        <Text variant="bodyRegular">{legacyStrings[text].trim()}</Text>
      </Box>
    ))}
  </Box>
);

/**
 * A date that is missing still gets its line, with nothing after the colon, so the reader sees
 * which dates are open.
 */
const Phase = ({ phase, isLast }: { phase: ProjectPhase; isLast: boolean }) => {
  const { look, dates } = phaseRow(phase);
  return (
    <Step title={phase.PhaseName} look={look} isLast={isLast}>
      {dates.map(([title, date]) => (
        <Text key={title} variant="bodyRegular" color="Muted">
          {`${title}: ${date ?? ''}`}
        </Text>
      ))}
    </Step>
  );
};

/**
 * `isLast` ends the line: it drops both the connector and the space below the text. That space is
 * padding inside the step rather than a margin between steps, since the connector stretches to the
 * step's full height and so reaches the next mark without a break.
 */
interface StepProps {
  title?: string;
  look: PhaseLook;
  isLast: boolean;
  /** What there is to tell of it. */
  children: ReactNode;
}

/** A phase on the line from the first to the last. */
export const Step = ({ title, look, isLast, children }: StepProps) => (
  <Box flexDirection="row" gap="m">
    <Box alignItems="center">
      <Mark {...look} />
      {!isLast && <Box flex={1} width={look.line} backgroundColor={look.mark} />}
    </Box>
    <Box flex={1} gap="ss" paddingBottom={isLast ? undefined : 'l'}>
      <Text variant="title_3_SemiBold" color={look.ink}>
        {title}
      </Text>
      {children}
    </Box>
  </Box>
);
