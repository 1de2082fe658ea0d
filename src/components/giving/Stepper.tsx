import type { ReactNode } from 'react';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { RoundButton } from './RoundButton';

interface StepperProps {
  count: number;
  setCount: (count: number) => void;
  /** Where it goes no lower. */
  least?: number;
  /** The count, as the page draws it. */
  children: ReactNode;
}

/** One less or one more. */
export const Stepper = ({ count, setCount, least = 0, children }: StepperProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="center" gap="l">
    <RoundButton
      icon="minus"
      label={appStrings.kit.less}
      size={48}
      disabled={count <= least}
      onPress={() => setCount(count - 1)}
    />
    {children}
    <RoundButton icon="plus" label={appStrings.kit.more} size={48} onPress={() => setCount(count + 1)} />
  </Box>
);
