import type { Run } from '../../store/run';
import type { RootState } from '../../store/store';
import { cartPropChanged } from './basket';

type Name = 'sentOrders' | 'waitingDonations';

/** What the app knows of the basket beyond its lines: the store has it at hand, and the device remembers it. */
export function keptList<List extends Name>(name: List) {
  type Items = NonNullable<RootState['cart'][List]>;
  const known = ({ getState }: Run) => getState().cart[name] as Items | undefined;
  const learn = (run: Run, items: Items) => run.dispatch(cartPropChanged(name, items));

  /** What can't be read as a list counts as an empty one: it keeps nobody from giving. */
  function parse(kept: string | null): Items {
    let items: unknown;
    try {
      items = JSON.parse(kept ?? '[]');
    } catch {
      items = [];
    }
    return (Array.isArray(items) ? items : []) as unknown as Items;
  }

  async function read(run: Run): Promise<Items> {
    const items = known(run) ?? parse(await run.storage.get(name).catch(() => null));
    // Another look may have been faster, and something has changed since.
    if (!known(run)) learn(run, items);
    return known(run) ?? items;
  }

  return {
    read,
    async change(run: Run, to: (items: Items) => Items): Promise<void> {
      const items = await read(run);
      const changed = to(known(run) ?? items);
      learn(run, changed);
      await run.storage.set(name, JSON.stringify(changed)).catch(() => undefined);
    },
  };
}
