/*
 * Builds a thunk that does nothing, whatever tile or options it gets.
 */
import type { IconOptions } from '../../actions/opening';
import type { DonationIcon } from '../../services/records/catalogue';
import type { Thunk } from '../../store/store';

export const openIcon =
  (_icon: DonationIcon, _options: IconOptions = {}): Thunk =>
  () => {};
