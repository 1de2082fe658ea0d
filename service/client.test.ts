/*
 * Runs the app's own client against a started service and demands that no request gets a bad
 * answer. The client's traffic passes through watched, which notes poor replies in failures
 * instead of throwing, so one run can report many of them. The single test goes through stages
 * that must keep their order: calls as a guest, the move of the guest's basket to the donor, calls
 * as the signed-in donor, and the closing of the account. The shared object values holds the
 * session and is filled in between the stages.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type HttpRequest, http } from '../src/platform/http';
import type { SessionValues } from '../src/services/session';
import { appClient, sessionOf, startService } from './testClient.ts';

/**
 * Awaited at the top level because the client below is built with the address while the module
 * loads.
 */
const { address, close } = await startService();
/** An answer that turns a request down. */
const REFUSED = /"Success":false,"Succeed":false/;
const failures: string[] = [];
/**
 * Handed to sessionOf once, while still empty, and later changed in place. Replacing the object
 * would leave the client with the old one.
 */
const values: SessionValues = {};

/**
 * Stands in for http in the client, with the same request going on unchanged.
 */
async function watched(place: string, request: HttpRequest) {
  const reply = await http(place, request);
  const text = await reply.text();
  // A status of 200 is not enough, since a refusal can carry it too, as the ones in basketLine.ts
  // do. REFUSED matches only when both flags stand side by side in that order and without spaces.
  // The note drops the address and keeps at most 200 characters of the body.
  if (reply.status !== 200 || text === 'null' || REFUSED.test(text))
    failures.push(`${reply.status} ${place.slice(address.length)} ${text.slice(0, 200)}`);
  // The body has already been read above, so the client gets a small reply that hands out the same
  // text again.
  return { status: reply.status, text: async () => text };
}
const { api, shakeHands } = appClient(address, sessionOf(values), { http: watched, isRTL: true });

// The handshake has to be finished before the test sends its first call.
beforeAll(shakeHands);
afterAll(close);

/** The new line of a guest or a donor, with the few fields that the service needs. */
const line = (changes: object) =>
  ({
    PaidThroughId: 3,
    ItemId: 1207,
    AccountTypeId: 1207,
    CountryId: 613,
    Months: 1,
    Count: 1,
    Amount: 150,
    IsNew: '0',
    ...changes,
  }) as never;

