import type { Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';

interface Tracked {
  parentScreen?: string;
  screen: string;
  search?: string;
  details: string;
  /** The main fields of the line, in their order. */
  sent: object;
  request: string;
}

/** Tells the charity's staff, in a line's `Remarks`, which page and which request it came from. */
export const trackingRemark = ({
  parentScreen = 'NA',
  screen,
  search = 'NONE',
  details,
  sent,
  request,
}: Tracked): string =>
  `|PS|${parentScreen}|LS|${screen}|SC|${search}|DO|${JSON.stringify({ Details: details })}|SO|${JSON.stringify(sent)}|RQ|${request}`;

export const insertRequestName = ({ getState }: Pick<Run, 'getState'>): string =>
  isSignedIn(getState()) ? 'DonorBasket/InsertWithValidation' : 'Basket/InsertForUnregisteredDonor';
