/*
 * Builds the records of an item at different depths. itemCard is the base; caseOnMap and
 * itemDetails spread it and then add or replace fields, so a change to the card reaches both. An
 * item with a sponsored person takes its portrait, age and gender from that person, and other
 * items leave the age and gender undefined. Texts are pairs of Arabic and English, from which say
 * picks one.
 */
import { fields } from '../data/causes.ts';
import { countryOf } from '../data/countries.ts';
import { type Item, PAID_THROUGH, photoAddress, pictureAddress, remaining, type Sponsored } from '../data/items.ts';
import { languageSpokenIn, portraitAddress, told } from '../data/sponsorships.ts';
import { phases, questions, sponsorshipSteps } from '../data/texts.ts';
import { birthDate, isoDate } from '../dates.ts';
import { type Both, type Language, say } from '../language.ts';

/**
 * An item's paidThroughId must have an entry here: kindName has no fallback, and itemCard reads
 * from its result at once, which would throw on undefined.
 */
const KINDS: Record<number, Both> = {
  [PAID_THROUGH.sponsorship]: ['الكفالات', 'Sponsorships'],
  [PAID_THROUGH.fund]: ['التبرعات العامة', 'General donations'],
  [PAID_THROUGH.project]: ['المشاريع', 'Projects'],
  [PAID_THROUGH.seasonal]: ['المواسم', 'Seasonal giving'],
  [PAID_THROUGH.case]: ['الحالات الإنسانية', 'Humanitarian cases'],
};

const GENDERS: Record<'M' | 'F', Both> = { M: ['ذكر', 'Male'], F: ['أنثى', 'Female'] };

export const kindName = (item: Item) => KINDS[item.paidThroughId] as Both;

/** The finer heading: field of a project, kind of a sponsored person, type of a case. */
export const categoryName = (item: Item): Both =>
  (item.field && fields[item.field].name) ?? item.sponsored?.kind ?? item.caseType ?? kindName(item);

/**
 * The parameter p states the opposite of isPrivate, so a private item gets p=false.
 */
const shareLink = (item: Item, language: Language) =>
  `@/${language}/qa/donation/details?i=${item.id}&t=${item.paidThroughId}&c=${item.countryId}&p=${!item.isPrivate}&m=0`;

/**
 * An item without a template has no unit, so the card falls back to the item's own price, unit id
 * 1 and empty texts.
 */
const unit = (item: Item) => item.template?.unit;

/** What lists, cards and search results draw, in both languages. */
export function itemCard(item: Item, language: Language) {
  const country = countryOf(item.countryId).name;
  const category = categoryName(item);
  const person = item.sponsored;
  const picture = person ? portraitAddress(person, item.picture) : pictureAddress(item);
  // For a person, AmountRemaining is the price itself and not the result of remaining. A price of
  // 0 makes DefaultPrice undefined, and JSON leaves such a field out. CategoryId asks the person
  // first, then the field, and ends at 0.
  return {
    ItemId: item.id,
    PaidForId: item.id,
    PaidThroughId: item.paidThroughId,
    IsPrivateProject: item.isPrivate,
    IsProject: item.paidThroughId === PAID_THROUGH.project ? 1 : 0,
    IsNew: item.isPrivate || person ? 1 : 0,
    AccountTypeId: item.accountTypeId,
    DefaultAccountTypeId: item.accountTypeId,
    CampaignId: 0,
    TitleAr: item.title[0],
    TitleEn: item.title[1],
    DescriptionAr: item.about[0],
    DescriptionEn: item.about[1],
    CategoryId: person?.categoryId ?? (item.field ? fields[item.field].id : 0),
    CategoryNameAr: category[0],
    CategoryNameEn: category[1],
    GACategory: category[1],
    ContryId: item.countryId,
    CountryId: item.countryId,
    ContryNameAr: country[0],
    ContryNameEn: country[1],
    Image: picture,
    image: picture,
    AmountPaid: item.paid,
    AmountRemaining: person ? item.price : remaining(item),
    TotalCost: item.target,
    DefaultAmount: unit(item)?.price ?? item.price,
    DefaultPrice: item.price || undefined,
    UnitID: unit(item)?.id ?? 1,
    UnitNameAR: unit(item)?.name[0] ?? '',
    UnitNameEn: unit(item)?.name[1] ?? '',
    UnitIconPath: unit(item) ? `@/pictures/icon-${unit(item)?.scene}.svg` : '',
    DonorsCount: item.donors,
    TagAccountNameLevel1: say(kindName(item), language),
    TagCategoryTypeName: say(category, language),
    EnableZakaa: item.zakat,
    EnableSadaka: true,
    IsMirel: Boolean(item.inNameOf),
    InNameOf: item.inNameOf ?? '',
    SponsoredName: person ? say(person.name, language) : undefined,
    Age: person?.age,
    Gender: person ? say(GENDERS[person.gender], language) : undefined,
    GenderShortForm: person?.gender,
    IsFullCoverage: person?.fullCoverage ?? false,
    AssistanceCaseNumber: item.caseNumber,
    MotivatorID: 0,
    CAID: 0,
    AddOnId: item.isPrivate || person ? 0 : 294,
    InsiderTexonomy: `${kindName(item)[1]},${category[1]}`,
    ShareLink: shareLink(item, language),
    ShareLinkAr: shareLink(item, 'ar'),
    ShareLinkEn: shareLink(item, 'en'),
  };
}

