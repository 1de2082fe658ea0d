import type { IconName } from '../../assets/icons';
import { needsOf, overdueMonths, type Persons } from '../../domain/commitments/sponsorshipPayments';
import { showRefusal } from '../../domain/common/toasts';
import { legacyStrings } from '../../localization/legacyStrings';
import type { sponsoredItem } from '../../services/records/commitments';
import type { Navigation } from '../../store/ports';
import { act } from '../../store/run';
import { actHere } from '../../store/visit';

/** One way to pay for sponsored persons. */
export interface PersonAction {
  icon: IconName;
  caption(): string;
  /** The caption where four stand side by side. */
  brief?(): string;
  /** How much waits for a person. Whoever has nothing of the kind is left out. */
  count?(person: sponsoredItem): number;
  /** What the donor hears when nobody is left. */
  refusal?(): string;
  /** It serves one person at a time. */
  isSingle?: boolean;
  open(navigation: Navigation, persons: Persons, isJoint?: boolean): void;
}

export const personActions: readonly PersonAction[] = [
  {
    icon: 'clock',
    caption: () => legacyStrings.payOverdue,
    count: overdueMonths,
    refusal: () => legacyStrings.noPaymentDue,
    open: ({ navigate }, items) => navigate('latePayementSponsorship', { items }),
  },
  {
    icon: 'heart',
    caption: () => legacyStrings.sponsorships,
    count: person => needsOf(person).length,
    refusal: () => legacyStrings.noNeedForSponsored,
    isSingle: true,
    open: ({ navigate }, [sponsoredItem]) => navigate('sponsershipNeeds', { sponsoredItem }),
  },
  {
    icon: 'calendar',
    caption: () => legacyStrings.payAdvance,
    brief: () => legacyStrings.prePayment,
    open: ({ navigate }, persons, isJoint) =>
      navigate('sponsershipPayInAdvance', isJoint ? { sponsoredItemArray: persons } : { sponsoredItem: persons[0] }),
  },
  {
    icon: 'gift',
    caption: () => legacyStrings.sponsoredsGift,
    open: ({ navigate }, items) => navigate('GiftPayementSposnsorship', { items }),
  },
];

/** The donor turns to somebody: what was refused for another would seem to be said of them. */
export const turnTo = act(({ problemInSight }): void => problemInSight()());

/** Goes on to pay for those of the persons whom the action can serve. */
export const startPayment = actHere(
  ({ navigation, showToast }, action: PersonAction, persons: readonly sponsoredItem[], isJoint?: boolean) => {
    const { count, refusal, open } = action;
    const [first, ...others] = persons.filter(person => !count || count(person) > 0);
    if (first) open(navigation, [first, ...others], isJoint);
    else showRefusal({ showToast }, refusal?.());
  },
);
