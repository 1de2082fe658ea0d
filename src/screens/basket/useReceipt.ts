import { useCallback, useEffect, useState } from 'react';
import { BackHandler } from 'react-native';
import { type InvoiceParams, loadReceipt } from '../../checkout/receipt';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { sessionRecording } from '../../platform/sessionRecording';
import type { InvoiceLine } from '../../services/records/payment';

/** Of a paid checkout, the way back leads home. */
function useWayHome() {
  const { navigate } = useNavigation();
  useEffect(() => {
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      navigate('MainPage');
      return true;
    });
    return () => backKey.remove();
  }, [navigate]);
}

export function useReceipt({ item, defferedDeepLink = false }: InvoiceParams) {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(true);
  const [lines, setLines] = useState<readonly InvoiceLine[]>([]);
  const { ReceiptId = '', PayementType, amount } = item;
  useWayHome();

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
