import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '../../../assets/icons';
import { target } from '../../../components/IconButton';
import { IconTile } from '../../../components/IconTile';
import { LoadingSpinner } from '../../../components/motion/LoadingSpinner';
import { Picture } from '../../../components/Picture';
import { Touch } from '../../../components/Touch';
import { createAttempt } from '../../../domain/giving/press/attempt';
import { addSuggestion, ONE_TAP, removeSuggestion } from '../../../domain/giving/suggestions';
import { useAppDispatch } from '../../../hooks/store';
import { useQueue } from '../../../hooks/useQueue';
import { controlName } from '../../../localization/controlName';
import { legacyStrings } from '../../../localization/legacyStrings';
import { appStrings } from '../../../localization/strings';
import { sessionRecording } from '../../../platform/sessionRecording';
import type { SuggestedAccount } from '../../../services/records/payment';
import { alpha, Colors } from '../../../theme/colors';
import { Box, Text } from '../../../theme/kit';

/** The lines that the donor has added here, one after the other. */
function useLines(account: SuggestedAccount) {
  const dispatch = useAppDispatch();
  const [isBusy, run] = useQueue();
  const [attempt] = useState(createAttempt);
  const lines = useRef<readonly string[]>([]);
  const [count, setCount] = useState(0);
  function hold(held: readonly string[]) {
    lines.current = held;
    setCount(held.length);
  }
  const report = (deed: 'add' | 'delete') =>
    sessionRecording.logEvent('Recommend for you', { CategoryName: account.AppearAs, AddToCartIcon: deed });

  return {
    count,
    isBusy,
    add: () =>
      run(async () => {
        report('add');
        const ids = await dispatch(addSuggestion(account, attempt, lines.current.length === 0));
        if (ids) hold([...lines.current, ids]);
      }),
    remove: () =>
      run(async () => {
        report('delete');
        const [oldest, ...others] = lines.current;
        if (oldest && (await dispatch(removeSuggestion(account, oldest)))) hold(others);
      }),
  };
}

interface StepProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

const Step = ({ icon, label, onPress }: StepProps) => (
  <Touch {...target} label={label} onPress={onPress}>
    <IconTile icon={icon} size={32} isRound />
  </Touch>
);

/** An account to which one tap gives. */
export function Suggestion({ account }: { account: SuggestedAccount }) {
  const { count, isBusy, add, remove } = useLines(account);
  const { AppearAs: name } = account;
  return (
    <Box width={WIDTH}>
      <Box style={styles.picture}>
        <Picture source={account.Image} contentFit="cover" transition={150} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
        <Text variant="bodyMeduim" color="White" numberOfLines={2}>
          {name}
        </Text>
      </Box>
      <Box style={styles.bar}>
        <Text variant="title_1_SemiBold" flex={1} numberOfLines={1}>
          {ONE_TAP} <Text variant="Caption_1_Regular">{appStrings.addToBasket.QAR}</Text>
        </Text>
        {count > 0 && (
          <Step
            icon={count > 1 ? 'minus' : 'trash'}
            label={controlName(appStrings.checkout.remove, name)}
            onPress={remove}
          />
        )}
        {(count > 0 || isBusy) && (
          <Box minWidth={20} alignItems="center" aria-live="polite">
            {isBusy ? <LoadingSpinner size={18} /> : <Text variant="bodyMeduim">{count}</Text>}
          </Box>
        )}
        <Step icon="plus" label={controlName(legacyStrings.addToBasket, name)} onPress={add} />
      </Box>
    </Box>
  );
}

const WIDTH = 210;
const shade = [alpha(Colors.SecondaryDark, 0), alpha(Colors.SecondaryDark, 0.75)] as const;

const styles = StyleSheet.create({
  picture: {
    height: 124,
    padding: 16,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: Colors.Gray_3,
  },
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 16,
    paddingEnd: 6,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.Gray_2,
    borderBottomStartRadius: 16,
    borderBottomEndRadius: 16,
  },
});
