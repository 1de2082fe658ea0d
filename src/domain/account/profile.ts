import { appStrings } from '../../localization/strings';
import type { FilePart } from '../../platform/http';
import { isRTL } from '../../platform/layoutDirection';
import type { DonorProfile, TextPart } from '../../services/records/profile';
import type { IsSuccessReply } from '../../services/records/replies';
import { refusalIn } from '../../services/refused';
import { settings } from '../../settings';
import type { Stem } from '../../store/family';
import { pagedList } from '../../store/pagedList';
import { request, submission } from '../../store/request';
import type { Run } from '../../store/run';
import { hasSessionEnded, isSignedIn } from '../../store/selectors';
import { actHere } from '../../store/visit';
import { showFailure, showRefusal, showUnsure, tell } from '../common/toasts';
import { endSession } from '../session/ended';
import { keepName } from '../session/session';

const nothing = () => undefined;

/**
 * Corrects the name, for the session may be a copy from another day, and keeps the address of the donor's photo for the
 * next start, where the device lets it.
 */
async function keepDonor(run: Run, { DonorPhotoPath: photo, FullName: name }: DonorProfile): Promise<void> {
  const { storage, ciphers, getState } = run;
  if (name && isSignedIn(getState()) && name !== getState().auth.fullname) await keepName(run, name);
  if (photo) await storage.set('UserImage', ciphers.encryptWithCTR(photo)).catch(nothing);
}

export const fetchProfile = request(
  'PROFILE_FETCH',
  ({ api, storage }) =>
    async () => {
      const profile = await api.GetDonorProfileDataFull();
      return profile && { profile, loginType: await storage.get('loginType').catch(nothing) };
    },
  fields => fields,
  { after: (run, { profile }) => keepDonor(run, profile) },
);

/** The profile of a donor who has just signed in; the profile tab shows no spinner for it. */
export const getDonorProfile = request(
  { success: 'PROFILE_FETCH_SUCESS', failed: 'PROFILE_FETCH_FAILED' },
  ({ api }) =>
    () =>
      api.GetDonorProfileDataFull(),
  profile => ({ profile }),
  { after: (run, profile) => keepDonor(run, profile) },
);

/**
 * Tells why nothing has come to a press that only asks. The service refuses such a question in silence: whoever is known
 * no more is led to the sign-in each time.
 */
export function showMissing(run: Run): void {
  showFailure(run, undefined);
  if (hasSessionEnded(run.getState())) void run.dispatch(endSession());
}

/** Dates as "MM/DD/YYYY". */
export const fetchDonationHistory = request(
  'DONORPAYMENTS_FETCH',
  ({ api }) => api.GetDonationHistory,
  donorPayments => ({ donorPayments }),
  { accepts: ({ Data }) => Array.isArray(Data) },
);

/** Opens the report on all that the donor gave in a year. */
export const openAnnualReport = actHere(async (run): Promise<void> => {
  const report = await run.api.GetAnnualReportURL();
  const { AnualReports: title } = appStrings.ProfileStrings;
  if (report?.Success && report.Data) run.navigation.navigate('WebView', { url: report.Data, title });
  else if (report) showRefusal(run, appStrings.donorPages.noAnnualReport);
  else showMissing(run);
});

/** Opens the charity's own page of the card that the donor pays with. */
export const openSavedCard = actHere(async (run): Promise<void> => {
  const { api, navigation, marketing } = run;
  const donor = await api.EncryptDonor();
  if (!donor) return showMissing(run);
  const page = `${settings.siteUrl}${isRTL ? 'ar' : 'en'}/qa/donorprofile/editcarddetailsmob`;
  const url = `${page}?DonorId=${donor}&LanguageId=${api.language}`;
  navigation.navigate('WebView', { url, title: appStrings.ProfileStrings.CREDIT_CARD });
  marketing.logEvent('visit_page', { page_name: 'Edit Credit Card' });
});

export const tavrinDetails = request(
  'PROFILE_TAVRIN_FETCH',
  ({ api }) => api.tavrinDetails,
  ({ Data }) => ({ profileTavrin: Data }),
);

const reportPages = (isProject: boolean, field: string, types: Stem) =>
  pagedList(
    types,
    ({ api }) =>
      (pageNumber: number) =>
        api.getReports(isProject, pageNumber),
    page => ({ [field]: page }),
    { pageAt: 0, firstPage: 1, started: ([pageNumber]) => ({ pageNumber }), accepts: Array.isArray },
  );

const fetchKafalaReports = reportPages(false, 'reportsKafala', 'REPORTS_KAFALA_FETCH');
const fetchProjectReports = reportPages(true, 'reportsProject', 'REPORTS_PROJECTS_FETCH');

/** Pages are numbered from 1. */
export const getReports = (isProject: boolean, pageNumber: number) =>
  (isProject ? fetchProjectReports : fetchKafalaReports)(pageNumber);

export const submitEditEmail = submission(
  'PROFILE_EDIT_EMAIL',
  ({ api }) =>
    (newEmail: string): Promise<Partial<IsSuccessReply> | undefined> =>
      api.editUserEmailAPI(newEmail).catch(refusalIn),
  undefined,
  {
    accepts: reply => reply.IsSuccess,
    after: ({ navigation }, _reply, [newEmail]) => navigation.navigate('EmailSentSuccess', { newEmail }),
    failed(run, reply) {
      if (!reply) return showUnsure(run, appStrings.donorPages.changeUnsure);
      return reply.Message ? tell(run, reply.Message) : showFailure(run, reply);
    },
  },
);

export const changePasswordAction = submission(
  'CHANGE_PASSWORD',
  ({ api, storage }) =>
    async (oldPassword: string, newPassword: string) => {
      const loginType = await storage.get('loginType').catch(nothing);
      // The words of a refusal are no text for the donor, but they say that the answer isn't lost.
      const failure = (error: unknown): Partial<IsSuccessReply> | undefined => refusalIn(error) && { IsSuccess: false };
      return api.ProfileChangePassword(oldPassword, newPassword, loginType).catch(failure);
    },
  undefined,
  {
    after: ({ navigation }) => navigation.navigate('PasswordChangeSuccess'),
    failed(run, reply) {
      const { changePasswordFailed, announcementError } = appStrings.ProfileStrings;
      if (reply) showRefusal(run, reply.Message || changePasswordFailed, announcementError);
      else showUnsure(run, appStrings.donorPages.passwordUnsure);
    },
  },
);

interface PersonalData {
  fullName: TextPart;
  address?: TextPart;
  photo?: FilePart;
  userName: TextPart;
  emailOptIn?: boolean;
  smsOptIn?: boolean;
}

export const changePersonalData = submission(
  'CHANGE_PERSONALDATA',
  ({ api }) =>
    ({ fullName, address, photo, userName, emailOptIn, smsOptIn }: PersonalData) =>
      api.ProfileChangeData(fullName, address, photo, userName, emailOptIn, smsOptIn),
  (_reply, [{ emailOptIn, smsOptIn }]) => ({ emailOptIn, smsOptIn }),
  {
    after({ dispatch, showToast }) {
      const { success, successProfile } = appStrings.ProfileStrings;
      showToast({ title: success, message: successProfile, type: 'success' });
      void dispatch(fetchProfile());
    },
    failed: (run, reply) => (reply ? showFailure(run, reply) : showUnsure(run, appStrings.donorPages.changeUnsure)),
  },
);

export const fetchOtherApps = request(
  'OTHERAPPS_FETCH',
  ({ api }) => api.GatOtherApps,
  ({ Data }) => ({ otherApps: Data }),
);
