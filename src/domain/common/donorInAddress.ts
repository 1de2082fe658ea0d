/** What an address holds, also inside others, in plain small letters. Browsers read over tabs and line ends. */
export function plain(text: string): string {
  const decoded = text
    .replace(/[\t\n\r]/g, '')
    .replace(/%([2-7][\da-f])/gi, (_all, code) => String.fromCharCode(Number.parseInt(code, 16)));
  return decoded === text ? text.toLowerCase() : plain(decoded);
}

/** By these names the charity's pages know a donor. */
const NAMES_DONOR = /[?&;#](auth|donorid)=/;

export const namesDonor = (address: string): boolean => NAMES_DONOR.test(plain(address));

/** The page of the charity's site that signs a donor in. */
export const SIGN_ON = 'account/singlesignon';

export const leadsToSignOn = (address: string): boolean => plain(address).includes(SIGN_ON);

/** The address without those of its parameters. */
export function withoutParameters(address: string, isUnwanted: (parameter: string) => boolean): string {
  const [page = '', ...parameters] = address.split(/(?=[?&#])/);
  const kept = parameters.filter(parameter => !isUnwanted(parameter));
  // The first that is left takes the place of the first.
  return page + kept.join('').replace(/^&/, parameters[0]?.charAt(0) ?? '');
}
