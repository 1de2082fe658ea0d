/*
 * Lists the yearly reports on a sponsored person and opens the chosen one in the web view.
 * Skeleton rows stand in while the details load, and a picture with a message takes the place of
 * an empty list. The reports are part of the same loaded details that the other tab shows, so this
 * tab starts no request of its own.
 */
import { ScrollView } from 'react-native';
import { IconTile } from '../../components/IconTile';
import { CardRow, CardRowSkeletons } from '../../components/list/CardRow';
import { PictureMessage } from '../../components/page/PictureMessage';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { reportsOf } from './about';
import type { PersonPartProps } from './PersonDetails';

/** What has become of the person, year by year. */
export function PersonReports({ details }: PersonPartProps) {
  const { navigate } = useNavigation();
  return (
    <WhenLoaded page={details} waiting={<CardRowSkeletons height={66} />}>
      {data =>
        reportsOf(data).length === 0 ? (
          <PictureMessage drawing="emptyList" title={appStrings.ProfileStrings.noSponsershipReports} />
        ) : (
          <ScrollView>
            <Box paddingHorizontal="l" paddingVertical="m" gap="xs">
              {reportsOf(data).map(({ ReportYear, OrphanReportUrl: url }) => {
                // One text serves as the row's caption and as the title of the web page, for
                // example the word for report followed by 2021. The address is the row's key, so
                // the reports of one person need different addresses.
                const title = `${legacyStrings.report} ${ReportYear}`;
                return (
                  <CardRow key={url} onPress={() => navigate('WebView', { url, title })}>
                    <IconTile icon="document" size={40} />
                    <Text variant="bodyMeduim" flex={1}>
                      {title}
                    </Text>
                  </CardRow>
                );
              })}
            </Box>
          </ScrollView>
        )
      }
    </WhenLoaded>
  );
}
