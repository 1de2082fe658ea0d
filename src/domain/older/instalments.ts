import type { Id } from '../../services/records/replies';
import { request } from '../../store/request';
import { numberRows } from '../common/pickerRows';

/** The months to choose from, and the least down payment. */
export const fetchProjectInstalmentOptions = request(
  'PAYMENTINSTALLMENTSACTIONS_FETCH',
  ({ api }) => api.GetProjectInstalmentOptions,
  ({ Data }) => ({
    projectInstalmentOptions: {
      ...Data,
      Months: numberRows(Data?.Months),
      MyMinimumDeposit: String(Data?.MinimumDeposit),
    },
  }),
  { accepts: ({ Success, Data }) => Success && Data },
);

export const submitCalcProjectInstalments = request(
  'PAYMENTINSTALLMENTSCULATIONS_FETCH',
  ({ api }) =>
    (ItemId: Id, Deposit: number, SelectedInstalmentMonth: number, SuggestedBudget: number) =>
      api.CalcProjectInstalments({
        ItemId,
        LanguageId: api.language,
        Deposit,
        SelectedInstalmentMonth,
        SuggestedBudget,
      }),
  ({ Data }) => ({ projectInstalmentCalculations: Data }),
  { accepts: ({ Success }) => Success },
);
