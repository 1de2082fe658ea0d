import { useEffect } from 'react';
import { type InvoiceParams, loadReceipt } from '../../domain/checkout/receipt';
import { useAppDispatch } from '../../hooks/store';
import { useBackKey } from '../../hooks/useBackKey';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { sessionRecording } from '../../platform/sessionRecording';

/** The lines of a receipt. Without any, there is none yet. */
export function useReceipt({ item, defferedDeepLink = false }: InvoiceParams) {
  const dispatch = useAppDispatch();
  const { ReceiptId = '', PayementType, amount } = item;
  const { navigate } = useNavigation();
  // Of a paid checkout, the way back leads home.
  useBackKey(true, () => navigate('MainPage'));

  useEffect(() => {
    if (PayementType && amount)
      sessionRecording.logEvent('purchase completed', { method: 'Debit card', amount, DonationIds: '' });
  }, [PayementType, amount]);

  return useLoaded(`${ReceiptId}`, async () => {
    const lines = await dispatch(loadReceipt(ReceiptId, defferedDeepLink));
    return lines.length > 0 ? lines : undefined;
  });
}
