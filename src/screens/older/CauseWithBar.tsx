/*
 * Draws the card that the older lists share: texts, place and figures beside a picture, badges
 * under them, and at the foot a bar whose buttons the list passes as children. GivingButtons fills
 * that bar where instalments may be offered, while a list with other needs can put its own
 * BarButtons there. The card works out no amounts, it only formats the figures it is given. What
 * goes to the share hook is built by shared, which other lists can use too.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '../../assets/icons';
import { HonourBadge } from '../../components/cause/CardParts';
import { Chip } from '../../components/cause/Chip';
import { Country } from '../../components/cause/Country';
import { placeOf } from '../../components/cause/card';
import { Icon } from '../../components/Icon';
import { Picture } from '../../components/Picture';
import { useShare } from '../../components/share/useShare';
import { Surface, Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { controlName } from '../../localization/controlName';
import { legacyStrings } from '../../localization/legacyStrings';
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import type { Figure, OlderCause } from './olderCauses';

interface BarButtonProps {
  icon: IconName;
  title: string;
  cause: OlderCause;
  onPress: () => void;
}

/**
 * The label is made from the button's title and the cause's, so that a screen reader can tell
 * apart the same button on many cards. With flex 1 the buttons split the bar evenly, be they two
 * or three.
 */
export const BarButton = ({ icon, title, cause, onPress }: BarButtonProps) => (
  <Touch
    label={controlName(title, pick(cause, 'Title'))}
    onPress={onPress}
    flex={1}
    minHeight={56}
    alignItems="center"
    justifyContent="center"
    gap="ss"
  >
    <Icon name={icon} size={20} color="White" />
    <Text variant="Caption_1_Meduim" color="White" textAlign="center">
      {title}
    </Text>
  </Touch>
);

interface CauseWithBarProps {
  cause: OlderCause;
  /**
   * The labels serve as React keys, so no two figures of one card may have the same label.
   */
  figures: readonly Figure[];
  onOpen: () => void;
  /** All that can be done for it. */
  children: ReactNode;
}

/** A cause of the older lists: its figures, and a bar of buttons. */
export function CauseWithBar({ cause, figures, onOpen, children }: CauseWithBarProps) {
  const texts = legacyStrings;
  const place = placeOf(cause);
  const title = pick(cause, 'Title');
  // A flag that is off leaves a falsy entry, which the map below skips: with only EnableSadaka
  // set, one chip is drawn.
  const badges = [cause.EnableZakaa && texts.enableZakaa, cause.EnableSadaka && texts.enableSadaka];
  // The surface and the title both call onOpen. The title carries the label that names the cause;
  // the surface is given none.
  return (
    <Surface onPress={onOpen} style={styles.card}>
      <Box flexDirection="row" padding="m" gap="m">
        <Box flex={1} gap="s">
          <Touch label={title} onPress={onOpen}>
            <Text variant="title_3_Meduim">{title}</Text>
          </Touch>
          <Text variant="Caption_1_Regular" color="Muted">
            {pick(cause, 'CategoryName')}
          </Text>
          {place && <Country {...place} isSmall />}
          {figures.map(([label, amount]) => (
            <Text key={label} variant="bodyMeduim" color="Primary">{`${label}: ${money(amount)}`}</Text>
          ))}
        </Box>
        <Picture source={cause.Image} contentFit="cover" transition={150} style={styles.picture} />
      </Box>
      <Badges>
        {badges.map(text => text && <Chip key={text} text={text} backgroundColor="Tertiary03_100" />)}
        {cause.IsMirel && <HonourBadge name={cause.InNameOf} />}
      </Badges>
      <Box flexDirection="row" backgroundColor="Secondary">
        {children}
      </Box>
    </Surface>
  );
}

interface GivingButtonsProps {
  cause: OlderCause;
  /**
   * Decided by the list, since the type that counts is the cause's own in a campaign, but the
   * category's in a category.
   */
  hasInstalments: boolean;
  /** Without it the cause has all that it needs. */
  onGive?: () => void;
}

/** The bar of most lists: now, in instalments, or by telling others. */
export function GivingButtons({ cause, hasInstalments, onGive }: GivingButtonsProps) {
  const { navigate } = useNavigation();
  const { share } = useShare();
  const texts = legacyStrings;
  // Without onGive a text takes the place of the first button with the same flex, so the other
  // buttons keep their width. Instalments and sharing don't depend on onGive.
  return (
    <>
      {onGive ? (
        <BarButton icon="giveHand" title={texts.donateNow} cause={cause} onPress={onGive} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal="s">
          <Text variant="Caption_1_Meduim" color="White" textAlign="center">
            {texts.donationComplete}
          </Text>
        </Box>
      )}
      {hasInstalments && (
        <BarButton
          icon="calendar"
          title={texts.paymentInInstallments}
          cause={cause}
          onPress={() => navigate('Installement', { item: cause })}
        />
      )}
      <BarButton icon="share" title={texts.share} cause={cause} onPress={() => void share({ item: shared(cause) })} />
    </>
  );
}

/**
 * Drawn even when there is no badge, so its bottom margin always parts the texts from the bar.
 */
const Badges = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" gap="s" paddingHorizontal="m" marginBottom="m">
    {children}
  </Box>
);

/**
 * Renames a cause's fields to those that are shared. One picture serves both languages, and the
 * account goes out as DefaultAccountTypeId.
 */
export const shared = ({
  TitleAr,
  TitleEn,
  ShareLink,
  ShareLinkEn,
  Image,
  AccountTypeId,
  PaidThroughId,
}: OlderCause) => ({
  ShareLinkAr: ShareLink,
  // An empty one leads nowhere.
  ShareLinkEn: ShareLinkEn || ShareLink,
  ImageAR: Image,
  ImageEN: Image,
  ArName: TitleAr,
  EnName: TitleEn,
  DefaultAccountTypeId: AccountTypeId,
  PaidThroughId,
});

/**
 * The hidden overflow clips the square corners of the bar to the card's radius. The picture's grey
 * fills its place until an image is drawn.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 24,
    marginBottom: 16,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.White,
    boxShadow: shadows.card,
  },
  picture: { width: 80, height: 80, borderRadius: 12, backgroundColor: Colors.Gray_3 },
});
