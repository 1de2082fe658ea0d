/*
 * Picks the figures shown for a cause and words them: a sponsorship is told through the person,
 * everything else through the project. Both paths build their entries with `figure`, so an unknown
 * value becomes a dash and keeps its place in the row. Labels come from the strings, except for a
 * few Arabic words chosen where the layout runs from right to left.
 */
import type { IconName } from '../../assets/icons';
import type { Figure } from '../../domain/common/figure';
import { type DonationKind, donationTypes } from '../../domain/common/kinds';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { ProjectItem } from '../../services/records/catalogue';

/** Arabic counts months in the singular, the dual and, from three to ten, the plural. */
function returnMonthsLabel(months: number): string {
  // The dual stands without its number's help, so 2 is handled first; 5 takes the plural, while 1,
  // 11 and 0 take the singular.
  if (months === 2) return 'شهرين';
  return months >= 3 && months <= 10 ? 'شهور ' : 'شهر';
}

/** "14/05/2014"; nothing for a date that can't be read. */
function dayMonthYear(date: string | undefined): string | undefined {
  // The date is cut out of the text and not parsed into a Date, so no time zone can shift the day:
  // "2014-05-04T00:00:00" gives "04/05/2014". Without a match the empty array leaves `year`
  // undefined, and that is returned.
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(date ?? '') ?? [];
  return year && `${day}/${month}/${year}`;
}

/**
 * A 0 or an empty string also becomes "--", not just undefined. The unit is kept either way.
 */
const figure = (icon: IconName, title: string, number: string | number | undefined, unit = ''): Figure => ({
  icon,
  title,
  number: number || '--',
  unit,
});

/**
 * The default of 0 gives `returnMonthsLabel` a number to work with; `figure` then shows that 0 as
 * "--".
 */
function ofProject({ NoOfBeneficiary, ExpectedDuration = 0, TemplateId }: ProjectItem): Figure[] {
  const { benefeciaries, person, implementationPeriod, months, templateNo } = appStrings.donationDetails;
  return [
    figure('people', benefeciaries, NoOfBeneficiary, person),
    figure('clock', implementationPeriod, ExpectedDuration, isRTL ? returnMonthsLabel(ExpectedDuration) : months),
    figure('document', templateNo, TemplateId),
  ];
}

/**
 * The school figure appears under full coverage only; its value is a fixed "yes", since the record
 * holds no text for it.
 */
function ofPerson(record: ProjectItem): Figure[] {
  const { type, gender, country, birthdate, myLanguage } = appStrings.donationDetails;
  const orphanSchool = figure('building', appStrings.projects.orphanage, isRTL ? 'نعم' : 'true');
  return [
    figure('heart', type, record.CategoryName),
    ...(record.IsFullCoverage ? [orphanSchool] : []),
    figure('profile', gender, record.Sex),
    figure('globe', country, record.CountryName),
    figure('calendar', birthdate, dayMonthYear(record.DateOfBirth)),
    figure('message', myLanguage, record.CountryLanguageName),
  ];
}

/** The figures that tell most about a cause. */
export const factsOf = (record: ProjectItem, kind: DonationKind): Figure[] =>
  kind === donationTypes.sponsorship ? ofPerson(record) : ofProject(record);
