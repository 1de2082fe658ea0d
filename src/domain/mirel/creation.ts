import type { FilePart } from '../../platform/http';
import type { MirelCampaignRecord } from '../../services/records/mirel';
import type { Id, SuccessReply } from '../../services/records/replies';
import { refusalIn } from '../../services/refused';
import type { Run } from '../../store/run';
import type { NewCampaign } from './donations';

/** A project that the donor dedicates to a loved one, and that others can give to. */
export interface MirelForm extends Pick<NewCampaign, 'item' | 'listingItem'> {
  TemplateId: Id;
  CountryId: Id;
  AccountTypeId: Id;
  InNameOf: string;
  ProjectName: string;
  CampaignDescription: string;
  /** The picture that the donor has chosen. */
  file?: FilePart;
  /** Address of the project's own picture. */
  projectImage?: string;
}

/** A form as it was sent, and the donor's campaigns before that. */
interface Sent {
  form: MirelForm;
  before: readonly Id[];
}

interface Made {
  form: MirelForm;
  /** The campaign's id. */
  Data: Id;
}

/** What has become of a form. Its page keeps it: a campaign whose answer was lost is looked for, not made again. */
export interface Creation {
  /** The form whose answer hasn't come; the donor may have corrected it since. */
  sent?: Sent;
  /** The donor may come back from a campaign to the form, which leads to it again as long as the form says the same. */
  made?: readonly Made[];
}

const written = ['ProjectName', 'InNameOf', 'CampaignDescription', 'file'] as const;
export const hasChanged = (form: MirelForm, sent: MirelForm) => written.some(name => form[name] !== sent[name]);

type Reply = Partial<SuccessReply<Id>> & {
  /** What the campaign was made of, where that is not the form of this press. */
  form?: MirelForm;
  /** Nobody can tell yet whether there is such a campaign. */
  isUnsure?: boolean;
};

/** The donor's campaigns; nothing when they can't be read. */
async function ownCampaigns({ api }: Run): Promise<readonly MirelCampaignRecord[] | undefined> {
  const reply = await api.GetDonorMirel();
  return reply?.Data;
}

/** What the donor's own list tells of a campaign whose answer was lost; nothing when it isn't there. */
async function lookFor(run: Run, { form, before }: Sent): Promise<Reply | undefined> {
  const campaigns = await ownCampaigns(run);
  if (!campaigns) return { isUnsure: true };
  const made = campaigns.find(
    ({ ProjectId, Name, InNameOf }) =>
      !before.includes(ProjectId) && Name === form.ProjectName.trim() && InNameOf === form.InNameOf.trim(),
  );
  return made && { Success: true, Data: made.ProjectId, form };
}

const send = ({ api }: Run, form: MirelForm): Promise<Reply | undefined> =>
  api
    .CreateMirelCampaign(
      '',
      form.TemplateId,
      form.CountryId,
      form.AccountTypeId,
      form.InNameOf,
      form.ProjectName,
      form.CampaignDescription,
      form.file ?? {},
    )
    .catch(refusalIn);

/** Sends the form only where the donor's campaigns are known: nobody could tell the new one from them afterwards. */
async function sendOnce(run: Run, form: MirelForm, creation: Creation): Promise<Reply | undefined> {
  const before = (await ownCampaigns(run))?.map(({ ProjectId }) => ProjectId);
  if (!before) return undefined;
  creation.sent = { form, before };
  return (await send(run, form)) ?? lookFor(run, creation.sent);
}

/** Makes a campaign once, however often its answer gets lost or the donor goes on. Nothing: there is none. */
export async function createCampaign(run: Run, form: MirelForm, creation: Creation): Promise<Reply | undefined> {
  const { made = [] } = creation;
  const same = made.find(({ form: other }) => !hasChanged(form, other));
  if (same) return { Success: true, ...same };
  const earlier = creation.sent && (await lookFor(run, creation.sent));
  const reply = earlier ?? (await sendOnce(run, form, creation));
  // After an answer, another form is for another campaign.
  if (reply && !reply.isUnsure) creation.sent = undefined;
  if (reply?.Success && reply.Data) creation.made = [...made, { form: reply.form ?? form, Data: reply.Data }];
  return reply;
}
