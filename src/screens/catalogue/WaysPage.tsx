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
import { Box, Text } from '../../theme/kit';

interface WaysPageProps {
  /** The category that the donor chooses a part of. */
  category?: DonationIcon;
  onBack: () => void;
  drawing: DrawingName;
  title: string;
  text?: string;
  /** Draws a part by its place in the category. */
  renderWay: (part: DonationIcon, place: number) => ReactNode;
}

const Placeholders = () => (
  <>
    <Skeleton height={92} radius={16} />
    <Skeleton height={92} radius={16} />
  </>
);

/** Asks which part of a category the donor wants. */
export function WaysPage({ category, onBack, drawing, title, text, renderWay }: WaysPageProps) {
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
          {found => (found.length > 0 ? found.map(renderWay) : <EmptyResults isPart />)}
        </WhenLoaded>
      </ScrollView>
    </LightPage>
  );
}
