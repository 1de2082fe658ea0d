import { settings } from '../settings';

/** Sums of money are kept to two decimals; an exact half (1.005) goes away from zero whatever its binary form. */
export function roundMoney(amount: number): number {
  const hundredths = Number(`${Math.abs(amount)}e2`);
  const rounded = Math.round(Number.isNaN(hundredths) ? Math.abs(amount) * 100 : hundredths) / 100;
  return amount < 0 && rounded > 0 ? -rounded : rounded;
}

/** An amount as donors read it: "1,234.50", "1,234"; nothing shows as 0. */
export function amountWithCama(amount?: number | null): string | number {
  if (!amount) return 0;
  const [whole = '', decimals] = roundMoney(amount).toFixed(2).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return decimals === '00' ? grouped : `${grouped}.${decimals}`;
}

/** Digits typed on an Arabic or Persian keyboard become 0 to 9; every other character stays. */
export const latinDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) & 0xf));

/** The whole number that the digits of a typed text form. */
export const onlyDigit = (text: string): number => Number(text.replace(/[^0-9]/g, ''));

export const numberValidation = (text: string): boolean => /^[0-9]*$/.test(text);

export const getCountryFlag = (countryId: number | string): string =>
  `${settings.imagesUrl}exportpath/CountryImages/${countryId}.png`;