/** A case as the map shows it: its texts come in one language under English names. */
export function caseOnMap(item: Item, language: Language) {
  const country = countryOf(item.countryId).name;
  // The spread has to come first, because the fields after it replace the card's English texts:
  // when Arabic is asked for, TitleEn holds the Arabic title.
  return {
    ...itemCard(item, language),
    TitleEn: say(item.title, language),
    // The app writes it right behind the title.
    ZokhrId: ` (${item.caseNumber})`,
    TypeId: 1,
    CategoryNameEn: say(categoryName(item), language),
    ContryNameEn: say(country, language),
    CountryName: say(country, language),
    AccountName: say(item.title, language),
    Description: say(item.about, language),
    LinkArName: shareLink(item, 'ar'),
    LinkENName: shareLink(item, 'en'),
  };
}

/**
 * The three photos differ only in their picture number: an item with picture 7 asks for 7, 107 and
 * 207.
 */
const gallery = (item: Item) => [0, 100, 200].map(step => photoAddress({ ...item, picture: item.picture + step }));

/** The whole record of one item, its texts in the language that was asked for. */
export function itemDetails(item: Item, language: Language, now: number) {
  const card = itemCard(item, language);
  const text = (both: Both) => say(both, language);
  const person = item.sponsored;
  // Without a template the phases are an empty list, and the beneficiaries, duration and template
  // id stay undefined.
  const template = item.template;
  // Several numbers are worked out from the id, so an item shows the same ones on each call: a
  // private item with id 20 gets 3 + 2 = 5 as RemainingNumber and 1 + 8 = 9 as LastDonationDays.
  // Its ApprovedCostPerPiece is a fifth of the price rounded up, so 12 gives 3. Amount is the
  // price for a person or a private item and the target for the rest. The time in now matters for
  // the date of birth alone.
  return {
    ...card,
    AccountName: text(item.title),
    ItemTitle: item.title[0],
    ItemTitleEn: item.title[1],
    TemplateName: text(item.title),
    CountryName: text(countryOf(item.countryId).name),
    CountryNameEn: countryOf(item.countryId).name[1],
    CategoryName: card.TagCategoryTypeName,
    CategoryTypeID: person?.categoryId,
    ProductLicenseNumber: `QA-${2000 + (item.id % 7000)}`,
    EnableZakat: item.zakat,
    ImageGallery: gallery(item),
    ImageAR: card.Image,
    ImageEN: card.Image,
    ArName: item.title[0],
    EnName: item.title[1],
    Description: `<p>${text(item.about)}</p>`,
    Amount: person || item.isPrivate ? item.price : item.target,
    RemainingAmount: card.AmountRemaining,
    ApprovedCostPerPiece: item.isPrivate ? Math.ceil(item.price / 5) : item.price,
    RemainingNumber: item.isPrivate ? 3 + (item.id % 9) : undefined,
    LastDonationDays: item.isPrivate ? 1 + (item.id % 12) : undefined,
    NoOfBeneficiary: template?.people,
    ExpectedDuration: template?.months,
    TemplateId: template?.id,
    Sex: card.Gender,
    DateOfBirth: person && isoDate(birthDate(now, person)),
    CountryLanguageName: person && text(languageSpokenIn(item.countryId)),
    Orphanage: person?.fullCoverage
      ? [
          {
            OrphanageName: text(['مدرسة الأمل للأيتام', 'Hope School for Orphans']),
            Description: text([
              'سكن وتعليم وعلاج وثلاث وجبات في مكان واحد.',
              'A home, lessons, medical care and three meals a day in one place.',
            ]),
          },
        ]
      : [],
    MirelExpiryDateCount: item.inNameOf ? 20 + (item.id % 60) : undefined,
    ProjectPhases: template ? phases.map(text) : [],
    MoreInformations: person ? moreAbout(person, language) : [],
    WhatHappensNext: person
      ? sponsorshipSteps.map(({ title, about }) => ({ Title: text(title), Description: text(about) }))
      : [],
    FAQ: questions(item.paidThroughId).map(({ question, answer }) => ({
      Question: text(question),
      Answer: text(answer),
    })),
  };
}

function moreAbout({ categoryId, gender }: Sponsored, language: Language) {
  // The texts are chosen by category and gender alone; the person's name and age play no part.
  const { home, days } = told(categoryId, gender);
  const block = (title: Both, detail: Both) => ({ Title: say(title, language), Detail: say(detail, language) });
  return [block(['المعيشة', 'Living'], home), block(['الحياة اليومية', 'Every day'], days)];
}
