import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { checkoutOf, isSupport, knownLines, linesOf, mayGuestPay } from '../../domain/checkout/basketLines';
import { dropLine, dropSupport, removeLine, removeLines } from '../../domain/checkout/removal';
import { fetchCart, idOf, rereadBasket } from '../../domain/giving/basket';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useAppReturn } from '../../hooks/useAppReturn';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { attribution } from '../../platform/attribution';
import type { BasketLine } from '../../services/records/basket';
import { donorIdOf, generalData } from '../../store/selectors';
import { CHECKOUT } from '../../store/visit';

/**
 * Loads the basket when it opens and whenever it comes back to the front, or the app does. Only a donor who returns from
 * paying finds it as it was, unless something has been added, or somebody has signed in.
 */
function useLoading() {
  const dispatch = useAppDispatch();
  const { dataSelected, cartNumber, cartFetching, isUnreachable = false } = useAppSelector(({ cart }) => cart);
  const donorId = useAppSelector(donorIdOf);
  const visit = useRef({ isFirst: true, isPaying: false, donorId });

  const load = () => {
    visit.current.donorId = donorId;
    void dispatch(fetchCart('visit'));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, before anything older is drawn
  useLayoutEffect(load, []);
  useScreenFocus(() => {
    const { isFirst, isPaying, donorId: owner } = visit.current;
    visit.current.isFirst = false;
    visit.current.isPaying = false;
    const isUnchanged = owner === donorId && cartNumber === dataSelected.length && cartNumber > 0;
    if (!isFirst && !(isPaying && isUnchanged)) load();
  });
  useAppReturn(() => {
    if (isUnreachable) load();
    else if (!cartFetching) void dispatch(rereadBasket());
  });

  const lines = useMemo(() => knownLines(dataSelected), [dataSelected]);
  const leaveToPay = () => {
    visit.current.isPaying = true;
  };
  return { lines, isLoading: cartFetching, isUnreachable, load, leaveToPay };
}

/** The lines whose removal is on the way: nobody pays for them any more. */
function useRemovals(lines: readonly BasketLine[]) {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const [leaving, setLeaving] = useState<readonly string[]>([]);
  const dropped = useRef(new Set<string>());

  // These functions stay the same all along: a line is only drawn again when it changes itself.
  const { during, ...removals } = useMemo(() => {
    async function during(gone: readonly BasketLine[], removal: Promise<unknown>) {
      const ids = gone.map(idOf);
      setLeaving(all => [...all, ...ids]);
      await removal;
      setLeaving(all => all.filter(id => !ids.includes(id)));
    }
    return {
      during,
      drop: (line: BasketLine) => void during([line], dispatch(dropLine(line))),
      remove: (line: BasketLine) => void during([line], dispatch(removeLine(line))),
      removeAll: (chosen: readonly BasketLine[]) => void during(chosen, dispatch(removeLines(chosen))),
    };
  }, [dispatch]);

  /** While it is being paid for it stays; the next load of the basket asks again. */
  async function clearSupport(line: BasketLine) {
    dropped.current.add(idOf(line));
    if (!(await dispatch(dropSupport(line)))) dropped.current.delete(idOf(line));
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load of the basket is looked at once
  useEffect(() => {
    const left = lines.find(line => isSupport(line) && !dropped.current.has(idOf(line)));
    // The checkout still needs it, and another basket may lie over this one.
    if (left && isInFront) void during([left], clearSupport(left));
  }, [lines, isInFront]);

  return { leaving, ...removals };
}

export function useBasket() {
  const { navigate } = useNavigation();
  const { lines, leaveToPay, ...loading } = useLoading();
  const { leaving, ...removals } = useRemovals(lines);
  /** Ids, in the order of their selection; absent outside select mode. */
  const [selection, setSelection] = useState<readonly string[]>();
  const isGuest = useAppSelector(state => donorIdOf(state) === null);
  const maximum = useAppSelector(state => generalData(state).MaxGuestDonationAmount);

  const staying = lines.filter(line => !leaving.includes(idOf(line)));
  const selected = selection && linesOf(staying, selection);
  const inScope = selected ?? staying;

  const toggle = useCallback((line: BasketLine) => {
    const id = idOf(line);
    setSelection((ids = []) => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]));
  }, []);

  function pay() {
    attribution.trackEvent('checkout');
    leaveToPay();
    const checkout = checkoutOf(inScope);
    if (isGuest)
      navigate('LoginMainPage', {
        skipNavigationFrom: 'cartPage',
        ...checkout,
        isSkip: mayGuestPay(inScope, maximum),
      });
    else navigate(CHECKOUT, { ...checkout, checkBoxCredit: inScope.some(line => line.IsCreditSavingRequired) });
  }

  return {
    ...loading,
    ...removals,
    lines,
    leaving,
    selected,
    inScope,
    pay,
    toggle,
    select: () => setSelection([]),
    cancel: () => setSelection(undefined),
    selectAll: (isOn: boolean) => setSelection(isOn ? staying.map(idOf) : []),
    removeSelected() {
      removals.removeAll(inScope);
      setSelection(undefined);
    },
  };
}
