import Svg, { Path } from 'react-native-svg';
import { Icon } from '../../components/Icon';
import type { MethodMark } from '../../domain/checkout/methods';
import { Box, Text } from '../../theme/kit';

interface Stroke {
  d: string;
  color?: string;
  pen?: number;
}

/** The signs of the wallets, on a grid of 24; without a colour they take that of the text beside them. */
const signs: Record<'applePay' | 'googlePay', Stroke[]> = {
  applePay: [
    {
      d: 'M16.2 12.6c0-2.2 1.8-3.3 1.9-3.4-1-1.5-2.6-1.7-3.2-1.7-1.3-.1-2.6.8-3.3.8-.7 0-1.7-.8-2.9-.8-1.5 0-2.8.9-3.6 2.2-1.5 2.7-.4 6.6 1.1 8.8.7 1 1.6 2.2 2.7 2.2 1.1 0 1.5-.7 2.8-.7s1.7.7 2.8.7 1.9-1.1 2.6-2.1c.8-1.2 1.2-2.4 1.2-2.4s-2.1-.9-2.1-3.6Zm-2.1-6.4c.6-.7 1-1.7.9-2.7-.8 0-1.9.6-2.5 1.3-.5.6-1 1.6-.9 2.6.9.1 1.9-.5 2.5-1.2Z',
    },
  ],
  googlePay: [
    { d: 'M12 11h7.6a7.8 7.8 0 0 1-2.5 6.7', color: '#4285F4', pen: 3 },
    { d: 'M17.1 17.7A7.8 7.8 0 0 1 5 15.3', color: '#34A853', pen: 3 },
    { d: 'M5 15.3a7.8 7.8 0 0 1 0-6.6', color: '#FBBC05', pen: 3 },
    { d: 'M5 8.7a7.8 7.8 0 0 1 12.3-2.2', color: '#EA4335', pen: 3 },
  ],
};

const latin = { fontFamily: 'FiraSans-Medium', fontSize: 17, lineHeight: 22 };

const WalletMark = ({ name, isOnDark }: { name: keyof typeof signs; isOnDark: boolean }) => (
  <Box flexDirection="row" alignItems="center" style={{ direction: 'ltr', gap: 3 }}>
    <Svg width={18} height={18} viewBox="0 0 24 24" aria-hidden>
      {signs[name].map(({ d, color, pen }) => (
        <Path
          key={d}
          d={d}
          fill={pen ? 'none' : isOnDark ? 'white' : 'black'}
          stroke={pen ? color : undefined}
          strokeWidth={pen}
        />
      ))}
    </Svg>
    <Text color={isOnDark ? 'White' : 'Black'} style={latin} aria-hidden>
      Pay
    </Text>
  </Box>
);

const Visa = () => (
  <Box width={48} height={30} borderRadius="s" alignItems="center" justifyContent="center" backgroundColor="Secondary">
    <Text color="White" aria-hidden style={{ ...latin, fontSize: 13, fontStyle: 'italic' }}>
      VISA
    </Text>
  </Box>
);

const Sign = ({ icon }: { icon: 'card' | 'wallet' | 'cash' }) => (
  <Box
    width={48}
    height={30}
    borderRadius="s"
    alignItems="center"
    justifyContent="center"
    backgroundColor="Primary_100"
  >
    <Icon name={icon} size={22} color="Primary" />
  </Box>
);

/** The picture of a way to pay. */
export function PaymentMark({ mark, isOnDark = false }: { mark: MethodMark; isOnDark?: boolean }) {
  if (mark === 'applePay' || mark === 'googlePay') return <WalletMark name={mark} isOnDark={isOnDark} />;
  if (mark === 'visa') return <Visa />;
  return <Sign icon={mark === 'debit' ? 'wallet' : mark} />;
}
