import Svg, { Path, Rect } from 'react-native-svg';
import type { MethodMark } from '../../checkout/methods';
import { Icon } from '../../components/Icon';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';

const APPLE =
  'M13.6 12.2c0-1.9 1.5-2.8 1.6-2.9-.9-1.3-2.2-1.4-2.7-1.5-1.1-.1-2.2.7-2.8.7-.6 0-1.5-.7-2.4-.6-1.3 0-2.4.7-3.1 1.8-1.3 2.3-.3 5.7 1 7.5.6.9 1.4 1.9 2.3 1.9 1 0 1.3-.6 2.4-.6s1.4.6 2.4.6 1.6-.9 2.2-1.8c.7-1 1-2 1-2.1-.1 0-1.9-.7-1.9-3Zm-1.8-5.5c.5-.6.8-1.5.7-2.3-.7 0-1.6.5-2.1 1.1-.5.5-.9 1.4-.8 2.2.8.1 1.7-.4 2.2-1Z';
const PAY =
  'M20 18V6.5h4.2a3.5 3.5 0 0 1 0 7H20m11 4.4V16m0-1.6c-.8-.5-4.8-1-4.8 1.4 0 2.6 4.8 2.7 4.8-.8 0-3.4-3-3.6-4.4-2m7.4-1.5 3 6.6m3-6.6-3.8 9c-.4 1-1 1.4-2.2 1.2';

const Pay = ({ color }: { color: string }) => (
  <Path d={PAY} fill="none" stroke={color} strokeWidth={1.7} strokeLinecap="round" strokeLinejoin="round" />
);

const GOOGLE: [color: string, d: string][] = [
  ['#4285F4', 'M10 11.2h5.2a5.3 5.3 0 0 1-1.7 4.7'],
  ['#34A853', 'M13.5 15.9a5.4 5.4 0 0 1-8.2-1.6'],
  ['#FBBC05', 'M5.3 14.3a5.4 5.4 0 0 1 0-5'],
  ['#EA4335', 'M5.3 9.3a5.4 5.4 0 0 1 8.2-1.4'],
];

const ink = (isOnDark: boolean) => (isOnDark ? Colors.White : Colors.Black);

const ApplePay = ({ isOnDark }: { isOnDark: boolean }) => (
  <Svg width={44} height={24} viewBox="0 0 44 24" aria-hidden>
    <Path d={APPLE} fill={ink(isOnDark)} />
    <Pay color={ink(isOnDark)} />
  </Svg>
);

const GooglePay = ({ isOnDark }: { isOnDark: boolean }) => (
  <Svg width={44} height={24} viewBox="0 0 44 24" aria-hidden>
    {GOOGLE.map(([color, d]) => (
      <Path key={color} d={d} fill="none" stroke={color} strokeWidth={2.2} />
    ))}
    <Pay color={ink(isOnDark)} />
  </Svg>
);

const Visa = () => (
  <Svg width={44} height={24} viewBox="0 0 44 24" aria-hidden>
    <Rect x={0.5} y={0.5} width={43} height={23} rx={5} fill="#1A1F71" />
    <Path
      d="m9.5 7.5 2.4 9 4-9m3 0-1.7 9m9-8.2c-1.6-1.2-4.6-.9-4.6 1 0 2 3.6 1.7 3.6 3.7 0 2.2-3.4 2.4-5 1.2m8.4 2.3 4.2-9 1.6 9m-4.1-3h3.6"
      fill="none"
      stroke={Colors.White}
      strokeWidth={2}
      strokeLinejoin="round"
    />
  </Svg>
);

const Line = ({ name }: { name: 'card' | 'wallet' | 'cash' }) => (
  <Box
    width={44}
    height={30}
    borderRadius="s"
    alignItems="center"
    justifyContent="center"
    backgroundColor="Primary_100"
  >
    <Icon name={name} size={22} color="Primary" />
  </Box>
);

interface PaymentMarkProps {
  mark: MethodMark;
  isOnDark?: boolean;
}

/** The picture of a way to pay. */
export function PaymentMark({ mark, isOnDark = false }: PaymentMarkProps) {
  if (mark === 'applePay') return <ApplePay isOnDark={isOnDark} />;
  if (mark === 'googlePay') return <GooglePay isOnDark={isOnDark} />;
  if (mark === 'visa') return <Visa />;
  return <Line name={mark === 'debit' ? 'wallet' : mark} />;
}
