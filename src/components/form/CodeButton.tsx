import type { ComponentProps } from 'react';
import { useTimer } from '../../contexts/Timer';
import { DonateButton } from '../DonateButton';

/** Has a code sent. While it is off for that, it tells the seconds, and draws them without the page around it. */
export function CodeButton(button: ComponentProps<typeof DonateButton>) {
  const secondsLeft = useTimer(({ countDownTime }) => countDownTime);
  return <DonateButton {...button} showActivationCodeTimer={secondsLeft > 0} activationCodeTimer={secondsLeft} />;
}
