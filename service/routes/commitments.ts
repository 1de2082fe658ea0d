/*
 * Shows donors what they have committed to, regular deductions as well as projects, and lets them
 * switch or end a deduction. The handlers look up the stored entry first and then turn it into a
 * response record; a missing deduction or project ends in a 404 Refusal. A project's status of 0,
 * 1 or 2 drives its phases, pictures, films and report, so these views move forward together.
 * Amounts in the project lists depend on ownership: a private project counts what its donor paid,
 * a shared one what was paid on the item as a whole.
 */
import { arabicCount } from '../../src/localization/arabicCount.ts';
import { type Ask, Refusal, type Routes } from '../ask.ts';
import { countryOf } from '../data/countries.ts';
import { PAID_THROUGH, photoAddress, pictureAddress, remaining } from '../data/items.ts';
import { phases } from '../data/texts.ts';
import { spotOf } from '../data/towns.ts';
import { DAY, shortDate } from '../dates.ts';
import { filmsOf } from '../films.ts';
import { type Both, fill, type Language, say } from '../language.ts';
import { PERIODS } from '../records/basket.ts';
import { categoryName, itemDetails, kindName } from '../records/items.ts';
import { methodName } from '../records/receipts.ts';
import type { Deduction, OwnProject } from '../state/commitments.ts';

/**
 * An average month of about 30.4 days, used for payment dates and project phases in place of
 * calendar months.
 */
const MONTH = (365 * DAY) / 12;

const BANK: Both = ['أمر مستديم', 'Standing order'];
const SMS: Both = ['رسالة نصية', 'SMS'];
/**
 * Two numbers get their names here; the others are looked up among the receipt methods.
 */
const payment = (id: number) => (id === 0 ? BANK : id === 6 ? SMS : methodName(id));

/**
 * PaidFor and PaidForId carry the sponsorship's number where there is one and the item's
 * otherwise. The sum of donations is the count of payments times the present amount. ProductNameAr
 * is filled in the requested language, whatever its ending suggests.
 */
function deductionRecord(
  { id, item, sponsorshipId, amount, period, paymentTypeId, isActive, since, payments }: Deduction,
  language: Language,
  now: number,
) {
  // The next payment falls at the end of the running month, counted from since. For a deduction
  // begun 40 days ago, 40 % 30.4 leaves about 9.6 days, so it is due in about 20.8 days; exactly
  // on a boundary the date is a full month ahead. A stopped deduction gets an empty date.
  return {
    Id: id,
    PaymentTypeId: paymentTypeId,
    PaymentTypeName: say(payment(paymentTypeId), language),
    PaidthroughId: item.paidThroughId,
    PaidThroughName: say(kindName(item), language),
    PaidFor: sponsorshipId ?? item.id,
    PaidForId: sponsorshipId ?? item.id,
    SponsoredId: item.sponsored ? item.id : 0,
    IsActive: isActive,
    ProductNameAr: say(item.title, language),
    Amount: amount,
    NextPayment: isActive ? shortDate(now + MONTH - ((now - since) % MONTH)) : '',
    DateCreated: shortDate(since),
    Periodic: say(PERIODS[period] as Both, language),
    DonationsTotalCount: payments,
    DonationsSumAmount: payments * amount,
  };
}

function deductions(ask: Ask) {
  const { donorId } = ask.donor(ask.text('DonorId'));
  // Kept as text because -1, which asks for all payment types, is compared as a string.
  const type = ask.text('PaymentTypeId');
  return ask.state.commitments
    .deductions(donorId)
    .filter(({ paymentTypeId }) => type === '-1' || type === String(paymentTypeId))
    .map(entry => deductionRecord(entry, ask.language('LanguageId'), ask.state.now()));
}

/**
 * Searches the deductions of the donor named in the request, so a number that is not among them
 * ends in the 404. It returns the entry itself and not a record, because the routes set isActive
 * on it or hand it over to be ended.
 */
function deduction(ask: Ask): Deduction {
  const { donorId } = ask.donor(ask.text('donorId'));
  const found = ask.state.commitments.deductions(donorId).find(({ id }) => id === ask.number('deductionId'));
  if (!found) throw new Refusal(404, 'No such deduction');
  return found;
}

/** What its donor has still to pay for a whole project, and what all donors have for a shared one. */
const unpaid = ({ item, paid }: OwnProject) => (item.isPrivate ? Math.max(item.target - paid, 0) : remaining(item));

