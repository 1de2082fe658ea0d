import { useCallback, useEffect, useState } from 'react';
import { type InvoiceParams, loadReceipt } from '../../domain/checkout/receipt';
import { useAppDispatch } from '../../hooks/store';
import { useBackKey } from '../../hooks/useBackKey';
import { useNavigation } from '../../hooks/useNavigation';
import { sessionRecording } from '../../platform/sessionRecording';
import type { InvoiceLine } from '../../services/records/payment';

export function useReceipt({ item, defferedDeepLink = false }: InvoiceParams) {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(true);
  const [lines, setLines] = useState<readonly InvoiceLine[]>([]);
  const { ReceiptId = '', PayementType, amount } = item;
  const { navigate } = useNavigation();
  // Of a paid checkout, the way back leads home.
  useBackKey(true, () => navigate('MainPage'));

  const load = useCallback(async () => {
    setLoading(true);
    setLines(await dispatch(loadReceipt(ReceiptId, defferedDeepLink)));
    setLoading(false);
  }, [dispatch, ReceiptId, defferedDeepLink]);
  useEffect(() => void load(), [load]);

  useEffect(() => {
    if (PayementType && amount)
      sessionRecording.logEvent('purchase completed', { method: 'Debit card', amount, DonationIds: '' });
  }, [PayementType, amount]);

  return { lines, isLoading, load };
}
