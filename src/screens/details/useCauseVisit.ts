import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type DonationKind, kindRow } from '../../domain/common/kinds';
import { inLanguage, trackScreen } from '../../platform/reports';

/** Reports which kind of cause is read, and how far down. Gives the page's name for further reports. */
export function useCauseVisit(kind: DonationKind, screen: number): string {
  const isFocused = useIsFocused();
  const pageName = inLanguage(`Details ${kindRow(kind)?.reports.page}_{language}`);
  const place = `${pageName}_Screen ${screen}`;
  useEffect(() => {
    if (isFocused) trackScreen({ recording: place, analytics: place });
  }, [isFocused, place]);
  useEffect(() => trackScreen({ marketing: pageName }), [pageName]);
  return pageName;
}
