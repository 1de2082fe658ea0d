import { appStrings } from '../src/localization/strings';
import type { Donor } from './donor';

/** Amal's number, as her profile has it. */
export const knownSender = '+974 33123456';

/** A code shows that the phone is the donor's, where no profile does. */
export async function proveSender({ press, fill, sees }: Donor, phone: string) {
  const { addToBasket, componentsStrings } = appStrings;
  await fill(`${addToBasket.senderPhone} *`, phone);
  await press(addToBasket.sendOtp);
  await fill(componentsStrings.enterTheCode, '123456');
  await press(componentsStrings.verifyPhoneNumber);
  await sees(`+974 ${phone}`);
}

export async function finishForm({ control, press }: Donor) {
  const { agreeToThe, done } = appStrings.addToBasket;
  await control('checkbox', new RegExp(`^${agreeToThe.trim()}`)).click();
  await press(done);
}
