import { appStrings } from '../../localization/strings';
import type { FilePart } from '../../platform/http';
import type { Id } from '../../services/records/replies';
import { refusalIn } from '../../services/refused';
import { request, submission } from '../../store/request';
import type { Run } from '../../store/run';
import { actHere } from '../../store/visit';
import { showFailure } from '../common/toasts';
import { showAddFailure } from '../giving/additionToasts';
import { type Creation, createCampaign, hasChanged, type MirelForm } from './creation';

type Picture = FilePart | Record<string, never>;

/** No answer came, and nobody can tell yet what became of the request. */
const tellUnsure = (run: Run, title: string, message: string): void =>
  run.showToast({ type: 'warning', title, message });

function tellWhichForm({ showToast }: Run): void {
  const { campaignAsSent, campaignAsSentText } = appStrings.CreateMirelStrings;
  showToast({ type: 'info', title: campaignAsSent, message: campaignAsSentText });
}

export const creation = (after?: (run: Run, projectId: Id, form: MirelForm) => void) =>
  submission(
    'Mirel_Create_Campaign_FETCH',
    run =>
      (form: MirelForm, made: Creation = {}) =>
        createCampaign(run, form, made),
    undefined,
    {
      accepts: ({ Success, Data }) => Success && Data,
      after(run, { Data, form: made }, [form]) {
        const sent = made ?? form;
        if (hasChanged(form, sent)) tellWhichForm(run);
        after?.(run, Data as Id, sent);
      },
      failed(run, reply) {
        const { campaignUnsure, campaignUnsureText } = appStrings.CreateMirelStrings;
        if (reply?.isUnsure) tellUnsure(run, campaignUnsure, campaignUnsureText);
        else showAddFailure(run, reply);
      },
    },
  );

const createAndGive = creation(({ navigation }, Data, { file, projectImage, ...form }) =>
  navigation.navigate('AddToBasketMirel', { ...form, file: file?.data ?? projectImage, Data }),
);

/** Creates the campaign, then asks for its first donation. */
export const CreateMirelCampaignAction = actHere(
  async ({ attribution, dispatch }, form: MirelForm, made?: Creation) => {
    attribution.trackEvent('addToBasket');
    await dispatch(createAndGive(form, made));
  },
);

export const fetchDonorMirel = request(
  'Mirel_Donor_Campaign_FETCH',
  ({ api }) => api.GetDonorMirel,
  ({ Data }) => ({ campaigns: Data }),
);
export const fetchMirelDetails = request(
  'Mirel_Campaign_Details_FETCH',
  ({ api }) => api.GetMirelDetails,
  ({ Data }) => ({ campaign: Data?.Project }),
  { accepts: ({ Success, Data }) => Success && Data },
);

const text = (name: string, data: unknown) => ({ name, data: String(data ?? '') });

export const fetchEditMirelCampaign = submission(
  'Mirel_Edit_Campaign_Details_FETCH',
  ({ api, getState }) =>
    (picture: Picture, projectId: Id, inNameOf: string, description: string) =>
      api
        .EditMirelCampaign(
          picture,
          text('username', getState().profile.profileItem?.UserName),
          text('projectId', projectId),
          text('inNameOf', inNameOf),
          text('campaignDescription', description),
        )
        .catch(refusalIn),
  undefined,
  {
    accepts: reply => 'Success' in reply && reply.Success,
    after: ({ navigation }) => navigation.goBack(),
    failed(run, reply) {
      const { editUnsure, editUnsureText } = appStrings.CreateMirelStrings;
      if (reply) showFailure(run, reply);
      else tellUnsure(run, editUnsure, editUnsureText);
    },
  },
);
