import { request } from '../../store/request';

/** The donor's recurring gifts: those that run, and the others. */
export const fetchMyDeductions = request(
  'MYDEDUCTIONS_FETCH',
  ({ api }) => api.GetDonorSponsorShipsMonthlyPayment,
  deductions => ({
    myActiveDeductions: deductions.filter(({ IsActive }) => IsActive),
    myInActiveDeductions: deductions.filter(({ IsActive }) => !IsActive),
  }),
);
