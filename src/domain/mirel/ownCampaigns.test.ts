import { beforeEach, describe, expect, test } from 'vitest';
import { appStrings } from '../../localization/strings';
import type { MirelCampaignDetails, MirelCampaignRecord } from '../../services/records/mirel';
import { connectedApp } from '../../store/serviceStore';
import { createTestStore } from '../../store/testStore';
import { submitLogin } from '../account/signIn';
import type { Creation } from './creation';
import { contribution, firstDonation, type NewCampaign } from './donations';
import {
  CreateMirelCampaignAction,
  creation,
  fetchDonorMirel,
  fetchEditMirelCampaign,
  fetchMirelDetails,
} from './ownCampaigns';

const form = {
  TemplateId: 4500,
  CountryId: 113,
  AccountTypeId: 311,
  InNameOf: ' My mother ',
  ProjectName: 'A well',
  CampaignDescription: '',
};
const older = { ProjectId: 1, Name: 'A well', InNameOf: 'My mother' };

const lost = () => Promise.reject(new Error('The service does not answer'));
const gateway = () => Promise.reject({ status: 504 });
const refusal = () => Promise.reject({ status: 400, data: { Message: 'Not this project' } });

/** A charity that has one campaign of the same name already. */
function openStore() {
  const campaigns: MirelCampaignRecord[] = [older];
  const mood = { answer: undefined as (() => Promise<unknown>) | undefined, carriesOut: true, isListed: true };
  const store = createTestStore({
    stack: ['MainPage', 'CreateMirel'],
    api: {
      GetDonorMirel: async () => (mood.isListed ? { Data: [...campaigns] } : undefined),
      CreateMirelCampaign: async (...[, , , , InNameOf, Name]: string[]) => {
        const made = { ProjectId: campaigns.length + 1, Name, InNameOf: InNameOf.trim() };
        if (mood.carriesOut) campaigns.unshift(made);
        return mood.answer ? mood.answer() : { Success: true, Data: made.ProjectId };
      },
    },
  });
  const creation: Creation = {};
  return {
    ...store,
    campaigns,
    mood,
    press: (changes = {}) => store.dispatch(CreateMirelCampaignAction({ ...form, ...changes }, creation)),
    /** The campaign whose first donation is asked for. */
    opened: () => store.routes().at(2)?.params as { Data?: number; ProjectName?: string } | undefined,
  };
}

test.each([
  ['is lost', lost],
  ['comes from a gateway', gateway],
])('a campaign is made once, and goes on, when the answer %s', async (_, answer) => {
  const store = openStore();
  store.mood.answer = answer;
  await store.press();
  expect([store.opened()?.Data, store.toasts.length, store.campaigns.length]).toEqual([2, 0, 2]);
});

test('what nobody can tell is called no failure, and the next press looks before it sends', async () => {
  const store = openStore();
  store.mood.answer = () => {
    store.mood.isListed = false;
    return lost();
  };
  await store.press();
  await store.press();
  const { campaignUnsure } = appStrings.CreateMirelStrings;
  expect(store.toasts.map(({ title }) => title)).toEqual([campaignUnsure, campaignUnsure]);
  expect([store.opened(), store.campaigns.length]).toEqual([undefined, 2]);

  store.mood.isListed = true;
  await store.press();
  expect([store.opened()?.Data, store.campaigns.length]).toEqual([2, 2]);
});

test('a form that is corrected while nobody knows leads to the campaign of the first one, and says so', async () => {
  const store = openStore();
  store.mood.answer = () => {
    store.mood.isListed = false;
    return lost();
  };
  await store.press({ ProjectName: 'A wel' });
  Object.assign(store.mood, { answer: undefined, isListed: true });
  await store.press({ ProjectName: 'A well' });
  expect([store.campaigns.length, store.opened()]).toMatchObject([2, { Data: 2, ProjectName: 'A wel' }]);
  const { campaignUnsure, campaignAsSent } = appStrings.CreateMirelStrings;
  expect(store.toasts.map(({ title }) => title)).toEqual([campaignUnsure, campaignAsSent]);
});

test('a campaign that was not made is made by the next press', async () => {
  const store = openStore();
  Object.assign(store.mood, { answer: lost, carriesOut: false });
  await store.press();
  expect([store.opened(), store.toasts.at(-1)?.type]).toEqual([undefined, 'error']);

  Object.assign(store.mood, { answer: undefined, carriesOut: true });
  await store.press();
  expect([store.opened()?.Data, store.campaigns.length]).toEqual([2, 2]);
});

test.each([
  ['came', undefined],
  ['was lost', lost],
])('back at the form of a campaign whose answer %s, only a changed one makes another', async (_, answer) => {
  const store = openStore();
  store.mood.answer = answer;
  const opened: unknown[] = [];
  for (const ProjectName of ['A well', 'A well', 'A deep well', 'A well']) {
    await store.press({ ProjectName });
    opened.push([store.opened()?.Data, store.opened()?.ProjectName]);
    store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  }
  expect(opened).toEqual([
    [2, 'A well'],
    [2, 'A well'],
    [3, 'A deep well'],
    [2, 'A well'],
  ]);
  expect([store.campaigns.length, store.toasts]).toEqual([3, []]);
});

