/*
 * Lays out one donation item as a pressable card. The item's kind, place and funding are worked
 * out first and decide which rows appear; the foot holds either the completed line or the giving
 * line. Opening and giving are both passed to the actions object, so the card has no state of its
 * own, and memo skips a render from the parent while the props stay the same.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { donationTypes } from '../../domain/common/kinds';
import { pick } from '../../localization/pick';
import type { DonationItem } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { Icon } from '../Icon';
import { Picture } from '../Picture';
import { Surface, Touch } from '../Touch';
import { HonourBadge, PersonLine, Tags } from './CardParts';
import { Country } from './Country';
import { fundingOf, hasProgress, isComplete, kindOf, pictureOf, placeOf, titleOf } from './card';
import { CompletedLine, GiveLine } from './GiveLine';
import { PersonPicture } from './PersonPicture';
import { Progress } from './Progress';
import type { CardActions } from './useCardActions';

export interface CauseProps {
  item: DonationItem;
  /**
   * Has to be the same object between renders of the parent, or memo saves nothing.
   */
  actions: CardActions;
  isCreateMirelCampaign?: boolean;
}

/**
 * One height for photo, fallback and portrait keeps the text below starting at the same level on
 * every card.
 */
const PICTURE_HEIGHT = 156;

/**
 * An empty address counts as none and gets the icon. The recycling key blanks the image on a
 * change of address, so a reused card doesn't show the earlier cause.
 */
const Photo = ({ address }: { address?: string }) =>
  address ? (
    <Picture source={address} recyclingKey={address} contentFit="cover" transition={150} style={styles.picture} />
  ) : (
    <Box style={styles.picture} alignItems="center" justifyContent="center">
      <Icon name="giveHand" size={48} color="Gray_1" />
    </Box>
  );

/**
 * Standing at the bottom with size 140, which is 156 - 16, the person leaves a strip of background
 * above.
 */
function Portrait({ item }: { item: DonationItem }) {
  const { person, background } = pictureOf(item);
  return (
    <Box height={PICTURE_HEIGHT} alignItems="center" justifyContent="flex-end" backgroundColor={background}>
      <PersonPicture name={person} size={PICTURE_HEIGHT - 16} />
    </Box>
  );
}

/** A cause as a card: what it is, where, how far it has come, and the button to give. */
export const CauseCard = memo(function CauseCard({ item, actions, isCreateMirelCampaign }: CauseProps) {
  const kind = kindOf(item);
  const isSponsorship = kind === donationTypes.sponsorship;
  const place = placeOf(item);
  // False without progress, otherwise what fundingOf returns, which is spread into Progress below.
  // The height comes after the spread and so wins over one in it.
  const funding = hasProgress(item) && fundingOf(item);
  // The title needs this as well as the card: Surface isn't accessible, so the title is what a
  // screen reader can press to open the cause.
  const open = () => actions.open(item);
  return (
    <Surface onPress={open} backgroundColor="White" borderRadius="card" style={styles.card}>
      <Box borderTopStartRadius="card" borderTopEndRadius="card" overflow="hidden">
        {isSponsorship ? <Portrait item={item} /> : <Photo address={item.Image} />}
      </Box>
      <Box padding="m" gap="s">
        <Tags item={item} />
        <Touch label={titleOf(item)} onPress={open}>
          <Text variant="title_2_Meduim" numberOfLines={2}>
            {titleOf(item)}
          </Text>
        </Touch>
        {kind === donationTypes.assistanceCase && (
          <Text variant="bodyRegular" numberOfLines={3} color="Muted">
            {pick(item, 'Description')}
          </Text>
        )}
        {isSponsorship && <PersonLine item={item} />}
        {place && <Country {...place} />}
        {item.IsMirel && <HonourBadge name={item.InNameOf} />}
        {funding && <Progress item={item} {...funding} height={8} />}
        <Box marginTop="s">
          {isComplete(item) ? (
            <CompletedLine />
          ) : (
            <GiveLine
              item={item}
              isCreateMirelCampaign={isCreateMirelCampaign}
              onGive={() => actions.give(item, 'cards')}
            />
          )}
        </Box>
      </Box>
    </Surface>
  );
});

const styles = StyleSheet.create({
  card: { boxShadow: shadows.card },
  picture: { width: '100%', height: PICTURE_HEIGHT, backgroundColor: Colors.Gray_3 },
});
