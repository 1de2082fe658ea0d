/** What a donation is for, as the service numbers it. Routes and cards have numbers of their own for it. */
export enum projectTypesPaidThroughID {
  sponsorshipsProject = 1,
  generalProject = 3,
  contributionProject = 4,
  seasonalProject = 6,
  urgentCases = 7,
}
