/*
 * Shows a project on two pages, its description and its phases, with one picture viewer over both.
 * Details and phases are loaded separately, so the page opens at once on the record it was given
 * and fills in as each arrives. The first page also carries a bar for the current phase and an
 * invitation to other projects, which loads its own promotion. A picture tapped on either page
 * puts its address in the state here, and the viewer gets it along with the pictures gathered from
 * the project and its phases.
 */
import { useState } from 'react';
import { PhaseBar } from '../../components/cause/PhaseBar';
import { DonateButton } from '../../components/DonateButton';
import { TabPages } from '../../components/list/TabPages';
import { Tabs } from '../../components/list/Tabs';
import { tiles } from '../../components/list/tabLooks';
import { PictureViewer } from '../../components/PictureViewer';
import { Block } from '../../components/page/Block';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { loadProjectDetails, loadProjectPhases } from '../../domain/commitments/projects';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { webServices } from '../../services/client';
import type { MyProjectRecord } from '../../services/records/commitments';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { Text } from '../../theme/kit';
import { About } from './About';
import { Phases } from './Phases';
import { ProjectCostGraph } from './ProjectCostGraph';
import { picturesOf } from './projects';

interface OlderProjectRecord extends MyProjectRecord {
  /** 1 for a complete project. */
  ProjectStatusId?: Id;
  SubTypeId?: Id;
  CategoryId?: Id;
  ProjectPhasesCount?: number;
  ProjectCurrentPhase?: number;
  ProjectCurrentPhaseName?: string;
  ProjectCurrentPhaseOrdinalAr?: string;
  ProjectCurrentPhaseOrdinalEn?: string;
}

/**
 * The record is shown as it stands before anything has loaded, so the fields that come from the
 * list, such as the phase counts, aren't waited for.
 */
interface OlderProjectProps {
  item: OlderProjectRecord;
  isMyProject?: boolean;
}

/**
 * Used as the id of the second tab and to tell Phases that it is in sight, so it must match the
 * place of Phases in TabPages.
 */
const PHASES = 1;

/** A project as it was shown before it could be followed: what it is, and what was sent from each phase. */
export default function OlderProject({ item, isMyProject = false }: OlderProjectProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const [tab, setTab] = useState(0);
  // Undefined while no picture is open; closing the viewer sets it back to that.
  const [picture, openPicture] = useState<string>();
  const details = useLoaded(() => dispatch(loadProjectDetails(item)));
  const phases = useLoaded(() => dispatch(loadProjectPhases(item)));
  // The picture from the details wins once they have arrived. With || rather than ??, an empty
  // address in the details also falls back to the record's own picture.
  const project = { ...item, Image: details.data?.Image || item.Image };
  // A missing count becomes 0, and the phase bar is then left out. With a count above 0 it is
  // drawn unless the status is 1, be it number or text. A missing status turns into NaN, which
  // isn't 1: a record with 4 phases and no status does get the bar.
  const { ProjectPhasesCount: phasesCount = 0, ProjectCurrentPhase: currentPhase = 0 } = item;

  const texts = appStrings.ownProjects;
  // The count on the second tab stays undefined until the phases have loaded, and is then their
  // number, 0 included.
  const tabs = [
    { id: 0, title: texts.aboutProject, color: Colors.Secondary },
    { id: PHASES, title: texts.phases, color: Colors.Secondary, count: phases.data?.length },
  ];
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={texts.projectDetails} backgroundColor="White" />
      <Tabs tabs={tabs} selected={tab} onSelect={({ id }) => setTab(id)} look={tiles} />
      <TabPages selected={tab} onSelect={setTab}>
        <About
          project={project}
          isMyProject={isMyProject}
          details={details}
          onOpenPicture={openPicture}
          Costs={ProjectCostGraph}
        >
          {phasesCount > 0 && Number(item.ProjectStatusId) !== 1 && (
            <Block>
              <PhaseBar
                phasesCount={phasesCount}
                currentPhase={currentPhase}
                currentPhaseName={item.ProjectCurrentPhaseName}
                currentPhaseOrdinalAr={item.ProjectCurrentPhaseOrdinalAr}
                currentPhaseOrdinalEn={item.ProjectCurrentPhaseOrdinalEn}
              />
            </Block>
          )}
          <OtherProjects {...item} />
        </About>
        <Phases phases={phases} isOpen={tab === PHASES} onOpenPicture={openPicture} />
      </TabPages>
      <PictureViewer
        picture={picture}
        pictures={picturesOf(project, phases.data)}
        onClose={() => openPicture(undefined)}
      />
    </LightPage>
  );
}

/**
 * Type ids as the search and the promotion use them. This one is also what the promotion is asked
 * for.
 */
const PROJECTS = 2;
const SPONSORSHIPS = 3;

/** Invites the donor to more of the kind, in the same country. */
function OtherProjects({ SubTypeId, CategoryId, ContryId }: OlderProjectRecord) {
  const { navigate } = useNavigation();
  const { data: promotion } = useLoaded(() => webServices.GetPromotion(PROJECTS));
  // Covers both the time of loading and a reply without a promotion: the block is simply not
  // there, with no skeleton in its place.
  if (!promotion) return null;
  const { otherProjects, createProject, sponsorNow } = appStrings.ownProjects;
  // The reply decides what is offered, not the project on the page. TypeId 3 turns the block into
  // an invitation to sponsor; another value leaves it an invitation to projects.
  const isOfPeople = promotion.TypeId === SPONSORSHIPS;
  // A search for projects is narrowed to the category, subtype and country of the project shown.
  // Those ids are left out for sponsorships, which get just the title and the type.
  const search = isOfPeople
    ? { title: legacyStrings.listSponsorships, typeId: SPONSORSHIPS }
    : {
        title: legacyStrings.listProjects,
        typeId: PROJECTS,
        categoryId: CategoryId,
        subtypeId: SubTypeId,
        countryId: ContryId,
      };
  return (
    <Block title={isOfPeople ? undefined : otherProjects}>
      <Text variant="title_3_SemiBold" color="Secondary" numberOfLines={1}>
        {promotion.Slogan}
      </Text>
      <Text variant="bodyRegular" numberOfLines={2} marginTop="ss">
        {promotion.Details}
      </Text>
      <DonateButton
        withBorder
        style={{ marginTop: 16 }}
        text={{ title: isOfPeople ? sponsorNow : createProject }}
        onPress={() => navigate('SearchResult', search)}
      />
    </Block>
  );
}
