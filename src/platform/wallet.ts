import { appStrings } from '../localization/strings';
import { settings } from '../settings';
import { showAlert } from './alert';
import { report } from './preview';

export interface WalletPayment {
  /** What the service hands to the bank; absent when the wallet gave none. */
  token?: string;
  /** Tells the wallet's own sheet how the payment ended. */
  complete(isPaid: boolean): Promise<void>;
}

/** Apple Pay or Google Pay. */
export interface Wallet {
  /** Whether this build can take payments by wallet at all. */
  isAvailable: boolean;
  /** Whether the donor's wallet holds a card that can pay. */
  canPay(): Promise<boolean>;
  /** Shows the wallet's sheet for an amount in QAR; nothing when the donor closes it. */
  pay(amount: number): Promise<WalletPayment | undefined>;
}

const name = settings.previewOs === 'ios' ? 'Apple Pay' : 'Google Pay';

const ask = (amount: number) =>
  new Promise<boolean>(answer =>
    showAlert(name, `Halvera · ${amount} ${appStrings.CartStrings.qar}`, [
      { text: appStrings.CartStrings.Cancel, style: 'cancel', onPress: () => answer(false) },
      { text: appStrings.checkout.pay, onPress: () => answer(true) },
    ]),
  );

export const wallet: Wallet = {
  isAvailable: true,
  canPay: async () => true,
  async pay(amount) {
    report('wallet', 'pay', amount);
    if (!(await ask(amount))) return undefined;
    return { token: `preview-wallet ${Date.now()}`, complete: async isPaid => report('wallet', 'complete', isPaid) };
  },
};
