/*
 * Puts one donation item on a card whose parts depend on its kind and state. Helpers from card
 * answer what the item is, and the component picks the rows to show: a sponsorship gets a portrait
 * and a person row, an assistance case its description, and a complete item a closing line in
 * place of the giving one. Presses go out through actions; no state is kept here.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { donationTypes } from '../../donations/kinds';
import { pick } from '../../localization/pick';
import type { DonationItem } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { PersonPicture } from '../PersonPicture';
import { Touch } from '../Touch';
import { HonourBadge, PersonLine, PlaceLine, Tags } from './CardParts';
import { hasProgress, isComplete, kindOf, pictureOf, placeOf, titleOf } from './card';
import { CompletedLine, GiveLine } from './GiveLine';
import { ItemProgress } from './ItemProgress';
import type { CardActions } from './useCardActions';

export interface CauseProps {
  item: DonationItem;
  /**
   * Compared by identity in memo: a new object on each render of the parent would draw the card
   * again each time.
   */
  actions: CardActions;
  /**
   * Handed on to GiveLine and used for nothing else here.
   */
  isCreateMirelCampaign?: boolean;
}

/**
 * Shared by the photo, its fallback and the portrait, so the top of a card is equally high
 * whichever it shows.
 */
const PICTURE_HEIGHT = 156;

/**
 * A missing or empty address gives an icon in a box of the same size. The recycling key clears the
 * former picture when a reused card gets another address.
 */
const Picture = ({ address }: { address?: string }) =>
  address ? (
    <Image source={address} recyclingKey={address} contentFit="cover" transition={150} style={styles.picture} />
  ) : (
    <Box style={styles.picture} alignItems="center" justifyContent="center">
      <Icon name="giveHand" size={48} color="Gray_1" />
    </Box>
  );

/**
 * The person is drawn at size 156 - 16 = 140 and stands on the bottom edge, which leaves a strip
 * of background above.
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
  // Used twice: by the card as a whole, which screen readers pass over, and by the title, which
  // they can reach.
  const open = () => actions.open(item);
  return (
    <Touch
      // A screen reader takes the title and the button inside, not the card as one.
      accessible={false}
      accessibilityRole={undefined}
      tabIndex={-1}
      pressedOpacity={0.85}
      onPress={open}
      backgroundColor="White"
      style={styles.card}
    >
      <Box style={styles.top}>{isSponsorship ? <Portrait item={item} /> : <Picture address={item.Image} />}</Box>
      <Box padding="m" gap="s">
        <Tags item={item} />
        <Touch label={titleOf(item)} onPress={open}>
          <Text variant="title_2_Meduim" numberOfLines={2}>
            {titleOf(item)}
          </Text>
        </Touch>
        {kind === donationTypes.assistanceCase && (
          <Text variant="bodyRegular" numberOfLines={3} opacity={0.7}>
            {pick(item, 'Description')}
          </Text>
        )}
        {isSponsorship && <PersonLine item={item} />}
        {place && <PlaceLine place={place} />}
        {item.IsMirel && <HonourBadge name={item.InNameOf} />}
        {hasProgress(item) && <ItemProgress item={item} height={8} />}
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
    </Touch>
  );
});

/**
 * The top box clips its corners to the same 16 as the card; without that the picture's square
 * corners would stick out.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 16, boxShadow: '0 2px 12px #0740831A' },
  top: { borderTopStartRadius: 16, borderTopEndRadius: 16, overflow: 'hidden' },
  picture: { width: '100%', height: PICTURE_HEIGHT, backgroundColor: Colors.Gray_3 },
});
