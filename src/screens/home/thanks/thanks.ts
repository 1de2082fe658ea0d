import { pick } from '../../../localization/pick';
import { appStrings } from '../../../localization/strings';
import { sessionRecording } from '../../../platform/sessionRecording';
import type { DonationItem } from '../../../services/records/catalogue';
import type { ContributedAccount, ThankYouSupportInfo } from '../../../services/records/payment';

/** The charity's answer with every list in its place. */
export const blocksOf = (info: ThankYouSupportInfo) => {
  const accounts = info.contributedProjectsAccounts ?? [];
  return {
    suggestions: info.SuggestedProjectsAccounts ?? [],
    hasCalendar: Boolean(info.showCalendar),
    /** The first of them also speaks for the charity, and leads to everything else. */
    accounts,
    speaker: accounts[0],
    moreCauses: info.RandomRrojects?.slice(0, 2) ?? [],
    givenProjects: info.ContributedProjectsList ?? [],
  };
};

export type Blocks = ReturnType<typeof blocksOf>;

const accountReport = ({ AppearAs, General }: ContributedAccount) => ({
  CategoryName: AppearAs,
  Type: General ? 'Motivation' : 'Thanks',
});

/** What the donor does on the page, under the names that reports know. */
export const deeds = {
  calendar: () => sessionRecording.logEvent('Calender'),
  message: (speaker: ContributedAccount) => sessionRecording.logEvent('Message', { CategoryName: speaker.AppearAs }),
  moreCauses: (speaker?: ContributedAccount) =>
    sessionRecording.logEvent('Might interest', { CategoryName: speaker?.AppearAs ?? '' }),
  account: (account: ContributedAccount) => sessionRecording.logEvent('Thanks & motivation', accountReport(account)),
  givenProject: () => sessionRecording.logEvent('Projects you have donated to'),
};

/** Reports what the page offers. */
export function reportOffers({ suggestions, accounts, speaker, givenProjects }: Blocks): void {
  const view = (event: string, properties?: { CategoryName: string; Type?: string }) =>
    sessionRecording.logEvent(`${event} - View`, properties);
  for (const { AppearAs } of suggestions) view('Recommend for you', { CategoryName: AppearAs });
  view('Message', { CategoryName: speaker?.AppearAs ?? '' });
  view('Might interest', { CategoryName: speaker?.AppearAs ?? '' });
  for (const account of accounts) view('Thanks & motivation', accountReport(account));
  for (const _project of givenProjects) view('Projects you have donated to');
}

/** What donors of an account have done, or what one more donation would do. */
export function wordsOf(account: ContributedAccount): string {
  const { avreageDonation, QR } = appStrings.Recommendation;
  if (!account.General) return pick(account, 'AccountAdsDescription') ?? '';
  const average = account.PerPerson && `${avreageDonation.trim()}  ${account.PerPerson} ${QR}`;
  return [average, pick(account, 'AdvertisingTitle')].filter(Boolean).join('  ');
}

/** A cause as its page is asked for. */
export const causeOf = ({ ItemId, PaidThroughId, CountryId, MotivatorID }: DonationItem) => ({
  item: { ItemId, PaidThroughId, CountryId, IsPrivateProject: false, MotivatorID },
});
