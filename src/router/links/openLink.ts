import type { LinkOptions } from '../../actions/opening';
import type { Thunk } from '../../store/store';

export const openLink =
  (_link: string | null | undefined, _options: LinkOptions = {}): Thunk<Promise<void>> =>
  async () => {};
