import { appStrings } from '../../localization/strings';
import type { KeshRequest } from '../../services/records/payment';
import { submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import { actHere } from '../../store/visit';
import { type PhoneCheck, prove } from '../account/phoneCode';
import { showFailure, showRefusal, showUnsure } from '../common/toasts';
import { forgetWaiting } from '../giving/press/waiting';
import { otpVerificationFailed } from '../session/session';

function thank({ navigation, marketing, getState }: Run, orderId?: number) {
  navigation.navigate('CollectorRequestSuccess', { orderId });
  marketing.logEvent('donation_initiated', {
    user_id: String(getState().auth.donorId ?? ''),
    name: 'Kehs Request',
    category_name: 'Kehs',
    recurrent: false,
    taxonomy: ['Kehs'],
  });
}

/** When the answer was lost, the service still knows whether the request has reached it; but not of a guest. */
async function findLostRequest(run: Run): Promise<void> {
  const pending = isSignedIn(run.getState()) ? await run.dispatch(loadPendingCollection()) : undefined;
  if (pending) return thank(run, pending);
  const { CartStrings, places } = appStrings;
  showRefusal(run, pending === 0 ? CartStrings.errorOccured : places.unsureRequest);
}

/** Asks for a collector of donations in kind. */
export const AddNewKeshRequest = submission(
  'ADD_NEW_KESH_REQUEST',
  ({ api, getState }) =>
    (form: Omit<KeshRequest, 'DonorId'>) =>
      api.AddNewKeshRequest({ DonorId: getState().auth.donorId ?? undefined, ...form }),
  ({ Data }) => ({ data: Data }),
  {
    accepts: reply => reply.IsSuccess,
    after: (run, { Data }) => thank(run, Data),
    failed: (run, reply) =>
      reply ? showRefusal(run, reply.Message || appStrings.CartStrings.errorOccured) : findLostRequest(run),
  },
);

/** Sends a collector of cash or cheques to a place on the map, which shows when nobody knows whether one comes. */
export const orderCollector = submission(
  'DONOR_REQUEST_AGENT',
  ({ api }) => api.DonorRequestAgent,
  ({ Data }) => ({ messages: Data }),
  {
    after(run) {
      run.navigation.navigate('OrderHomeCollectorSuccess');
      return forgetWaiting(run);
    },
    failure: reply => ({ isLost: !reply }),
    failed(run, reply) {
      const isOnMap = run.navigation.visit();
      if (!reply) void forgetWaiting(run);
      if (reply) showRefusal(run, reply.Message || appStrings.CartStrings.errorOccured);
      else if (!isOnMap()) showUnsure(run, appStrings.places.unsureOrder);
    },
  },
);

/** The order that a donor still waits for, 0 when there is none; nothing when the service doesn't say. */
export const loadPendingCollection = act(async ({ api }): Promise<number | undefined> => {
  const order = Number((await api.GetDonorPendingKeshRequest())?.data ?? Number.NaN);
  return order >= 0 ? order : undefined;
});

/** What can be collected; nothing when the service names no kind: without one no request can be sent. */
export const loadGoods = act(async ({ api }) => {
  const kinds = await api.GetKeshDonationTypes();
  return kinds?.length ? kinds : undefined;
});

/** Donations in kind that wait to be collected, under the names that the form hands on. */
export interface CollectionForm {
  requestorName: string;
  /** Ids, joined by commas. */
  donationsData: string;
  zone: string;
  street: string;
  buildingNo: string;
  unitNo: string;
  phoneNumber: string;
  areaName?: string;
}

export const orderCollection = (form: CollectionForm) =>
  AddNewKeshRequest({
    RequestorName: form.requestorName,
    AreaName: form.areaName ?? '',
    KESHDonationTypeIds: form.donationsData,
    UnitNumber: form.unitNo,
    BuildingNumber: form.buildingNo,
    Street: form.street,
    BlueBoardZone: form.zone,
    Phone: form.phoneNumber,
  });

/** Asks for a collector once the code proves that the donor can be called. */
export const requestCollection = actHere(async (run, form: CollectionForm, phone: PhoneCheck): Promise<void> => {
  const reply = await prove(run, phone, run.api.MobileLoginVerification);
  if (!reply?.Succeed) {
    // Without an answer, nobody has found the code wrong.
    if (reply) run.dispatch(otpVerificationFailed());
    // The words may stand one level further in.
    return showFailure(run, Object(reply).data ?? reply);
  }
  await run.dispatch(orderCollection(form));
});
