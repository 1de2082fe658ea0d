import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Box, Text } from '../../theme/kit';

interface PhaseBarProps {
  phasesCount: number;
  /** Counted from 1; 0 before the first has begun. */
  currentPhase: number;
  currentPhaseName?: string;
  /** "Second"; the number stands in where there is no word. */
  currentPhaseOrdinalAr?: string;
  currentPhaseOrdinalEn?: string;
}

function nameOf({ currentPhase, currentPhaseName = '', ...ordinals }: PhaseBarProps): string {
  const ordinal = (isRTL ? ordinals.currentPhaseOrdinalAr : ordinals.currentPhaseOrdinalEn) || currentPhase;
  return isRTL ? `المرحلة ${ordinal} - ${currentPhaseName}` : `${ordinal} Phase - ${currentPhaseName}`;
}

/** A boundary between two phases, under the bar. */
const Mark = ({ number }: { number: number }) => (
  <Text variant="Caption_1_Regular" color="Muted">
    {number}
  </Text>
);

/** How many phases of a project are behind it, and in which it is. */
export const PhaseBar = (phase: PhaseBarProps) => {
  const { phasesCount, currentPhase } = phase;
  return (
    <Box gap="s">
      {currentPhase > 0 && (
        <Box flexDirection="row" justifyContent="space-between" gap="m">
          <Text variant="bodyRegular" color="Muted" flexShrink={0}>
            {appStrings.ownProjects.currentPhase}
          </Text>
          <Text variant="bodyMeduim" flexShrink={1}>
            {nameOf(phase)}
          </Text>
        </Box>
      )}
      <Box flexDirection="row" gap="ss" aria-hidden>
        {Array.from({ length: phasesCount }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a phase is known by its place
          <Box key={index} flex={1} gap="ss">
            <Box height={10} borderRadius="s" backgroundColor={index < currentPhase ? 'Additional_3' : 'Gray_2'} />
            <Box flexDirection="row" justifyContent="space-between">
              <Mark number={index} />
              {index === phasesCount - 1 && <Mark number={phasesCount} />}
            </Box>
          </Box>
        ))}
      </Box>
    </Box>
  );
};
