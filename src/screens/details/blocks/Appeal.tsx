import { money } from '../../../localization/money';
import { appStrings } from '../../../localization/strings';
import { isRTL } from '../../../platform/layoutDirection';
import type { ProjectItem } from '../../../services/records/catalogue';
import { Box, Text } from '../../../theme/kit';

/** What stands before the age, the country and the sum, and after it. */
const words = isRTL
  ? [
      'عمري ',
      ' سنة ومن ',
      '  سلطت الضوء على حياتي !، أضفني إلى عائلتك ، ',
      '  فقط شهريًا سيساعدني على النجاح وتحمل الأوقات الصعبة.',
    ]
  : [
      'I am ',
      ' years old and from ',
      ' Shed a light into my Life!, Add me to your family, Only ',
      ' monthly will help me to succeed and to stand the harsh time.',
    ];

const Bold = ({ children }: { children: string | number | undefined }) => <Text variant="bodyMeduim">{children}</Text>;

/** The sponsored person speaks. */
export const Appeal = ({ AccountName, Age, CountryName, Amount }: ProjectItem) => (
  <Box marginHorizontal="l" padding="m" backgroundColor="Tertiary04_100" borderRadius="card">
    <Text variant="title_2_SemiBold" marginBottom="s">
      {`${appStrings.projects.myNameIs} ${AccountName ?? ''}`}
    </Text>
    <Text variant="bodyRegular" lineHeight={24}>
      {words[0]}
      <Bold>{Age}</Bold>
      {words[1]}
      <Bold>{CountryName}</Bold>
      {words[2]}
      <Bold>{money(Amount)}</Bold>
      {words[3]}
    </Text>
  </Box>
);
