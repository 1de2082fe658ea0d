import { appStrings } from '../../localization/strings';
import type { KeshRequest } from '../../services/records/payment';
import { request, submission } from '../../store/request';
import { actHere } from '../../store/visit';
import type { PhoneCheck } from '../account/registration';
import { refused } from '../common/refused';
import { showRefusal } from '../common/toasts';
import { otpVerificationFailed } from '../session/session';

/** Asks for a collector of donations in kind. */
export const AddNewKeshRequest = submission(
  'ADD_NEW_KESH_REQUEST',
  ({ api, getState }) =>
    (form: Omit<KeshRequest, 'DonorId'>) =>
      api.AddNewKeshRequest({ DonorId: getState().auth.donorId ?? undefined, ...form }),
  ({ Data }) => ({ data: Data }),
  {
    accepts: reply => reply.IsSuccess,
    after({ navigation, marketing, getState }, { Data }) {
      navigation.navigate('CollectorRequestSuccess', { orderId: Data });
      marketing.logEvent('donation_initiated', {
        user_id: String(getState().auth.donorId ?? ''),
        name: 'Kehs Request',
        category_name: 'Kehs',
        recurrent: false,
        taxonomy: ['Kehs'],
      });
    },
    failed: (run, reply) => showRefusal(run, reply?.Message || appStrings.CartStrings.errorOccured),
  },
);

export const fetchCollectorMessages = request(
  'Collectors_Fetch_Messages',
  ({ api }) => api.GetCollectorMessages,
  ({ Data }) => ({ messages: Data }),
);

/** Sends a collector of cash or cheques to a place on the map. */
export const orderCollector = submission(
  'DONOR_REQUEST_AGENT',
  ({ api }) => api.DonorRequestAgent,
  ({ Data }) => ({ messages: Data }),
  {
    accepts: reply => !refused(reply),
    after: ({ navigation }) => navigation.navigate('OrderHomeCollectorSuccess'),
    failed: (run, reply) => reply && showRefusal(run, reply.Message),
  },
);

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
}

/** Asks for a collector once the code proves that the donor can be called. */
export const requestCollection = actHere(
  async (run, form: CollectionForm, { mobile, code, callingCode }: PhoneCheck): Promise<void> => {
    const reply = await run.api.MobileLoginVerification(mobile, code, callingCode);
    if (!reply?.Succeed) {
      const { data } = (reply ?? {}) as { data?: { ErrorMessage?: string } };
      run.dispatch(otpVerificationFailed());
      return showRefusal(run, data?.ErrorMessage || 'Something went wrong.');
    }
    await run.dispatch(
      AddNewKeshRequest({
        RequestorName: form.requestorName,
        AreaName: '',
        KESHDonationTypeIds: form.donationsData,
        UnitNumber: form.unitNo,
        BuildingNumber: form.buildingNo,
        Street: form.street,
        BlueBoardZone: form.zone,
        Phone: form.phoneNumber,
      }),
    );
  },
);
