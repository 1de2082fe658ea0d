import type { FilePart } from '../../platform/http';
import type { Id } from '../../services/records/replies';
import { request, submission } from '../../store/request';
import type { Run } from '../../store/run';
import { showAddFailure } from '../giving/additionToasts';
import { press } from '../giving/insertLines';

type Picture = FilePart | Record<string, never>;

/** A project that the donor dedicates to a loved one, and that others can give to. */
interface MirelForm {
  TemplateId: Id;
  CountryId: Id;
  AccountTypeId: Id;
  InNameOf: string;
  ProjectName: string;
  CampaignDescription: string;
  /** The chosen picture, and its address on the device. */
  file?: { file: FilePart; uri: string } | null;
  /** The project and the card that the donor came from. */
  item?: unknown;
  listingItem?: unknown;
}

const creation = (after?: (run: Run, projectId: Id, form: MirelForm) => void) =>
  submission(
    'Mirel_Create_Campaign_FETCH',
    ({ api }) =>
      (form: MirelForm) =>
        api.CreateMirelCampaign(
          '',
          form.TemplateId,
          form.CountryId,
          form.AccountTypeId,
          form.InNameOf,
          form.ProjectName,
          form.CampaignDescription,
          form.file?.file ?? {},
        ),
    undefined,
    {
      accepts: ({ Success }) => Success,
      after: (run, { Data }, [form]) => after?.(run, Data, form),
      failed: (run, reply) => showAddFailure(run, reply?.Message),
    },
  );

const createAndGive = creation(({ navigation }, Data, { file, ...form }) =>
  navigation.navigate('AddToBasketMirel', { UserName: '', ...form, file: file?.uri ?? null, Data }),
);

/** Creates the campaign, then asks for its first donation. */
export const CreateMirelCampaignAction = press(async ({ attribution, dispatch }, form: MirelForm) => {
  attribution.trackEvent('addToBasket');
  await dispatch(createAndGive(form));
});

/** Creates a campaign and stays on the page. */
export const fetchCreateMirelCampaign = creation();

export const fetchDonorMirel = request(
  'Mirel_Donor_Campaign_FETCH',
  ({ api }) => api.GetDonorMirel,
  ({ Data }) => ({ campaigns: Data }),
);
export const fetchMirelDetails = request(
  'Mirel_Campaign_Details_FETCH',
  ({ api }) => api.GetMirelDetails,
  ({ Data }) => ({ campaign: Data.Project }),
  { accepts: ({ Success }) => Success },
);

const text = (name: string, data: unknown) => ({ name, data: String(data ?? '') });

export const fetchEditMirelCampaign = submission(
  'Mirel_Edit_Campaign_Details_FETCH',
  ({ api, getState }) =>
    (picture: Picture, projectId: Id, inNameOf: string, description: string) =>
      api.EditMirelCampaign(
        picture,
        text('username', getState().profile.profileItem?.UserName),
        text('projectId', projectId),
        text('inNameOf', inNameOf),
        text('campaignDescription', description),
      ),
  undefined,
  { accepts: ({ Success }) => Success, after: ({ navigation }) => navigation.goBack() },
);

export const fetchGetMirelContributed = request(
  'Mirel_Contributed_FETCH',
  ({ api }) => api.GetMirelContributed,
  ({ Data }) => ({ mirelContributed: Data }),
);
export const fetchMirelContributedDetails = request(
  'Mirel_Project_Details_FETCH',
  ({ api }) => api.GetMirelContributedDetails,
  ({ Data }) => ({ project: Data }),
  { accepts: ({ Success }) => Success },
);
export const fetchGetMirelSponsorProject = request(
  'Mirel_Sponsor_Project_FETCH',
  ({ api }) => api.GetMirelSponsorProject,
  ({ Data }) => ({ projects: Data }),
);
export const fetchGetCreateMirelCampaignCauses = request(
  'Mirel_Sponsor_Project_FETCH',
  ({ api }) => api.GetCreateMirelCampaignCauses,
  ({ Data }) => ({ projects: Data }),
);