const PRIVATE: Both = ['مشروع خاص', 'Private project'];
const SHARED: Both = ['مشروع مساهمة', 'Shared project'];

/**
 * A name on the project replaces the item's title in both languages. DefaultPrice for a private
 * project is a tenth of the target, capped by what is left: with a target of 50,000 and 47,000
 * paid, the tenth is 5,000 but 3,000 is asked for. A shared project has no such step and gets 0.
 */
function projectRecord(project: OwnProject) {
  const { item, name, inNameOf, paid, status } = project;
  const place = countryOf(item.countryId);
  const country = place.name;
  // Where no spot is found the defaults apply, and both coordinates go out as empty strings.
  const [latitude = '', longitude = ''] = spotOf(item, place) ?? [];
  const category = categoryName(item);
  const kind = item.isPrivate ? PRIVATE : SHARED;
  return {
    ItemId: item.id,
    PaidThroughId: PAID_THROUGH.project,
    AccountTypeId: item.accountTypeId,
    TypeId: 1,
    InternalCategory: item.isPrivate ? 2 : 1,
    ContryId: item.countryId,
    ContryNameAr: country[0],
    ContryNameEn: country[1],
    CategoryNameAr: category[0],
    CategoryNameEn: category[1],
    TypeNameAr: kind[0],
    TypeNameEn: kind[1],
    DescriptionAr: name || item.title[0],
    DescriptionEn: name || item.title[1],
    ProjectDefaultImageURL: pictureAddress(item),
    Image: pictureAddress(item),
    TotalCost: item.target,
    AmountPaid: item.isPrivate ? paid : item.paid,
    AmountRemaining: unpaid(project),
    // The next part of one that is paid for step by step.
    DefaultPrice: item.isPrivate ? Math.min(item.target / 10, unpaid(project)) : 0,
    FurnishingCost: 0,
    ProjectStatusCode: status,
    IsMirel: Boolean(item.inNameOf),
    InNameOf: item.inNameOf ?? inNameOf,
    Latitude: String(latitude),
    Longitude: String(longitude),
  };
}

/** The filter that asks for projects with something left to pay. */
const OVERDUE = '3';

/**
 * Builds the handler for either private or shared projects, so that both lists have the same
 * filters, order and paging.
 */
const projects = (isPrivate: boolean) => (ask: Ask) => {
  const { donorId } = ask.donor(ask.text('donorId'));
  const status = ask.text('projectStatus');
  // An absent search becomes an empty string, which every text includes, so nothing is filtered
  // out. A project's number is matched as text: 12 also finds 312.
  const search = (ask.given('search') ?? '').toLowerCase();
  // The value -1 lets everything through. OVERDUE looks at the money and not at the status; it can
  // use 3 because the named statuses stop at 2.
  const isWanted = (project: OwnProject) =>
    status === '-1' || (status === OVERDUE ? unpaid(project) > 0 : status === String(project.status));
  const size = ask.number('resultsPerPage');
  // Pages count from 1 here: page 2 with 10 results starts at index 10.
  const from = (ask.number('pageNumber') - 1) * size;
  // The filters run before the sort and the slice, so a page is cut from the matches alone. They
  // also yield a new array, so sorting in place does not reorder the list they started from. The
  // newest come first unless asc is asked for.
  const found = ask.state.commitments
    .projects(donorId)
    .filter(({ item }) => item.isPrivate === isPrivate)
    .filter(isWanted)
    .filter(({ item, name }) =>
      [...item.title, name, String(item.id)].some(text => text.toLowerCase().includes(search)),
    )
    .sort((a, b) => (ask.text('orderBy') === 'asc' ? a.since - b.since : b.since - a.since));
  return { IsSuccess: true, Data: found.slice(from, from + size).map(projectRecord) };
};

/**
 * Indexed by a project's status, so the order matters: 0 waits, 1 is in progress, 2 is completed.
 */
const STATUSES: Both[] = [
  ['في انتظار البدء', 'Waiting to start'],
  ['قيد التنفيذ', 'In progress'],
  ['مكتمل', 'Completed'],
];

/** The project as its donor follows it; a project is known by its number alone. */
function ownProject(ask: Ask, key: string): OwnProject {
  // The donor's number comes from the session and may be undefined. The project's number arrives
  // under different parameter names, hence the key.
  const found = ask.state.commitments.project(ask.number(key), ask.session()?.donorId);
  if (!found) throw new Refusal(404, 'No such project');
  return found;
}

