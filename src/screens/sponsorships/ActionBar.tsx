/*
 * Draws one button for each way to pay and starts that payment for the persons it was given. The
 * list of actions comes from personActions; isJoint narrows it, picks the longer caption and is
 * handed on to startPayment.
 */
import { IconWithBadge } from '../../components/IconWithBadge';
import { FootBar } from '../../components/page/FootBar';
import { Touch } from '../../components/Touch';
import { useAppDispatch } from '../../hooks/store';
import { wholeWords } from '../../platform/wholeWords';
import type { sponsoredItem } from '../../services/records/commitments';
import { Text } from '../../theme/kit';
import { personActions, startPayment } from './actions';

interface ActionBarProps {
  persons: readonly sponsoredItem[];
  /** For all that are selected together. */
  isJoint?: boolean;
}

/** The ways to pay for the sponsored, at the foot of a page. */
export function ActionBar({ persons, isJoint = false }: ActionBarProps) {
  const dispatch = useAppDispatch();
  // An action marked isSingle is dropped for a joint payment and kept otherwise, even if persons
  // holds several.
  const actions = personActions.filter(({ isSingle }) => !(isJoint && isSingle));
  return (
    <FootBar flexDirection="row" gap="ss" paddingHorizontal="s">
      {actions.map(action => {
        // Without a brief the caption serves for both. The badge adds count over the persons, so 2
        // and 3 give 5; a joint bar or an action without count gets no figure.
        const { icon, caption, brief = caption, count } = action;
        return (
          <Touch
            key={icon}
            onPress={() => dispatch(startPayment(action, persons, isJoint))}
            flex={1}
            alignItems="center"
            minHeight={56}
            gap="ss"
            style={wholeWords}
          >
            <IconWithBadge
              icon={icon}
              color="Primary"
              badge={isJoint ? undefined : count && persons.reduce((sum, person) => sum + count(person), 0)}
            />
            <Text variant="Caption_1_Meduim" textAlign="center" numberOfLines={2}>
              {isJoint ? caption() : brief()}
            </Text>
          </Touch>
        );
      })}
    </FootBar>
  );
}
