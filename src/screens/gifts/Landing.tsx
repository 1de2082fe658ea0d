import { Drawing } from '../../components/Drawing';
import { FormPage } from '../../components/form/FormPage';
import { IconButton } from '../../components/IconButton';
import { Heading } from '../../components/page/Heading';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box, Text } from '../../theme/kit';
import type { Road } from './road';
import { useGiftShare } from './useGiftShare';

const PAGE = 'Send Gift';

/** Why to give in somebody's name, and the way there. */
export default function Landing({ to }: Pick<Road, 'to'>) {
  const { navigate } = useNavigation();
  const back = useBack(PAGE);
  const share = useGiftShare();
  const texts = appStrings.giftStrings;
  useScreenVisit(PAGE);

  function start() {
    sessionRecording.logEvent('custom_call_to_action', {
      pageName: inLanguage(`${PAGE}_{language}`),
      action: texts.sendAGift,
    });
    navigate('SendGiftCategoriess', { to });
  }
  return (
    <FormPage
      title={texts.sendAGift}
      onBack={back}
      end={<IconButton {...share} />}
      button={{ title: texts.sendAGift, onPress: start }}
    >
      <Box alignItems="center" gap="m">
        <Drawing name="growingGift" width={280} />
        <Heading variant="title_1_SemiBold" textAlign="center" marginTop="s">
          {texts.areYouLookingAwayToExpressLove.replace(/ +/g, ' ')}
        </Heading>
        {[texts.makeDonationToYourLovedOnes, texts.whatEverTheOccasion].map(text => (
          <Text key={text} variant="bodyRegular" color="Muted" textAlign="center">
            {text.replace(/ +/g, ' ')}
          </Text>
        ))}
      </Box>
    </FormPage>
  );
}