function projectDetails(ask: Ask) {
  const language = ask.language('languageId');
  const { item, status, name } = ownProject(ask, 'itemId');
  const details = itemDetails(item, language, ask.state.now());
  const text = (both: Both) => say(both, language);
  // Falls back to zero so that both sentences about the expected results have a number to name.
  const people = details.NoOfBeneficiary ?? 0;
  // The spread stays first so that the fields below it win; placed last, it would put the item's
  // AccountName over the project's own name.
  return {
    ...details,
    AccountName: name || details.AccountName,
    Level1: text(kindName(item)),
    Level2: text(categoryName(item)),
    ProjectStatusId: status,
    ProjectStatus: text(STATUSES[status] as Both),
    Description: text(item.about),
    Goals: text(['خدمة أهل المنطقة لسنوات طويلة.', 'To serve the people of the area for many years.']),
    Reasons: text(['لا تصل إلى المنطقة خدمة مماثلة.', 'Nothing of the kind reaches the area today.']),
    ExpectedResults: text([
      `يستفيد منه ${arabicCount(people, ['شخص واحد', 'شخصان', 'أشخاص', 'شخص'])}.`,
      `It will help ${people} people.`,
    ]),
  };
}

/**
 * How many phases count as done: none for status 0, two for status 1, all of them for status 2.
 * The track and the progress both use it, so they agree on where the project stands.
 */
const doneCountOf = ({ status }: OwnProject) => (status === 2 ? phases.length : status * 2);

/** Phase by phase: done, under way, to come. */
function track(ask: Ask) {
  const language = ask.language('languageId');
  const project = ownProject(ask, 'ProjectId');
  const { status, since, item } = project;
  const doneCount = doneCountOf(project);
  // A done phase reports its position, held at 2; the one under way reports 3 and later ones 4.
  // With status 1 two phases are done, so the ids run 0, 1, 3 and then 4. The dates depend on
  // since alone: the phase at index 2 starts two months after it and lasts one.
  return {
    ProjectPhases: phases.map((phase, index) => ({
      PhaseName: say(phase, language),
      PhaseStatusId: index < doneCount ? Math.min(index, 2) : index === doneCount ? 3 : 4,
      StartDonationDate: shortDate(since + index * MONTH),
      EndDonationDate: shortDate(since + (index + 1) * MONTH),
      FieldOfficeDate: shortDate(since + index * MONTH),
    })),
    ProjectReportUrl: status === 2 ? `@/${language}/report/${item.id}/final` : undefined,
  };
}

/**
 * Status 0 has no pictures. From status 1 on there are three, at 50, 100 and 150 past the item's
 * own picture number, set on a copy so that the item stays unchanged.
 */
const pictures = ({ item, status }: OwnProject) =>
  status ? [1, 2, 3].map(step => photoAddress({ ...item, picture: item.picture + step * 50 })) : [];

const films = ({ item, status }: OwnProject) => (status === 2 ? filmsOf(item.scene) : []);

const PHASE: Both = ['المرحلة {number}', 'Phase {number}'];
const PICTURE: Both = ['صورة من الموقع', 'A picture from the site'];
const FILM: Both = ['فيلم من الموقع', 'A film from the site'];

/** What was sent from each phase that is done, and the films from the last. The request names no language. */
function progress(ask: Ask) {
  // A header that begins with en, such as en-GB, gives English; any other beginning gives Arabic,
  // even if English is named later in it.
  const language = ask.header('accept-language').startsWith('en') ? 'en' : 'ar';
  const project = ownProject(ask, 'ProjectId');
  const { item } = project;
  const file = (AttachmentFile: string, type: Both) => ({
    AttachmentFile,
    AttachmentPath: AttachmentFile,
    AttachmentType: say(type, language),
  });
  // A phase gets as many pictures as its zero-based index: none for the first, one for the second
  // with offset (1 * 4 + 0) * 50 = 200, two for the third with offsets 400 and 450. The factor 4
  // keeps the offsets of neighbouring phases apart while a phase has at most four pictures. Films
  // go with the last phase.
  return phases.slice(0, doneCountOf(project)).map((phase, index) => ({
    PhaseGroupName: say(fill(PHASE, { number: index + 1 }), language),
    PhaseName: say(phase, language),
    Details: [
      ...Array.from({ length: index }, (_, step) =>
        file(photoAddress({ ...item, picture: item.picture + (index * 4 + step) * 50 }), PICTURE),
      ),
      ...(index === phases.length - 1 ? films(project).map(film => file(film, FILM)) : []),
    ],
  }));
}

