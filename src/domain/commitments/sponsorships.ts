import { legacyStrings } from '../../localization/strings';
import type { BasketInsertRequest } from '../../services/records/basket';
import type { MyProjectRecord, ProjectProgressPhase, sponsoredItem } from '../../services/records/commitments';
import type { DataReply, Optional } from '../../services/records/replies';
import type { Stem } from '../../store/family';
import { pagedList } from '../../store/pagedList';
import { type Call, request } from '../../store/request';
import { act } from '../../store/run';
import { donorIdOf } from '../../store/selectors';
import type { AlbumEntry } from '../../store/slices/projectAlbum';
import type { AppAction } from '../../store/store';
import { showRefusal, showThanks } from '../common/toasts';
import type { DonationTable } from '../giving/donation';
import { costOf, postLine } from '../giving/giving';
import { insertLine, type Press } from '../giving/insertLine';
import { needsAccount } from '../giving/needsAccount';
import {
  buildSponsorshipLine,
  type Persons,
  type SponsorshipChoices,
  type SponsorshipPaymentKind,
  sponsorshipPrice,
} from './sponsorshipPayments';

export const fetchKafalaty = request(
  'KAFALATY_FETCH',
  ({ api }) => api.GetDonorSponsorShipWithAmount,
  kafalaty => ({ kafalaty }),
);
export const mySponsorshipPropChanged = (prop: string, value: unknown): AppAction => ({
  type: 'MY_SPONSORSHIP_PROP_CHANGED',
  prop,
  value,
});
export const addMySponsorshipList = (payload: sponsoredItem): AppAction => ({ type: 'ADD_SPONSORSHIP_LIST', payload });
export const deleteMySponsorshipList = (payload: sponsoredItem): AppAction => ({
  type: 'DELETE_SPONSORSHIP_LIST',
  payload,
});

export const fetchSponseredItemDetails = request(
  'SPONSERED_DETAILS_FETCH',
  ({ api }) =>
    ({ ItemId }: Pick<sponsoredItem, 'ItemId'>) =>
      api.GetSponsoredDetails(ItemId),
  sponsoredDetails => ({ sponsoredDetails }),
);

interface SponsorshipPress extends Press {
  /** What the donor was shown, in case the service doesn't say what it costs. */
  price: number;
}

/** Pays months, needs or gifts of sponsored persons. */
export const mySponsershipPaymentsToBasket = insertLine(
  'MY_SPONSERSHIP_TOBASKET_FETCH',
  run => (line: BasketInsertRequest, _press: SponsorshipPress) => postLine(run, line),
  {
    press: (_line, press) => press,
    mark: ({ ItemId }, { price }) => ({ itemId: ItemId, amount: price }),
    ending: (run, reply, { PaidThroughId }, { payNow, price }) => ({
      amount: costOf(reply, price),
      ids: String(reply.BasketId ?? reply.BasketIds ?? reply.ItemId ?? ''),
      payNow,
      signIn: { cartItems: [reply], PaidThroughId, isSkip: !needsAccount({ PaidThroughId }) },
      added() {
        showThanks(run, legacyStrings.itemAddedToBasketSuccessfully);
        run.navigation.pop(1);
      },
    }),
    failed(run, reply) {
      if (!reply?.IsDublicated) return showRefusal(run, reply?.Message || legacyStrings.anErrorOcuured);
      return showThanks(run, legacyStrings.sorrySelectedSponsoredAlreadyExistInYourBasket);
    },
  },
);

/** One way to pay for persons whom the donor sponsors already. */
export const sponsorshipDonation = <Kind extends SponsorshipPaymentKind>(
  kind: Kind,
  persons: Persons,
  choices: SponsorshipChoices[Kind],
): DonationTable<SponsorshipChoices[Kind]> => ({
  identity: [kind, ...persons.map(({ SponsorshipId }) => SponsorshipId)].join(),
  choices,
  price: choice => sponsorshipPrice(kind, persons, choice),
  give:
    (choice, press) =>
    (dispatch, getState, { api }) => {
      const { isIOS, currentVersion } = api;
      const line = buildSponsorshipLine(kind, persons, choice, {
        isIOS,
        currentVersion,
        donorId: donorIdOf(getState()),
      });
      return dispatch(
        mySponsershipPaymentsToBasket(line, { ...press, price: sponsorshipPrice(kind, persons, choice) }),
      );
    },
});

