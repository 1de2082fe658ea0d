import { type InvoiceParams, loadReceipt } from '../../domain/checkout/receipt';
import { useAppDispatch } from '../../hooks/store';
import { useBackKey } from '../../hooks/useBackKey';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';

/** The lines of a receipt. Without any, there is none yet. */
export function useReceipt(params: InvoiceParams) {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  // Of a paid checkout, the way back leads home.
  useBackKey(true, () => navigate('Main'));

  return useLoaded(async () => {
    const lines = await dispatch(loadReceipt(params));
    return lines.length > 0 ? lines : undefined;
  });
}
