import { Drawing } from '../../components/Drawing';
import { Heading } from '../../components/page/Heading';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { dial, openApp } from '../../platform/otherApps';
import { settings } from '../../settings';
import { Box, Text } from '../../theme/kit';
import { MenuPage } from './MenuPage';

const NAME = 'CustomerServices';

const whatsApp = { android: 'com.whatsapp', ios: '310633997' };
const chat = `whatsapp://send?text=&phone=+${settings.whatsAppPhone ?? settings.supportPhone}`;

/** The charity's people, by message or by voice. */
export default function CustomerServices() {
  useScreenVisits(NAME);
  const texts = appStrings.ProfileStrings;
  const rows = [
    {
      icon: 'whatsapp',
      ink: 'White',
      ground: 'Success',
      title: texts.Whatsapp,
      subtitle: texts.Chatbots,
      onPress: () => void openApp(chat, whatsApp).catch(() => {}),
    },
    {
      icon: 'phone',
      ink: 'White',
      ground: 'Primary',
      title: texts.CallUS,
      subtitle: texts.CallCustumerServices,
      onPress: () => void dial(settings.supportPhone).catch(() => {}),
    },
  ] as const;
  return (
    <MenuPage name={NAME} sections={[{ rows }]}>
      <Box alignItems="center" paddingHorizontal="l" paddingBottom="m">
        <Drawing name="talk" width={184} />
        <Heading variant="title_1_SemiBold" textAlign="center" marginTop="l">
          {texts.CUSTOMERSERVICES}
        </Heading>
        <Text variant="bodyRegular" color="Muted" textAlign="center" marginTop="s">
          {texts.CUSTOMERSERVICESDesc2}
        </Text>
      </Box>
    </MenuPage>
  );
}
