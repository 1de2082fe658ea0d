/*
 * Draws a project of the donor's as a card, and the skeletons that stand in for such cards. The
 * card decides what is worth showing, such as the stage, the sums and the button for late
 * payments, with rules kept in the projects module. It changes nothing itself: taps go out through
 * the actions it was given, always with the project, so one set of actions can serve many cards.
 */
import { StyleSheet } from 'react-native';
import { Chip } from '../../components/cause/Chip';
import { Country } from '../../components/cause/Country';
import { isBoundToCountry } from '../../components/cause/card';
import { PaidAndRemaining } from '../../components/cause/PaidAndRemaining';
import { DonateButton } from '../../components/DonateButton';
import { Icon } from '../../components/Icon';
import { IconButton } from '../../components/IconButton';
import { Money } from '../../components/Money';
import { Divider } from '../../components/page/Divider';
import { Skeleton } from '../../components/page/Skeleton';
import { Surface, Touch } from '../../components/Touch';
import { controlName } from '../../localization/controlName';
import { legacyStrings } from '../../localization/legacyStrings';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { MyProjectRecord } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { ProjectPicture } from './ProjectPicture';
import { isOverdue, showsRemaining, stages } from './projects';

/**
 * What a card can ask of the page around it. Each call names its project, because the object is
 * shared between cards.
 */
export interface ProjectActions {
  /**
   * Without a tab the choice is left to whoever carries out the action; the follow-up button asks
   * for tab 1.
   */
  open(project: MyProjectRecord, tab?: number): void;
  payArrears(project: MyProjectRecord): void;
  openMenu(project: MyProjectRecord): void;
}

interface ProjectCardProps {
  project: MyProjectRecord;
  /** Given whole by this donor. */
  isPrivate: boolean;
  actions: ProjectActions;
}

/**
 * Shared with the skeleton, so that the picture's place keeps its height when the real card takes
 * over.
 */
const PICTURE_HEIGHT = 156;

/** One project of the donor's: what it is, how far it has come, and what is left to pay. */
export function ProjectCard({ project, isPrivate, actions }: ProjectCardProps) {
  const texts = appStrings.ownProjects;
  // A project that isn't private has no stage, and its picture gets undefined. A missing status
  // code is looked up as 0. The stage's text is a key into the strings, not words to show, and is
  // exchanged for the words where the picture is drawn.
  const stage = isPrivate ? stages[project.ProjectStatusCode || 0] : undefined;
  // Used by the whole card and again by the title, which is a touch target of its own with the
  // project's name as label.
  const open = () => actions.open(project);
  return (
    <Surface
      onPress={open}
      backgroundColor="White"
      borderRadius="card"
      marginHorizontal="l"
      marginBottom="m"
      style={styles.card}
    >
      <Box flexDirection="row" alignItems="center" paddingStart="m" paddingEnd="ss">
        <Text variant="bodyRegular" color="Muted" flex={1}>
          {`${legacyStrings.projectNumber} ${project.ItemId}`}
        </Text>
        <IconButton
          icon="more"
          label={controlName(appStrings.kit.menu, pick(project, 'Description'))}
          onPress={() => actions.openMenu(project)}
        />
      </Box>
      <ProjectPicture
        project={project}
        stage={stage && { ...stage, text: texts[stage.text] }}
        style={{ height: PICTURE_HEIGHT }}
      />
      <Box padding="m" gap="s">
        <Touch label={pick(project, 'Description')} onPress={open}>
          <Text variant="title_2_Meduim" numberOfLines={1}>
            {pick(project, 'Description')}
          </Text>
        </Touch>
        <Box flexDirection="row" flexWrap="wrap" gap="s">
          <Chip text={pick(project, 'TypeName') ?? ''} backgroundColor="Secondary_200" color="Secondary_700" />
          <Chip text={pick(project, 'CategoryName') ?? ''} backgroundColor="Natural_200" />
        </Box>
        <Place {...project} />
        <Payments project={project} isPrivate={isPrivate} />
        {project.IsMirel && (
          <Box flexDirection="row" alignItems="center" gap="s">
            <Chip text={texts.mirel} backgroundColor="Tertiary03_100" color="Tertiary03_700" />
            <Text variant="bodyRegular" numberOfLines={1} flexShrink={1}>
              {project.InNameOf}
            </Text>
          </Box>
        )}
        <Divider marginTop="ss" />
        <Box flexDirection="row" gap="s" paddingTop="ss">
          <DonateButton
            withBorder
            style={styles.button}
            text={{ title: texts.followUp }}
            onPress={() => actions.open(project, 1)}
          />
          {isOverdue(project) && (
            <Box style={styles.button}>
              <DonateButton text={{ title: texts.latePayments }} onPress={() => actions.payArrears(project)} />
              <Box style={styles.mark} backgroundColor="Alert" borderColor="White" />
            </Box>
          )}
        </Box>
      </Box>
    </Surface>
  );
}

