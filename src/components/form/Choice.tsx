import type { ComponentProps } from 'react';
import { wholeWords } from '../../platform/wholeWords';
import { Text } from '../../theme/kit';
import type { TextVariant } from '../../theme/theme';
import { Touch } from '../Touch';

interface ChoiceProps extends Omit<ComponentProps<typeof Touch>, 'children'> {
  text: string;
  isChosen: boolean;
  /** The choice can be taken back; otherwise one of its row is always chosen. */
  isToggle?: boolean;
  textVariant?: TextVariant;
}

/** One of a few amounts, counts or words side by side. */
export const Choice = ({ text, isChosen, isToggle = false, textVariant = 'title_3_Meduim', ...touch }: ChoiceProps) => (
  <Touch
    {...(isToggle ? { isChosen } : { accessibilityRole: 'radio', 'aria-checked': isChosen })}
    flex={1}
    minHeight={48}
    alignItems="center"
    justifyContent="center"
    borderRadius="m"
    borderWidth={1}
    borderColor="Primary"
    backgroundColor={isChosen ? 'Primary' : 'White'}
    style={wholeWords}
    {...touch}
  >
    <Text variant={textVariant} color={isChosen ? 'White' : 'Primary'} numberOfLines={1}>
      {text}
    </Text>
  </Touch>
);
