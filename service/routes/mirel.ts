/*
 * Lets a donor start, change and follow campaigns in somebody's honour. Starting one picks an
 * existing project and hands it to the state, which returns a campaign with an item of its own;
 * the number of that item is what later requests send as the project's number. Reading and editing
 * go through one lookup among the donor's own campaigns, which throws a 404 Refusal if there is no
 * match. An incomplete form is answered with a returned refusal body.
 */
import { type Ask, Refusal, type Routes, textOf, written } from '../ask.ts';
import { countryOf } from '../data/countries.ts';
import { pictureAddress, remaining } from '../data/items.ts';
import { phases } from '../data/texts.ts';
import { refusalBody } from '../faults.ts';
import { type Both, say } from '../language.ts';
import { categoryName, itemCard } from '../records/items.ts';
import type { MirelCampaign } from '../state/mirel.ts';

/** The form names the project's template, or the project itself where it was chosen from a list. */
function create(ask: Ask) {
  const { donorId } = ask.donor(ask.text('donorId'));
  const { body, state } = ask;
  const wanted = Number(body.TemplateId);
  // The country has to match in either case; then the number may be the project's own or that of
  // its template. The first match in the order of the items wins, so one template used in several
  // projects of a country leads to the earliest of them.
  const project = state.items.find(
    ({ id, template, countryId }) =>
      countryId === Number(body.CountryId) && (id === wanted || (template && template.id === wanted)),
  );
  if (!project || !textOf(body.InNameOf) || !textOf(body.ProjectName))
    return refusalBody(say(['أكمل بيانات الحملة', 'Please complete the campaign'], ask.language('languageId')));
  // Runs after the check, so an incomplete form starts nothing. An empty File becomes undefined,
  // which tells start that no picture was given.
  const campaign = state.mirel.start({
    donorId,
    project,
    name: written(body.ProjectName),
    inNameOf: written(body.InNameOf),
    about: written(body.CampaignDescription),
    picture: textOf(body.File) || undefined,
  });
  return { Success: true, Data: campaign.item.id, Message: '' };
}

/**
 * The donor comes from the request's parameters, while the caller passes the campaign's number,
 * from the body or the query. Number turns either into a comparable value; a missing one becomes
 * NaN, matches nothing and ends in the 404.
 */
function ownCampaign(ask: Ask, id: unknown): MirelCampaign {
  const { donorId } = ask.donor(ask.text('donorId'));
  const campaign = ask.state.mirel.of(donorId).find(({ item }) => item.id === Number(id));
  if (!campaign) throw new Refusal(404, 'No such campaign');
  return campaign;
}

function edit(ask: Ask) {
  const { body } = ask;
  const campaign = ownCampaign(ask, body.projectId);
  // The description is replaced even by an empty one, but the picture changes only if a new one is
  // sent, so a form without a File keeps the old picture.
  campaign.about = written(body.campaignDescription);
  if (textOf(body.File)) campaign.picture = textOf(body.File);
  return { Success: true, Message: '' };
}

/**
 * Read with phase - 1, since phases count from 1. Phase 0 reads index -1, finds nothing and gives
 * an empty string, as does a phase past the fourth.
 */
const ORDINALS: Both[] = [
  ['الأولى', 'First'],
  ['الثانية', 'Second'],
  ['الثالثة', 'Third'],
  ['الرابعة', 'Fourth'],
];

/**
 * These are the values of ProjectStatusId in the campaign's details, chosen by whether the phase
 * is 0.
 */
const NOT_BEGUN = 1;
const UNDER_WAY = 2;

function details(ask: Ask) {
  const language = ask.language('languageId');
  // The phase steers several fields below. At phase 2 the status is UNDER_WAY, the name is
  // phases[1] and the ordinal is Second; at phase 0 the status is NOT_BEGUN and the names and
  // coordinates are empty.
  const { item, inNameOf, about, picture, phase, spot } = ownCampaign(ask, ask.text('projectId'));
  // Taken from the item's card, so the campaign is shared under the same links as in lists of
  // cards.
  const { ShareLink, ShareLinkAr, ShareLinkEn } = itemCard(item, language);
  return {
    Success: true,
    Data: {
      Project: {
        ProjectId: item.id,
        TemplateId: item.template?.id,
        DefaultAccountImage: picture,
        ProjectDefaultImageURL: pictureAddress(item),
        InNameOfType: say(['إهداء إلى', 'In honour of'], language),
        InNameOf: say(inNameOf, language),
        Description: say(about, language),
        MirelProjectsList: [{ InNameOf: say(inNameOf, language), ProjectDescription: say(about, language) }],
        ProjectName: say(item.title, language),
        AccountNameLevel1: say(['المشاريع', 'Projects'], language),
        ProjectTypeArName: say(categoryName(item), language),
        Paid: item.paid,
        Remaining: remaining(item),
        Cost: item.target,
        ProjectStatusId: phase ? UNDER_WAY : NOT_BEGUN,
        PhasesCount: phases.length,
        CurrentPhase: phase,
        CurrentPhaseName: phase ? say(phases[phase - 1] as Both, language) : '',
        CurrentPhaseOrdinalAr: ORDINALS[phase - 1]?.[0] ?? '',
        CurrentPhaseOrdinalEn: ORDINALS[phase - 1]?.[1] ?? '',
        NoOfBeneficiary: item.template?.people ?? 0,
        CountryId: item.countryId,
        CountryArName: say(countryOf(item.countryId).name, language),
        Goals: say(item.about, language),
        // The site is chosen in the first phase.
        Latitude: phase ? String(spot?.[0] ?? '') : '',
        Longitude: phase ? String(spot?.[1] ?? '') : '',
        AccountTypeId1: item.accountTypeId,
        AccountTypeId3: item.accountTypeId,
        ShareLink,
        ShareLinkAr,
        ShareLinkEn,
      },
    },
  };
}

export const mirelRoutes: Routes = {
  'POST api/Donations/CreateMirelCampaign': create,
  'POST api/Account/EditMirelCampaign': edit,
  'GET api/Account/GetMirelDetails': details,
  'GET api/Account/GetDonorMirel': ask => ({
    Success: true,
    Data: ask.state.mirel.of(ask.donor(ask.text('donorId')).donorId).map(({ item, inNameOf, picture }) => ({
      ProjectId: item.id,
      Name: say(item.title, ask.language('languageId')),
      InNameOf: say(inNameOf, ask.language('languageId')),
      ProjectDefaultImageURLValue: picture,
    })),
  }),
};
