import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { IconName } from '../../assets/icons';
import { CountryFlag } from '../../components/cause/CountryFlag';
import { PersonPicture } from '../../components/cause/PersonPicture';
import { Checkbox } from '../../components/form/Checkbox';
import { Icon } from '../../components/Icon';
import { Money } from '../../components/Money';
import { MovingView } from '../../components/motion/MovingView';
import { Picture } from '../../components/Picture';
import { Surface, Touch } from '../../components/Touch';
import { lineTexts, partTexts, returnRecurentType } from '../../domain/checkout/line';
import { genderOf, portraitOf } from '../../domain/common/portrait';
import { idOf } from '../../domain/giving/basket';
import { controlName } from '../../localization/controlName';
import { appStrings } from '../../localization/strings';
import { clipped } from '../../platform/clipped';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { BasketLine } from '../../services/records/basket';
import { Colors } from '../../theme/colors';
import { getCountryFlag } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { useSwipe } from './useSwipe';

const BIN_WIDTH = 80;

// Drawn once for each row, not for each line that the row shows.
const bin = <Icon name="trash" />;

interface CartDonationItemProps {
  item: BasketLine;
  /** Select mode is on. */
  select: boolean;
  isSelected: boolean;
  /** The removal of this line is on the way. */
  isLeaving: boolean;
  onToggle: (line: BasketLine) => void;
  onRemove: (line: BasketLine) => void;
  /** Takes a line out that can't be paid any more. */
  onDrop: (line: BasketLine) => void;
}

function Thumbnail({ item, children }: { item: BasketLine; children?: ReactNode }) {
  const isPerson = Number(item.PaidThroughId) === projectTypesPaidThroughID.sponsorshipsProject;
  const { person, background } = portraitOf(Number(item.CategoryId), genderOf(item));
  return (
    <Box
      width={66}
      height={89}
      borderRadius="m"
      style={clipped}
      alignItems="center"
      justifyContent="center"
      backgroundColor={isPerson ? background : 'Gray_3'}
    >
      {isPerson ? (
        <PersonPicture name={person} size={62} />
      ) : (
        <Picture source={item.Image} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      {children}
    </Box>
  );
}

const Badge = ({ icon, text }: { icon: IconName; text?: string }) => (
  <Box flexDirection="row" alignItems="center" gap="ss">
    <Icon name={icon} size={14} color="Primary" />
    {text && (
      <Text variant="Caption_1_Regular" color="Primary">
        {text}
      </Text>
    )}
  </Box>
);

function Badges({ item }: { item: BasketLine }) {
  const { IsGift, IsMirel, IsRecurrent, ShowMirelIcon, DonationPeriodTypeId, IsMonths12 } = item;
  return (
    <>
      {ShowMirelIcon && <Badge icon="heart" text={appStrings.addToBasket.mirel} />}
      {IsGift && <Badge icon="gift" />}
      {IsRecurrent && <Badge icon="repeat" text={returnRecurentType(DonationPeriodTypeId, IsMonths12)} />}
      {(IsMirel || IsGift || IsRecurrent) && <Box width={1} height={14} backgroundColor="Gray_2" />}
    </>
  );
}

const Amount = ({ item }: { item: BasketLine }) => (
  <Box alignItems="flex-end">
    <Box flexDirection="row" alignItems="center" gap="s">
      <Badges item={item} />
      <Money variant="title_3_SemiBold" small="Caption_1_Regular" amount={item.Amount} />
    </Box>
    {partTexts(item).map(part => (
      <Text key={part} variant="Caption_1_Regular" color="Muted">
        {part}
      </Text>
    ))}
  </Box>
);

const Unavailable = ({ onPress }: { onPress: () => void }) => (
  <Touch
    label={`${appStrings.CartStrings.noAvailable}. ${appStrings.checkout.remove}`}
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    borderWidth={1}
    borderColor="Error"
    borderRadius="m"
    paddingHorizontal="m"
    height={44}
    marginTop="xs"
  >
    <Text variant="bodyRegular" color="ErrorText" flexShrink={1}>
      {appStrings.CartStrings.noAvailable}
    </Text>
    <Icon name="trash" size={20} color="Error" />
  </Touch>
);

/** One line of the basket. A swipe uncovers the bin, and so does a keyboard; a long press begins to select. */
export const CartDonationItem = memo(function CartDonationItem({
  item,
  select,
  isSelected,
  isLeaving,
  onToggle,
  onRemove,
  onDrop,
}: CartDonationItemProps) {
  const { gesture, shift, uncover, close } = useSwipe(BIN_WIDTH, idOf(item));
  const { title, description, country } = lineTexts(item);
  const canSelect = Boolean(item.IsAvailable);
  const toggle = () => onToggle(item);

  function remove() {
    close();
    onRemove(item);
  }

  return (
    <Box style={clipped} opacity={isLeaving ? 0.4 : 1} pointerEvents={isLeaving ? 'none' : 'auto'}>
      <GestureDetector gesture={gesture}>
        <MovingView style={{ transform: [{ translateX: shift }] }}>
          <Surface
            onLongPress={canSelect ? toggle : undefined}
            pressedOpacity={1}
            paddingHorizontal="l"
            paddingVertical="m"
          >
            <Box flexDirection="row" gap="m" opacity={canSelect ? 1 : 0.5}>
              <Thumbnail item={item}>
                {select && (
                  <Box style={styles.veil} alignItems="flex-end" padding="ss">
                    {canSelect && <Checkbox label={title ?? ''} value={isSelected} onChange={toggle} size={20} />}
                  </Box>
                )}
              </Thumbnail>
              <Box flex={1} justifyContent="space-between" gap="s">
                <Box gap="ss">
                  <Text variant="bodyMeduim" numberOfLines={2}>
                    {title}
                  </Text>
                  {description !== title && (
                    <Text variant="Caption_1_Regular" color="Muted" numberOfLines={2}>
                      {description}
                    </Text>
                  )}
                </Box>
                <Box flexDirection="row" alignItems="flex-end" justifyContent="space-between" flexWrap="wrap" gap="s">
                  <Box flexDirection="row" alignItems="center" gap="s" flexShrink={1}>
                    <CountryFlag source={getCountryFlag(item.CountryId ?? 0)} width={20} />
                    <Text variant="Caption_1_Regular" numberOfLines={1} flexShrink={1}>
                      {country}
                    </Text>
                  </Box>
                  <Box flexGrow={1}>
                    <Amount item={item} />
                  </Box>
                </Box>
              </Box>
            </Box>
            {!canSelect && <Unavailable onPress={() => onDrop(item)} />}
          </Surface>
          <Touch
            label={controlName(appStrings.checkout.remove, title)}
            onPress={remove}
            onFocus={uncover}
            onBlur={close}
            alignItems="center"
            justifyContent="center"
            style={styles.bin}
          >
            {bin}
          </Touch>
        </MovingView>
      </GestureDetector>
    </Box>
  );
});

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.3)' },
  bin: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: -BIN_WIDTH,
    width: BIN_WIDTH,
    backgroundColor: Colors.Additional_4,
  },
});
