import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { DrawingName } from '../../assets/drawings';
import { Drawing } from '../../components/Drawing';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { Skeleton } from '../../components/page/Skeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { fetchCustomSubCategory } from '../../domain/catalogue/catalogueLists';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import type { DonationIcon } from '../../services/records/catalogue';
import { byPlace } from '../../services/withoutNulls';
import { Box, Text } from '../../theme/kit';

interface WaysPageProps<Way> {
  /** The category that the donor chooses a part of. */
  category?: DonationIcon;
  onBack: () => void;
  drawing: DrawingName;
  title: string;
  text?: string;
  /** What each place in the category stands for. */
  ways: readonly Way[];
  renderWay: (part: DonationIcon, way: Way) => ReactNode;
}

const Placeholders = () => (
  <>
    <Skeleton height={92} radius={16} />
    <Skeleton height={92} radius={16} />
  </>
);

/** Asks which part of a category the donor wants. */
export function WaysPage<Way>({ category, onBack, drawing, title, text, ways, renderWay }: WaysPageProps<Way>) {
  const dispatch = useAppDispatch();
  const id = category?.CategoryId;
  const parts = useLoaded(
    async () => {
      const sections = id && (await dispatch(fetchCustomSubCategory(id)));
      return sections ? (sections[0]?.DonationCategories ?? []) : undefined;
    },
    { identity: String(id) },
  );
  return (
    <LightPage>
      <Header onBack={onBack} />
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 24, paddingTop: 8, gap: 16 }}>
        {parts.state !== 'failed' && (
          <Box alignItems="center">
            <Drawing name={drawing} />
            <Text variant="large_3_SemiBold" textAlign="center" accessibilityRole="header" marginTop="m">
              {title}
            </Text>
            {text && (
              <Text variant="bodyRegular" color="Muted" textAlign="center" marginVertical="s">
                {text}
              </Text>
            )}
          </Box>
        )}
        <WhenLoaded page={parts} waiting={<Placeholders />}>
          {found => (found.length > 0 ? byPlace(found, ways).map(way => renderWay(...way)) : <EmptyResults isPart />)}
        </WhenLoaded>
      </ScrollView>
    </LightPage>
  );
}
