import { money } from '../localization/money';
import { appStrings } from '../localization/strings';
import { HOME } from './openPage';
import type { Navigation, ParamsOf, RouteName, ToastOptions } from './ports';
import { act, type Run } from './run';
import type { AppAction, AppDispatch, Thunk } from './store';

/** A run that belongs to the page on which the donor asked. */
export interface Visit extends Run {
  /** The donor is still there. */
  isHere(): boolean;
}

/** The checkout's route. */
export const CHECKOUT = 'ChoosePayementMethod';

/** What has come of a wish, or is still missing, where the page that opens would tell. */
const outcomes: { [Name in RouteName]?: () => string } = {
  PasswordChangeSuccess: () => appStrings.ProfileStrings.passwordChangeSuccess,
  PhoneNumberChangedSuccess: () => appStrings.ProfileStrings.yourPhoneNumberChangedSuccessfully,
  EmailSentSuccess: () => appStrings.ChangeEmailStrings.verificationEmailSent,
  OtpAuth: () => appStrings.kit.codeSent,
  ChooseAccount: () => appStrings.authStrings.chooseAccount,
  CompleteDataAfterSignupMobile: () => appStrings.authStrings.addYourPhoneNumber,
  AddToBasketMirel: () => appStrings.CreateMirelStrings.campaignCreated,
  CalendarIntegrateSuccess: () => appStrings.Recommendation.DonationPlanIntegrated,
  OrderHomeCollectorSuccess: () => appStrings.CartStrings.yourRequestHasBeen,
  CollectorRequestSuccess: () => appStrings.CartStrings.yourRequestReceived,
  DonationsFailed: () => appStrings.CartStrings.failedDonation,
};

/** What a toast says in place of opening a page. The donor may have chosen another sum since: this one is named. */
function offerOf(route: RouteName, [params]: readonly unknown[]): [title: string, message: string] {
  const { done, goOn, added, goPay } = appStrings.kit;
  const { amount, title, navigateToScreenAfterAuthSuccess: next } = Object(params);
  // Guests may sign in on their way to the checkout.
  if (route === CHECKOUT || next === CHECKOUT) return [added, `${money(Number(amount))}. ${goPay}`];
  return [outcomes[route]?.() ?? title ?? done, goOn];
}

/**
 * The same run, for an action that waits for an answer: it moves the page that the donor is on now, and no other. Once
 * the donor has gone on, nothing is closed, covered or replaced, and a page that would have opened is offered in a
 * toast. Where it leads on, the error or doubt of an earlier try is not heard any more. What this action dispatches
 * belongs to the same visit.
 */
export function onThisVisit(run: Run): Visit {
  const { getState, navigation } = run;
  let isHere = navigation.visit();
  const forgetProblem = run.problemInSight();
  /** Wherever its own moves lead, the action goes on from there. */
  const stay = () => {
    isHere = navigation.visit();
  };

  /** A donor who taps a toast asks anew, on the page where it shows. What the action still waits for stays with its own. */
  function showToast({ onPress, ...toast }: ToastOptions) {
    const press = () => {
      const wasHere = isHere;
      stay();
      onPress?.();
      isHere = wasHere;
    };
    run.showToast(onPress ? { ...toast, onPress: press } : toast);
  }
  function offer<Name extends RouteName>(route: Name, ...params: ParamsOf<Name>) {
    const [title, message] = offerOf(route, params);
    if (route !== HOME)
      showToast({ type: 'info', title, message, onPress: () => navigation.navigate(route, ...params) });
  }
  const ifHere =
    <Values extends unknown[], Result>(
      move: (...values: Values) => Result,
      otherwise: (...values: Values) => Result | undefined = () => undefined,
    ) =>
    (...values: Values) => {
      if (!isHere()) return otherwise(...values);
      const result = move(...values);
      stay();
      return result;
    };

  const leadsOn = <Values extends unknown[]>(
    move: (...values: Values) => void,
    otherwise?: (...values: Values) => void,
  ) =>
    ifHere((...values: Values) => {
      forgetProblem();
      move(...values);
    }, otherwise);

  const own: Navigation = {
    current: navigation.current,
    visit: () => () => isHere(),
    navigate: leadsOn(navigation.navigate, offer),
    replace: leadsOn(navigation.replace, offer),
    goBack: leadsOn(navigation.goBack),
    pop: leadsOn(navigation.pop),
    reset: leadsOn(navigation.reset),
    setParams: ifHere(navigation.setParams),
    remove: ifHere(navigation.remove),
  };
  // A page may open in the moment that the store changes.
  const change = ifHere((action: AppAction) => run.dispatch(action), run.dispatch);
  const dispatch = ((action: AppAction | Thunk) =>
    typeof action === 'function' ? action(dispatch, getState, visit) : change(action)) as AppDispatch;
  const visit: Visit = { ...run, navigation: own, dispatch, showToast, isHere: () => isHere() };
  return visit;
}

/** As `act`, for what waits for an answer and then moves a page. */
export const actHere = <Args extends unknown[], Result>(work: (run: Visit, ...args: Args) => Result) =>
  act((run, ...args: Args) => work(onThisVisit(run), ...args));
