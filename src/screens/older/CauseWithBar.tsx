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
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import { legacyStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import type { Figure, OlderCause } from './olderCauses';

const Button = ({ icon, title, of, onPress }: { icon: IconName; title: string; of?: string; onPress: () => void }) => (
  <Touch
    label={`${title}: ${of}`}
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
  figures: readonly Figure[];
  hasInstalments: boolean;
  onOpen: () => void;
  /** Without it the cause has all that it needs. */
  onGive?: () => void;
}

/** A cause of the older lists: its figures, and a bar with all that can be done for it. */
export function CauseWithBar({ cause, figures, hasInstalments, onOpen, onGive }: CauseWithBarProps) {
  const { navigate } = useNavigation();
  const { share } = useShare();
  const texts = legacyStrings;
  const place = placeOf(cause);
  const title = pick(cause, 'Title');
  const badges = [cause.EnableZakaa && texts.enableZakaa, cause.EnableSadaka && texts.enableSadaka];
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
        {onGive ? (
          <Button icon="giveHand" title={texts.donateNow} of={title} onPress={onGive} />
        ) : (
          <Box flex={1} alignItems="center" justifyContent="center" paddingHorizontal="s">
            <Text variant="Caption_1_Meduim" color="White" textAlign="center">
              {texts.donationComplete}
            </Text>
          </Box>
        )}
        {hasInstalments && (
          <Button
            icon="calendar"
            title={texts.paymentInInstallments}
            of={title}
            onPress={() => navigate('Installement', { item: cause })}
          />
        )}
        <Button icon="share" title={texts.share} of={title} onPress={() => void share({ item: shared(cause) })} />
      </Box>
    </Surface>
  );
}

const Badges = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" flexWrap="wrap" gap="s" paddingHorizontal="m" marginBottom="m">
    {children}
  </Box>
);

const shared = ({ TitleAr, TitleEn, AccountTypeId, ...cause }: OlderCause) => ({
  ...cause,
  ArName: TitleAr,
  EnName: TitleEn,
  DefaultAccountTypeId: AccountTypeId,
});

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
