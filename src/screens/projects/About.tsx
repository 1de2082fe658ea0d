/*
 * Lays out the page about one project, for the donor's own projects and for ones offered for
 * donation. The project record is there from the start and gives the picture, number and payments
 * at once; the details load separately and add the proper name, the status and the longer texts.
 * Until they come, the introduction falls back on the record, and the texts have a skeleton in
 * their place. `isMyProject` decides on the map, takes part in whether payments are shown, and
 * changes what the button says and does.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AboutText } from '../../components/cause/AboutText';
import { Country } from '../../components/cause/Country';
import { KeyFigures } from '../../components/cause/KeyFigures';
import { PaidAndRemaining } from '../../components/cause/PaidAndRemaining';
import { DonateButton } from '../../components/DonateButton';
import { Money } from '../../components/Money';
import { ProjectSite } from '../../components/map/ProjectSite';
import { Block } from '../../components/page/Block';
import { DetailPage } from '../../components/page/DetailPage';
import { FootBar } from '../../components/page/FootBar';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { Touch } from '../../components/Touch';
import { useToast } from '../../components/toast/toastContext';
import { arrearsOf } from '../../domain/commitments/projects';
import type { Loaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { MyProjectDetailsRecord, MyProjectRecord } from '../../services/records/commitments';
import { amountWithCama, roundMoney } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { placeOf, showsPayments } from './followUp';
import { ProjectPicture } from './ProjectPicture';
import { pictureOf, stages } from './projects';

/**
 * `project` is required at once while `details` may still be waiting or have failed, so each part
 * that reads `details` has to cope without its data. `Costs` replaces the usual drawing of the
 * payments and gets both amounts with missing ones already turned into 0.
 */
interface AboutProps {
  project: MyProjectRecord;
  isMyProject: boolean;
  details: Loaded<MyProjectDetailsRecord>;
  /** Opens the project's picture. */
  onOpenPicture: (address: string | undefined) => void;
  /** How the payments are drawn. */
  Costs?: (amounts: { paid: number; remaining: number }) => ReactNode;
}

interface AboutPageProps extends AboutProps {
  /** Whatever else there is to tell, at the end. */
  children?: ReactNode;
}

/** What the project is, what it costs, and what of that is paid. */
export const About = ({ children, ...props }: AboutPageProps) => (
  <DetailPage foot={<PayButton {...props} />}>
    <Introduction {...props} />
    <Payments {...props} />
    <WhenLoaded
      page={props.details}
      waiting={<Skeleton height={240} marginHorizontal="l" />}
      failure={{ isPart: true }}
    >
      {details => <Texts {...details} />}
    </WhenLoaded>
    {props.isMyProject && (
      <ProjectSite
        id={props.project.ItemId}
        name={pick(props.project, 'Description')}
        country={pick(props.project, 'ContryName')}
        place={placeOf(props.project)}
      />
    )}
    {children}
  </DetailPage>
);

const Introduction = ({ project, details: { data }, onOpenPicture }: AboutProps) => {
  // The description stands in for the name until the details are there, or if they carry none. The
  // default covers undefined but not null.
  const { AccountName = pick(project, 'Description'), Level1, Level2, ProjectStatus, ProjectStatusId } = data ?? {};
  const { openPicture } = appStrings.ownProjects;
  // Without a status id, `Number(undefined)` is NaN, which finds no stage, so the ground falls
  // back to "Secondary".
  const ground = stages[Number(ProjectStatusId)]?.ground ?? 'Secondary';
  return (
    <Box paddingHorizontal="l" gap="s">
      <Text variant="bodyRegular" color="Muted">
        {`${legacyStrings.projectNumber} ${project.ItemId}`}
      </Text>
      <Touch
        label={ProjectStatus ? `${openPicture}: ${ProjectStatus}` : openPicture}
        onPress={() => onOpenPicture(pictureOf(project))}
      >
        <ProjectPicture
          project={project}
          stage={ProjectStatus ? { text: ProjectStatus, ground } : undefined}
          style={styles.picture}
        />
      </Touch>
      <Text variant="title_1_SemiBold" accessibilityRole="header" marginTop="s">
        {AccountName}
      </Text>
      {[Level1, Level2].map(
        level =>
          level && (
            <Text key={level} variant="bodyRegular" color="Secondary">
              {level}
            </Text>
          ),
      )}
      <Country id={project.ContryId} name={pick(project, 'ContryName')} />
    </Box>
  );
};

const Payments = ({ project, isMyProject, Costs = PaidAndRemaining }: AboutProps) => {
  // A missing amount counts as 0 here, so the sum stays a number: 300 paid and nothing known to
  // remain gives a total of 300.
  const { AmountPaid: paid = 0, AmountRemaining: remaining = 0 } = project;
  // The total is not read from the record but added up, then rounded, as adding fractions can
  // leave stray digits. When it is 0, the block's title stands without an amount.
  const total = roundMoney(paid + remaining);
  if (!showsPayments(project, isMyProject)) return null;
  return (
    <Block
      title={appStrings.ownProjects.totalCost}
      end={total > 0 && <Money amount={total} variant="title_2_SemiBold" color="Primary" />}
    >
      <Costs paid={paid} remaining={remaining} />
    </Block>
  );
};

/**
 * Takes the details spread as props. The texts keep the order of this list, and one that is
 * missing or empty is left out with its title. The titles serve as keys, so they have to differ
 * from each other in each language.
 */
const Texts = ({ NoOfBeneficiary, Description, Goals, Reasons, ExpectedResults }: MyProjectDetailsRecord) => {
  const texts = appStrings.ownProjects;
  const sections = [
    [texts.description, Description],
    [texts.goals, Goals],
    [texts.reasons, Reasons],
    [texts.expectedResults, ExpectedResults],
  ] as const;
  const beneficiaries = {
    icon: 'people',
    title: legacyStrings.numberOfBeneficiary,
    number: amountWithCama(NoOfBeneficiary),
    unit: '',
  } as const;
  return (
    <>
      <KeyFigures figures={[beneficiaries]} />
      {sections.map(([title, text]) => text && <AboutText key={title} title={title} text={text} />)}
    </>
  );
};

/**
 * The button has three outcomes, tried in order: a notice that nothing is due, the donation
 * window, or another try at loading. The window comes only after the details have loaded, because
 * `arrearsOf` needs them to make up the item.
 */
function PayButton({ project, isMyProject, details }: AboutProps) {
  const { navigate } = useNavigation();
  const { showToast } = useToast();
  function pay() {
    // An unknown remainder counts as 1, not as the 0 used for the display, so that a missing
    // amount doesn't tell the donor that nothing is overdue. A known 0 does, and for the donor's
    // own project it is settled without waiting for the details.
    const { AmountRemaining: remaining = 1 } = project;
    if (isMyProject && remaining <= 0) showToast({ type: 'info', message: appStrings.ownProjects.nothingOverdue });
    else if (details.state === 'there')
      navigate('FastDonationModal', { item: arrearsOf(project, details.data), nonEditable: true });
    else details.again();
  }
  return (
    <FootBar>
      <DonateButton
        text={{ title: isMyProject ? legacyStrings.payLate : legacyStrings.donateNow }}
        onPress={pay}
        loading={details.state === 'waiting'}
      />
    </FootBar>
  );
}

const styles = StyleSheet.create({
  picture: { height: 180, borderRadius: 16 },
});
