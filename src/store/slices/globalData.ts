/*
 * Holds app-wide data: general settings, texts, the home image, countries, suggested links and
 * urgent projects. UPDATE_GLOBAL_DATA takes either values kept on the device, which only fill
 * gaps, or the service's payload, which replaces what is there. The link and project lists have
 * actions of their own and are untouched by it.
 */
import type {
  GeneralData,
  HomeCountry,
  MobileHomeImage,
  SuggestedLink,
  UrgentHelpProject,
} from '../../services/records/startUp';
import { slice } from '../slice';

interface GlobalData {
  generalData: GeneralData | undefined;
  kafalaData: object | undefined;
  popupData?: object;
  MobileHomeImage?: MobileHomeImage;
  countries?: HomeCountry[];
  suggestedLinks: SuggestedLink[];
  urgentProjects: UrgentHelpProject[];
  loading?: boolean;
  /** The service has told all this since the start, or only a part; nothing until then. */
  isKnown?: boolean;
}

const initial: GlobalData = {
  generalData: {},
  kafalaData: {
    CurrentVersion: '8',
    DismissButton: 'Dismiss',
    EvaluateButton: 'Evaluate',
    EvaluateText: 'Kindly, Evaluate HV App',
    SponsorshipGiftTitle_Ar: 'هبة المكفولين',
    SponsorshipGiftTitle_En: 'Sponsoreds Gift',
  },
  suggestedLinks: [],
  urgentProjects: [],
};

type AppSettings = Partial<Pick<GlobalData, 'popupData' | 'MobileHomeImage' | 'countries'>> & {
  GeneralData?: GeneralData;
  KafalaData?: object;
  PopupData?: object;
};

interface Told {
  payload?: AppSettings;
  isWhole?: boolean;
  /** What donations go by until the service has told: the device knows it from the last time. */
  kept?: GeneralData;
}

export const globalData = slice(initial, ({ takes }) => ({
  UPDATE_GLOBAL_DATA(state, { payload, isWhole = true, kept }: Told) {
    // Present values win over kept ones: kept { a: 1, b: 2 } over { b: 3 } gives { a: 1, b: 3 }.
    // So a late read from the device doesn't undo what the service has told, and isKnown stays as
    // it was.
    if (kept) return { generalData: { ...kept, ...state.generalData } };
    if (!payload) return state;
    // Only generalData falls back to its former value when the payload has none. Once isKnown is
    // true, a partial answer doesn't take it back. As isWhole defaults to true, the sender of a
    // part has to pass false.
    return {
      generalData: payload.GeneralData ?? state.generalData,
      kafalaData: payload.KafalaData,
      popupData: payload.PopupData,
      MobileHomeImage: payload.MobileHomeImage,
      countries: payload.countries,
      isKnown: state.isKnown || isWhole,
    };
  },
  SUGGESTED_LINKS_FETCH_SUCCESS: takes('suggestedLinks', 'payload'),
  URGENT_PROJECTS_FETCH_STARTED: { loading: true },
  URGENT_PROJECTS_FETCH_SUCCESS: (_state, { payload }: { payload: UrgentHelpProject[] }) => ({
    urgentProjects: payload,
    loading: false,
  }),
  // Returns the same state when nothing was loading. The projects from an earlier answer stay in
  // either case.
  URGENT_PROJECTS_FETCH_FAILED: state => (state.loading ? { loading: false } : state),
}));
