import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { SettingsItem } from '../../components/list/SettingsItem';
import { Divider } from '../../components/page/Divider';
import { Heading } from '../../components/page/Heading';
import { Touch } from '../../components/Touch';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { wholeWords } from '../../platform/wholeWords';
import { isSignedIn } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { inSight, type MenuRow, type MenuSection } from './menu';

interface FaceProps {
  row: MenuRow;
  onPress?: () => void;
}

const Row = ({ row, onPress }: FaceProps) => (
  <SettingsItem
    title={row.title}
    subtitle={row.subtitle}
    icon={row.icon}
    ground={row.ground}
    ink={row.ink}
    noIcon={!onPress || row.staysHere}
    action={onPress}
    showSwitch={row.isOn !== undefined}
    switchState={row.isOn}
    switchAction={onPress}
  />
);

const Tile = ({ row: { title, subtitle, icon, ground, count }, onPress }: FaceProps) => (
  <Touch
    onPress={onPress}
    flexBasis="40%"
    flexGrow={1}
    paddingVertical="m"
    paddingHorizontal="xs"
    borderRadius="card"
    backgroundColor={ground}
    style={wholeWords}
  >
    {icon && <Icon name={icon} color="Primary" />}
    <Text variant="bodyMeduim" marginTop="s">
      {title.toUpperCase()}
    </Text>
    <Text variant="Caption_1_Regular" color="Muted" marginTop="ss">
      {subtitle}
    </Text>
    {count && (
      <Box flexGrow={1} justifyContent="flex-end" marginTop="xs">
        <Text variant="title_1_SemiBold">{count.figure}</Text>
        <Text variant="Caption_1_Regular">{count.unit}</Text>
      </Box>
    )}
  </Touch>
);

/** Everything that a page leads to, section by section. */
export function MenuList({ sections }: { sections: readonly MenuSection[] }) {
  const { navigate } = useNavigation();
  const isDonor = useAppSelector(isSignedIn);

  function goOrLogin({ isDonors, opens, onPress }: MenuRow) {
    if (isDonors && !isDonor) return navigate('LoginMainPage');
    if (opens) navigate(opens);
    onPress?.();
  }
  const leadsOn = ({ opens, onPress }: MenuRow) => Boolean(opens || onPress);

  return inSight(sections).map(({ title, look, rows }, section) => {
    const isTiled = look === 'tiles';
    const Face = isTiled ? Tile : Row;
    return (
      <Box
        key={title ?? rows[0]?.title}
        paddingHorizontal="l"
        paddingVertical="m"
        borderTopWidth={section > 0 ? 8 : 0}
        borderColor="Gray_3"
        backgroundColor={look === 'aside' ? 'Background' : 'White'}
      >
        {title && <Heading marginBottom="s">{title}</Heading>}
        <Box style={isTiled && styles.tiles}>
          {rows.map((row, place) => (
            <Fragment key={row.title}>
              {place > 0 && !isTiled && <Divider />}
              <Face row={row} onPress={leadsOn(row) ? () => goOrLogin(row) : undefined} />
            </Fragment>
          ))}
        </Box>
      </Box>
    );
  });
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
