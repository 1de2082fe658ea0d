/** Where links lead to causes of the stand-in service. */
export const well = 'DonationDetails/40001/4/101/false';
export const fund = 'DonationDetails/1201/3/613/false';
export const child = 'DonationDetails/80001/1/101/false';
