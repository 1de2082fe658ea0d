/*
 * Holds the state behind the account screens: the password, personal data and phone forms, the
 * account dialogs and the list of other apps. Changes are keyed by action name and are either a
 * fixed set of fields or a function of the state, the action and the start state. The password
 * form returns to its start on success and failure alike, while the phone form keeps what was
 * typed until its clean-up action.
 */
import type { OtherApp } from '../../services/records/startUp';
import { slice } from '../slice';

export const changePassword = slice(
  { oldPassword: '', newPassword: '', confirmPassword: '', loading: false },
  ({ setsProp }) => ({
    // Building on the start state empties the three password fields as soon as the request begins,
    // so the sender has to read them before it dispatches this.
    CHANGE_PASSWORD_START: (_state, _action, start) => ({ ...start, loading: true }),
    CHANGE_PASSWORD_SUCCESS: (_state, _action, start) => ({ ...start }),
    CHANGE_PASSWORD_FAILED: (_state, _action, start) => ({ ...start }),
    CHANGE_INPUTS_CHANGEPASSWORD: setsProp,
  }),
);

export const personalData = slice(
  { fullName: '', address: '', profileImage: '', fileName: '', fileType: 'image/jpeg', image: {}, loading: false },
  ({ busyDuring, setsProp }) => ({
    ...busyDuring('CHANGE_PERSONALDATA', 'loading'),
    CHANGE_INPUTS_PERSONALDATA: setsProp,
  }),
);

export const changePhone = slice(
  {
    cca: 'QA',
    callingCode: '974',
    phone_number: '',
    loading: false,
    sendedCode: false,
    activationCode: '',
    phoneNumberWithoutCode: '',
    email: '',
  },
  ({ setsProp }) => {
    // Shared by a failed code request and both outcomes of the phone change. The typed number and
    // activationCode stay, but sendedCode is false again even after a failed change.
    const ended = { sendedCode: false, loading: false };
    return {
      CHANGE_INPUTS_PHONE: setsProp,
      EDIT_PHONE_CLEAN_UP: (_state, _action, start) => ({ ...start }),
      SEND_VERIFICATION_CODE_START: { loading: true },
      SEND_VERIFICATION_CODE_SUCCESS: { sendedCode: true, loading: false },
      SEND_VERIFICATION_CODE_FAILED: ended,
      CHANGE_PHONE_START: { loading: true },
      CHANGE_PHONE_SUCCESS: ended,
      CHANGE_PHONE_FAILED: ended,
    };
  },
);

export const myAccounts = slice({ modal: false, mappedModal: false, manageModal: false }, ({ setsProp }) => ({
  MY_ACCOUNTS_MODEL_STATE: setsProp,
}));

export const otherApps = slice(
  { otherAppsList: [] as OtherApp[], pageLoading: true, pageLoadingError: false, refreshing: false },
  ({ loads }) => loads('OTHERAPPS_FETCH', { otherAppsList: 'otherApps' }),
);