test('the app’s own client finds an answer to everything that its screens ask', async () => {
  // The temporary id goes into values before the guest calls, which put lines into that guest's
  // basket.
  const tempDonorId = await api.GetNewTempDonorId();
  values.tempDonorId = tempDonorId;
  const login = await api.usernameLogin('amal', 'Amal-2024!');
  // The token stays in local constants for now. Putting it into values here would send the guest
  // calls below as a signed-in donor.
  const { Token: token, DonorId: donorId } = login?.Data ?? {};

  // The calls start while this array is being built, not at Promise.all, and they overlap. None
  // may rely on another in the list having finished.
  const asGuest = [
    api.GetHVAppHomePageInfo(),
    api.IsAppInTest(),
    api.CheckNewAds(),
    api.GetGoodnessFeed(null as never),
    api.FetchGoodnessFeedNumber(),
    api.GetActiveCountries(),
    api.getCountriesData(),
    api.GatOtherApps(),
    api.UpdateDeviceToken({ DeviceID: 0 } as never),
    api.PostItemShareInfo({ ShareLink: 'https://example.org' } as never),
    api.EncryptDonor(),
    api.checkForExistingUsername('amal'),
    api.GetMobileActivationCode({ mobile: '97433123456', captchaToken: 'token' }),
    api.MobileLoginVerification('33123456', '123456', '974'),
    api.MobileLoginOTP('55123456', '123456', '974'),
    api.CheckExistingSocialAccount({ requestData: { ExternalOrganizationId: '1', socialMediaType: 3 } }),
    api.resetCredential({ Type: 1, Email: 'amal@example.org' } as never),
    api.fetchProjectsListWithPagination(null, 1, 4, 0, 1, 0, 0, 0, 0, 0, false, false, false, 0, 0, undefined, false),
    api.fetchDonationProjectsTotalCount(
      null,
      1,
      4,
      0,
      1,
      0,
      undefined,
      undefined,
      false,
      false,
      false,
      0,
      0,
      undefined,
      false,
    ),
    api.GetDonorDonationListSearchNew(null, 1, 4, 0, 1, 0, 0, 0),
    api.GetMainDonationCountryItems(4),
    api.GetDonationDetails(40001, 4, true, 101),
    api.GetDonationIconDetails(537),
    api.GetDonationSubClassifications(601),
    api.GetDonationPackageAddOns(),
    api.GetCampaignsWithDefulats(701),
    api.CampaignFastDonationDetails({ CampaignId: 701 }),
    api.GetCampaignCountryItems(701),
    api.GetCampaignCausesCategories(701),
    api.GetCampaignCausesList(701, 0, 0, 2, 0, null, null, 0, false, 0, 0, false, false),
    api.GetCampaignAccountsDetails(702),
    api.GetConvoys(811),
    api.GetScanGeneralDonation(1211),
    api.GetAssistanceAreas({ latitude: null, longitude: null }),
    api.GetAssistanceCasesByArea(1),
    api.getGeneralDonationSearchTabs('بئر'),
    api.getSearchResults('well', 2, 0, 0, null, null, 0, 50, 0, false, 0, 0, false, false),
    api.GetRamadanSeasonalCountries(2),
    api.GetAdhaSeasonalCountries(1),
    api.GetSeasonalCampaignDetails({ campaignId: 801 }),
    api.GetSeasonalCampaignProducts({ campaignId: 801, sortOrder: 0 } as never),
    api.InsertWithValidationOrUnregisteredDonor(1, line({ TempDonorId: tempDonorId })),
    api.InsertSeasonalDonation({
      CategoryID: 503,
      Amount: 20,
      TempDonorID: tempDonorId,
      PaidThroughId: 3,
    } as never),
    api.GetUnregisteredDonorBasket(),
    api.DeleteFromBasketWithDonor(',1'),
    api.GetThankyouForYourSupport(),
    api.GetFailedCheckoutMessage(''),
    api.generalGiftAccounts(),
  ];
  // The whole guest stage has to end here, because the next line changes the session that the
  // calls use. A call that rejects stops the test at this point.
  await Promise.all(asGuest);

  Object.assign(values, { token, donorId });
  // Needs both the temporary id and the donor's id, so it can run only after the sign-in has been
  // stored.
  await api.MergeDonorBasket(tempDonorId as number, donorId as number);
  const basket = (await api.GetDonorBasket()) ?? [];
  // Two lines, as many as the guest stage inserted: one by line() and one for category 503.
  expect(basket).toHaveLength(2);
  // The first sponsorship, deduction and project supply the ids for the calls below, so that those
  // ask about records the service itself has listed.
  const [sponsorship] = (await api.GetDonorSponsorShipWithAmount(true)) ?? [];
  const [deduction] = (await api.GetDonorSponsorShipsMonthlyPayment(-1)) ?? [];
  const project = (await api.GetDonorPrivateProjects(1))?.Data?.[0];
  // A rejection becomes undefined, so the remaining calls still run. A bad reply is in failures
  // all the same, as watched sees it before the client does.
  const mirel = await api
    .CreateMirelCampaign('', 4500, 101, 311, 'أمي', 'بئر أمي', '', {} as never)
    .catch(() => undefined);

  // These overlap as well. The first basket line is both paid for and given as a gift here, so the
  // service has to answer the two in either order.
  await Promise.all([
    api.GetDonorFourDigitCredit(),
    api.PayOnlyByCreditCard(`,${basket[0]?.BasketId}`),
    api.GetDonorFavPaymentMethod(),
    api.GetDonorProfileDataFull(),
    api.GetDonationHistory('01/01/2020', '12/31/2030'),
    api.getReports(false, 1),
    api.GetAnnualReportURL(),
    api.tavrinDetails(),
    api.ProfileChangePassword('Amal-2024!', 'Amal-2025!', '3'),
    api.SaveNewMobile('33123457', '974', '123456'),
    api.editUserEmailAPI('amal@example.com'),
    api.GetDonorNotifications(),
    api.GetLatestNotifications(0, 15),
    api.OpenNotification({ DonorID: donorId, NotificationID: 9001 } as never),
    api.markAllNotificationsRead({ DonorID: donorId } as never),
    api.GetSponsoredDetails(sponsorship?.ItemId as number),
    api.GetDonorSponsorShipsLatePayments(sponsorship?.SponsorshipId as number, null as never),
    api.UpdateDeductionState(deduction?.Id as number, 8, false, donorId as number),
    api.GetDonorContributionProjects(1),
    api.GetDonationDetails2(project?.ItemId as number, 4, true, 101, 0, true),
    api.MyProjectDetailsTrack(project?.ItemId as number),
    api.getProjectDonationHistory(project?.ItemId as number),
    api.getProjectAttachments(project?.ItemId as number),
    api.CreateNewGift({
      DonorId: donorId,
      DonationId: `${basket[0]?.BasketId}`,
      RecieverName: 'نورة',
      RecieverMobileNumber: '33222333',
      RecieverCountryCode: '974',
    } as never),
    api.FectchDonorGiftSummary(),
    api.giftDetails(7001, 0),
    api.GetDonorMirel(),
    api.GetMirelDetails(mirel?.Data as number),
    api.AddMirelCreateCampaignToBasket({ DonorId: donorId, MirelId: mirel?.Data, Amount: 100 } as never),
    api.AddMirelContributedToBasket({ DonorId: donorId, ProjectId: 49002, Amount: 50 }),
    api.GetDonorPendingKeshRequest(),
    api.GetKeshDonationTypes(),
    api.AddNewKeshRequest({ DonorId: donorId, Phone: '33123456', KESHDonationTypeIds: '1,2' } as never),
    api.DonorRequestAgent('M', 51.5, 25.3),
  ]);
  // Kept last and on its own, since the calls above need the donor's account.
  await api.DeactivateDonor();
  // Comparing with an empty list, rather than checking a length, makes the test print the status,
  // path and start of the body for each bad reply.
  expect(failures).toEqual([]);
});