/**
 * Takes the record spread out as its props, since pick needs the whole of it. The test reads the
 * Arabic category name whatever the language of the app, because it is a lookup and not a text to
 * show. A category that isn't bound to a country gets the name as plain text.
 */
const Place = (project: MyProjectRecord) => {
  const name = pick(project, 'ContryName');
  return isBoundToCountry(project.CategoryNameAr) ? (
    <Country id={project.ContryId} name={name} />
  ) : (
    <Text variant="bodyRegular">{name}</Text>
  );
};

/**
 * Up to three parts: the total, then either paid with remaining or paid alone, then the note that
 * all is paid.
 */
function Payments({ project, isPrivate }: Omit<ProjectCardProps, 'actions'>) {
  // AmountRemaining is left without a default, as missing and 0 mean different things here. With a
  // total of 500, 500 paid and 0 remaining, the total and the note both appear; with the remaining
  // amount missing the note does not, though PaidAndRemaining would be given 0. A total that is
  // missing or 0 has no line.
  const { TotalCost = 0, AmountPaid, AmountRemaining } = project;
  return (
    <>
      {TotalCost > 0 && <Sum title={legacyStrings.totalAmount} amount={TotalCost} />}
      {showsRemaining(project, isPrivate) ? (
        <PaidAndRemaining paid={AmountPaid} remaining={AmountRemaining ?? 0} />
      ) : (
        <Sum title={legacyStrings.paid} amount={AmountPaid} />
      )}
      {AmountRemaining === 0 && (
        <Box flexDirection="row" alignItems="center" gap="s">
          <Icon name="checkCircle" size={20} color="Tertiary03_700" />
          <Text variant="bodyRegular" color="Tertiary03_700" flexShrink={1}>
            {appStrings.ownProjects.allPaid}
          </Text>
        </Box>
      )}
    </>
  );
}

/**
 * An unknown amount leaves the title standing alone, while 0 is still drawn as a sum.
 */
const Sum = ({ title, amount }: { title: string; amount?: number }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s">
    <Text variant="bodyRegular" color="Muted">
      {title}
    </Text>
    {amount !== undefined && <Money amount={amount} variant="bodyMeduim" small="Caption_1_Regular" />}
  </Box>
);

/** Stand for the first projects while they are on their way. */
export const ProjectSkeletons = () => (
  <Box paddingHorizontal="l" gap="m">
    {[0, 1].map(place => (
      <Box key={place} backgroundColor="White" borderRadius="card" overflow="hidden">
        <Skeleton height={20} width={120} margin="xs" />
        <Skeleton height={PICTURE_HEIGHT} radius={0} />
        <Box padding="m" gap="s">
          <Skeleton height={22} width={220} />
          <Skeleton height={24} width={160} />
          <Skeleton height={36} />
          <Skeleton height={48} />
        </Box>
      </Box>
    ))}
  </Box>
);

/**
 * The flex of 1 lets two buttons share the row evenly, and gives the follow-up button the full
 * width when nothing is overdue. The mark is placed against the box around the late payments
 * button, slightly outside its corner. A radius of 7 on a side of 14 makes it a circle, and the
 * border of 2 leaves 10 of colour. Using end and not right keeps it at the trailing corner in both
 * writing directions.
 */
const styles = StyleSheet.create({
  card: { boxShadow: shadows.card },
  button: { flex: 1 },
  /** Something waits behind the button. */
  mark: { position: 'absolute', top: -4, end: -2, width: 14, height: 14, borderRadius: 7, borderWidth: 2 },
});