test('nothing is sent that could not be told from what is there', async () => {
  const store = openStore();
  store.mood.isListed = false;
  await store.press();
  expect([store.toasts.at(-1)?.type, store.campaigns.length]).toEqual(['error', 1]);
});

test('a refusal is told in the words of the service', async () => {
  const store = openStore();
  Object.assign(store.mood, { answer: refusal, carriesOut: false });
  await store.press();
  expect(store.toasts).toEqual([expect.objectContaining({ type: 'error', message: 'Not this project' })]);
});

test.each([
  ['a refusal', refusal, 'Not this project'],
  ['no answer', lost, appStrings.CreateMirelStrings.editUnsureText],
])('an edit with %s keeps its page and says so', async (_, EditMirelCampaign, message) => {
  const store = createTestStore({ stack: ['MainPage', 'FeMirelEditCampaign'], api: { EditMirelCampaign } });
  await store.dispatch(fetchEditMirelCampaign({}, 2, 'My mother', 'Help us'));
  expect(store.routes()).toHaveLength(2);
  expect(store.toasts.map(toast => toast.message)).toEqual([message]);
});

describe('donations to a campaign', () => {
  const { service, startApp } = connectedApp();
  beforeEach(() => service.control.reset());
  const basket = () => (service.control.state().baskets as { amount: number }[]).map(({ amount }) => amount);
  const lose = (path: string) => service.control.fail({ path, status: 504, carryOut: true });

  test('a new campaign begins with ten riyals or more; what is given is charged once, whatever gets lost', async () => {
    const app = await startApp({ stack: ['MainPage', 'CreateMirel'] });
    await app.dispatch(submitLogin('amal', 'Amal-2024!'));
    await app.dispatch(CreateMirelCampaignAction(form));
    const made = app.routes().at(-1);
    expect(made?.name).toBe('AddToBasketMirel');

    const first = firstDonation(made?.params as NewCampaign);
    await app.dispatch(first.give({ amount: 5 }, {}));
    expect(app.toasts.at(-1)?.message).toBe('A campaign begins with 10 riyals or more');
    expect(basket()).toEqual([]);

    lose('api/Donations/AddMirelCreateCampaignToBasket');
    await app.dispatch(first.give({ amount: 50 }, { payNow: true }));
    expect(app.routes().at(-1)).toMatchObject({ name: 'ChoosePayementMethod', params: { amount: 50 } });

    const [older] = (await app.dispatch(fetchDonorMirel()))?.Data.slice(1) ?? [];
    const campaign = (await app.dispatch(fetchMirelDetails(older?.ProjectId ?? 0)))?.Data?.Project;
    lose('api/Donations/AddMirelContributedToBasket');
    await app.dispatch(contribution(campaign as MirelCampaignDetails).give({ amount: 75 }, { payNow: true }));
    expect(app.routes().at(-1)).toMatchObject({ name: 'ChoosePayementMethod', params: { amount: 75 } });
    expect(basket()).toEqual([50, 75]);
  });

  test.each([
    ['its form, and the page that led there', ['DonationDetails', 'CreateMirel'], []],
    ['nothing else for who came by a toast', ['DonationDetails', 'AddToBasket'], ['DonationDetails', 'AddToBasket']],
  ])('a first donation that waits in the basket closes %s', async (_what, below, left) => {
    const app = await startApp({ stack: ['MainPage', ...below] });
    await app.dispatch(submitLogin('amal', 'Amal-2024!'));
    await app.dispatch(CreateMirelCampaignAction(form));
    await app.dispatch(firstDonation(app.routes().at(-1)?.params as NewCampaign).give({ amount: 50 }, {}));
    expect(app.routes().map(({ name }) => name)).toEqual(['MainPage', ...left]);
  });

  test('a campaign whose first donation was put off begins from its own page', async () => {
    const app = await startApp({ stack: ['MainPage', 'MyFeMirelProjectDetails', 'AddToBasketMirel'] });
    await app.dispatch(submitLogin('amal', 'Amal-2024!'));
    await app.dispatch(creation()(form));
    const [made] = (await app.dispatch(fetchDonorMirel()))?.Data ?? [];
    const campaign = (await app.dispatch(fetchMirelDetails(made?.ProjectId ?? 0)))?.Data?.Project;
    await app.dispatch(contribution(campaign as MirelCampaignDetails).give({ amount: 20 }, {}));
    expect([basket(), app.routes().map(({ name }) => name)]).toEqual([[20], ['MainPage', 'MyFeMirelProjectDetails']]);
  });
});
