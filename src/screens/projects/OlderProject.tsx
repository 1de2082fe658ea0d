import { PhaseBar } from '../../components/cause/PhaseBar';
import { DonateButton } from '../../components/DonateButton';
import { Block } from '../../components/page/Block';
import { loadProjectDetails } from '../../domain/commitments/projects';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { webServices } from '../../services/client';
import type { MyProjectRecord } from '../../services/records/commitments';
import type { Id } from '../../services/records/replies';
import { Text } from '../../theme/kit';
import { About } from './About';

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

interface OlderProjectProps {
  item: OlderProjectRecord;
  isMyProject?: boolean;
}

/** A project on one page, as it was shown before it could be followed. */
export default function OlderProject({ item, isMyProject = false }: OlderProjectProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const details = useLoaded(String(item.ItemId), () => dispatch(loadProjectDetails(item)));
  const { ProjectPhasesCount: phasesCount = 0, ProjectCurrentPhase: currentPhase = 0 } = item;
  return (
    <About project={item} isMyProject={isMyProject} details={details} onBack={goBack}>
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
  );
}

const PROJECTS = 2;
const SPONSORSHIPS = 3;

/** Invites the donor to further projects. */
function OtherProjects({ SubTypeId = 0, CategoryId = 0 }: OlderProjectRecord) {
  const { navigate } = useNavigation();
  const { data: promotion } = useLoaded('projects', () => webServices.GetPromotion(PROJECTS));
  if (!promotion) return null;
  const { otherProjects, createProject, sponsorNow } = appStrings.ownProjects;
  const isOfPeople = promotion.TypeId === SPONSORSHIPS;
  const category = { TypeId: promotion.TypeId ?? PROJECTS, SubTypeId, DonationTypeId: CategoryId };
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
        onPress={() => navigate('Projects', { title: otherProjects, category })}
      />
    </Block>
  );
}