/** An invitation to more of the same. */
const PROMOTION = {
  slogan: ['ابنِ أثرًا يبقى', 'Build something that lasts'],
  details: [
    'بئر أو مدرسة باسم من تحب، نبنيها وتتابعها خطوة بخطوة.',
    'A well or a school in the name of somebody dear: we build it, and you follow every step.',
  ],
} satisfies Record<string, Both>;

function promotion(ask: Ask) {
  const language = ask.language('LanguageId');
  const { slogan, details } = PROMOTION;
  return { Slogan: say(slogan, language), Details: say(details, language), TypeId: ask.number('TypeId') };
}

export const commitmentRoutes: Routes = {
  'GET api/Donation/GetPromotion': promotion,
  'GET api/User/GetDonorSponsorShipsMonthlyPayment': deductions,
  'GET api/User/UpdateDeductionState': ask => {
    // The lookup throws before the assignment if the donor has no such deduction.
    deduction(ask).isActive = ask.flag('switchToActive');
    return { IsSuccess: true };
  },
  'GET api/User/CancelSponsorShip': ask => {
    ask.state.commitments.end(deduction(ask));
    return { IsSuccess: true };
  },
  'GET api/Account/GetDonorPrivateProjects': projects(true),
  'GET api/Account/GetDonorContributionProjects': projects(false),
  'GET api/Donation/GetDonationDetails2': projectDetails,
  'GET api/Donation/MyProjectDetailsTrack': track,
  'GET api/Donation/GetProjectsProgress2': progress,
  'GET api/Account/GetProjectAttachments': ask => {
    const project = ownProject(ask, 'ProjectId');
    // Type 1 marks films and type 0 pictures; both are strings in the response.
    const rows = (FileTypeId: string, files: string[]) => files.map(FileUrl => ({ FileTypeId, FileUrl }));
    return [...rows('1', films(project)), ...rows('0', pictures(project))];
  },
  'GET api/Account/GetProjectDonationHistory': ask => {
    const { item, paid, since } = ownProject(ask, 'ProjectId');
    // Gives one row for each line paid on this project, so a receipt can appear more than once,
    // and the line's amount replaces the receipt's. Lines are matched by object identity: an equal
    // copy of the item would not count.
    const receipts = ask.state.payments
      .of(ask.donor(ask.text('DonorId')).donorId)
      .flatMap(receipt =>
        receipt.lines.filter(line => line.item === item).map(line => ({ ...receipt, amount: line.amount })),
      );
    // What was paid before the service began: in four parts where more is to come.
    const before = paid - receipts.reduce((sum, { amount }) => sum + amount, 0);
    // With a target of 50,000, 20,000 paid and 4,000 of it on receipts, before is 16,000 and a
    // private project shows four parts of 4,000. A shared or fully paid one shows a single part,
    // and nothing is added when the receipts cover it all.
    const parts = before <= 0 ? 0 : item.isPrivate && paid < item.target ? 4 : 1;
    // The parts lie a day apart and take methods 8 and 9 in turn. Multiplying the item's number by
    // 4 leaves room for parts 0 to 3, so two items never share one of these receipt numbers.
    const earlier = Array.from({ length: parts }, (_, part) => ({
      paymentTypeId: part % 2 ? 9 : 8,
      at: since + part * DAY,
      receiptNo: 1_400_000 + item.id * 4 + part,
      amount: before / parts,
    }));
    // The parts were built oldest first; reversing them puts the latest on top, below the real
    // receipts.
    const rows = [...receipts, ...earlier.reverse()];
    return {
      IsSuccess: true,
      Data: rows.map(({ paymentTypeId, at, receiptNo, amount }) => ({
        PaymentTypeName: say(payment(paymentTypeId), ask.language('LanguageId')),
        PaymentDate: shortDate(at),
        ReceiptNo: receiptNo,
        AmountQR: amount,
      })),
    };
  },
  'GET api/Donations/CheckDailySadakaSubscription': ask => {
    const { donorId } = ask.donor(ask.text('donorId'));
    // Success means that at least one of the donor's deductions has period 3.
    return { IsSuccess: ask.state.commitments.deductions(donorId).some(({ period }) => period === 3), Data: {} };
  },
};