/** The donor's recurring gifts: those that run, and the others. */
export const fetchMyDeductions = request(
  'MYDEDUCTIONS_FETCH',
  ({ api }) => api.GetDonorSponsorShipsMonthlyPayment,
  deductions => ({
    myActiveDeductions: deductions.filter(({ IsActive }) => IsActive),
    myInActiveDeductions: deductions.filter(({ IsActive }) => !IsActive),
  }),
);

export const fetchDailySadakaDetails = request(
  'DAILY_SADAKA_FETCH',
  ({ api }) => api.FetchDailySadakaDetails,
  ({ Data }) => ({ data: Data }),
  { accepts: reply => reply.IsSuccess },
);

export const checkDailySdaka = request(
  'CHECK_DAILY_SADAKA_FETCH',
  ({ api }) => api.CheckDailySdaka,
  ({ Data }) => ({ data: Data }),
  { accepts: reply => reply.IsSuccess },
);

type ProjectsQuery = [
  pageNumber: number,
  projectStatus?: Optional,
  orderBy?: 'desc' | 'asc',
  search?: string,
  restarts?: boolean,
];

/** One of the donor's two lists of projects, from page 1 on. */
const projectPages = (
  types: Stem,
  call: Call<ProjectsQuery, DataReply<MyProjectRecord[]>>,
  rows: 'myProjects' | 'myContributionProjects',
  restart: 'clearPreviousProjectsData' | 'clearPreviousContributionsData',
) =>
  pagedList(types, call, ({ Data }) => ({ [rows]: Data }), {
    pageAt: 0,
    firstPage: 1,
    restartAt: 4,
    started: ([pageNumber, _status, _order, _search, restarts = false]) => ({ pageNumber, [restart]: restarts }),
  });

export const fetchMyProjects = projectPages(
  'MYPROJECTS_FETCH',
  ({ api }) =>
    (page, status, order, search) =>
      api.GetDonorPrivateProjects(page, status, order, search),
  'myProjects',
  'clearPreviousProjectsData',
);
export const fetchDonorContributionProjects = projectPages(
  'DONOR_CONTRIBUTION_PROJECTS_FETCH',
  ({ api }) =>
    (page, status, order, search) =>
      api.GetDonorContributionProjects(page, status, order, search),
  'myContributionProjects',
  'clearPreviousContributionsData',
);

const isVideo = (address: string) => address.slice(address.lastIndexOf('.')) === '.mp4';

const entriesOf = ({ Details }: ProjectProgressPhase): AlbumEntry[] =>
  (Details ?? []).flatMap(({ $ref, AttachmentPath, AttachmentFile: uri }) => {
    if ($ref || !AttachmentPath || !uri) return [];
    return isVideo(uri) ? { uri, type: 'stereo' } : { uri };
  });

const albumIsEmpty = { empty: true };

/** The pictures and videos of a project's progress. */
export const fetchProjectAlbum = request(
  'PROJECT_ALBUMS_FETCH',
  ({ api }) => api.GetProjectsProgress2,
  phases => {
    const entries = phases.flatMap(entriesOf);
    const none = entries.map(() => 0);
    return { entries, loadQueue: none, videoPlay: none };
  },
  { accepts: phases => phases.length > 0, failure: () => albumIsEmpty },
);

export const loadHandle = act(({ dispatch, getState }, index: number) => {
  if (getState().projectAlbum.loadQueue[index] !== 1) dispatch({ type: 'LOAD_HANDEL_PROJECT_ALBUM', load: index });
});
/** 2 plays the video, 1 and 3 stop it, anything else stops them all. */
export const videoHandel = (video: { index: number; video_action: number }): AppAction => ({
  type: 'HANDEL_VIDEO_PROJECT_ALBUM',
  ...video,
});
export const stopAllVideos = (): AppAction => ({ type: 'PROJECT_VIDEOS_STOPS' });
export const projectAlbumClean = (): AppAction => ({ type: 'PROJECT_ALBUMS_CLEAN_UP' });
