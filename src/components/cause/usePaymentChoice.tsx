import { useState } from 'react';
import { donationTypes } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import type { DonationItem } from '../../services/records/catalogue';
import { useSheet } from '../sheet/Sheet';
import { PaymentChoice } from './PaymentChoice';

/** Lets the donor choose how to pay a large private project before the donation page opens. */
export function usePaymentChoice() {
  const { navigate } = useNavigation();
  const sheet = useSheet();
  const [item, setItem] = useState<DonationItem>();
  return {
    ask(chosen: DonationItem) {
      setItem(chosen);
      sheet.open();
    },
    sheet: item && (
      <PaymentChoice
        {...sheet.props}
        onPayInFull={() =>
          navigate('AddToBasket', { DonationType: donationTypes.privateProject, item, MotivatorID: item.MotivatorID })
        }
        onPayByInstalments={() => navigate('Installement', { item })}
      />
    ),
  };
}
