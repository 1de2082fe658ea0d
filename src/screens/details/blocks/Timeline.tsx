/*
 * Draws the phases of a project as a vertical line with a dot for each phase, numbered from 1. The
 * block vanishes when there are no phases, and a single phase is written as plain text, since a
 * line needs a second point to lead to.
 */
import { Block } from '../../../components/page/Block';
import { appStrings } from '../../../localization/strings';
import { withGaps } from '../../../services/withoutNulls';
import { Box, Text } from '../../../theme/kit';

/**
 * The line stretches to the height of the row, and the padding under the name makes it reach the
 * next dot. The last phase has neither padding nor a visible line: its line is white. The dot
 * comes after the line and has a white fill, so it covers the line behind it.
 */
const Phase = ({ name, position, isLast }: { name?: string; position: number; isLast: boolean }) => (
  <Box flexDirection="row">
    <Text variant="bodyMeduim" minWidth={76}>
      {`${appStrings.projects.phase} ${position}`}
    </Text>
    <Box width={10} alignItems="center">
      <Box width={1} flex={1} backgroundColor={isLast ? 'White' : 'Natural_500'} />
      <Box
        position="absolute"
        top={4}
        width={10}
        height={10}
        borderWidth={1}
        borderColor="Primary"
        backgroundColor="White"
        style={{ borderRadius: 5 }}
      />
    </Box>
    <Text variant="bodyRegular" flex={1} marginStart="xm" paddingBottom={isLast ? undefined : 'xl'}>
      {name}
    </Text>
  </Box>
);

/** Step by step, what happens with the project. */
export function Timeline({ phases = [] }: { phases?: readonly string[] }) {
  // Both the count in the title and the numbering rest on this list, so they agree with each
  // other.
  const names = withGaps(phases);
  // Returning before the Block keeps a title with a count of 0 off the page; `sectionsOf` sets no
  // condition on the timeline.
  if (names.length === 0) return null;
  // The label `phases` is renamed because the prop already has that name.
  const { projectTimeline, phases: counted, phase } = appStrings.projects;
  return (
    <Block title={projectTimeline} count={names.length} unit={counted}>
      {names.length > 1 ? (
        <Box>
          {names.map((name, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a phase is known by its place
            <Phase key={index} name={name} position={index + 1} isLast={index === names.length - 1} />
          ))}
        </Box>
      ) : (
        <Box>
          <Text variant="bodyMeduim">{`${phase} ${names.length}`}</Text>
          <Text variant="bodyRegular">{names[0]}</Text>
        </Box>
      )}
    </Block>
  );
}
