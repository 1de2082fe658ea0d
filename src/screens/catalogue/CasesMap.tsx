import { useState } from 'react';
import { LocateButton } from '../../components/map/LocateButton';
import { CountMarker } from '../../components/map/markers';
import { LoadingSpinner } from '../../components/motion/LoadingSpinner';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useFoot } from '../../components/page/useFoot';
import { TextButton } from '../../components/TextButton';
import type { CaseArea } from '../../domain/catalogue/cases';
import { useAnnounced } from '../../hooks/useAnnounced';
import type { Loaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { MapView } from '../../platform/map/MapView';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { CaseStrip } from './CaseStrip';
import { spotOf } from './caseFacts';
import { start, useCaseAreas } from './useCaseAreas';

/** The areas in which people wait for help, and who they are. */
export default function CasesMap(_: object) {
  const { goBack } = useNavigation();
  const paddingBottom = useFoot();
  const [view, setView] = useState(start);
  const { areas, here } = useCaseAreas(setView);
  const [area, setArea] = useState<CaseArea>();
  const [isStripOpen, setStripOpen] = useState(false);
  useScreenVisit('AssistanceCasesMap');

  function open(pressed: CaseArea) {
    setArea(pressed);
    setStripOpen(true);
    setView({ ...pressed.place, zoom: 12 });
  }
  function close() {
    if (area) setView({ ...area.place, zoom: 10.5 });
    setArea(undefined);
  }

  return (
    <LightPage>
      <MapView
        label={appStrings.places.map}
        view={view}
        here={here}
        markers={areas.data?.map(row => ({
          id: spotOf(row),
          place: row.place,
          label: `${appStrings.places.caseNumber}${row.count}`,
          picture: <CountMarker count={row.count} isSelected={area !== undefined && spotOf(row) === spotOf(area)} />,
          onPress: () => open(row),
        }))}
        onPress={close}
        onDrag={() => setStripOpen(false)}
      />
      <Header backgroundColor="White" onBack={goBack} title={legacyStrings.humanitarianCases} />
      <Box margin="m" padding="s" backgroundColor="White" borderRadius="card" style={{ boxShadow: shadows.raised }}>
        <Text variant="Caption_1_Regular" textAlign="center">
          {legacyStrings.humanitarianCasesPrivacyInfo}
        </Text>
      </Box>
      {!areas.data?.length && <Progress {...areas} />}
      <Box position="absolute" start={0} end={0} bottom={0} pointerEvents="box-none" style={{ paddingBottom }}>
        <Box alignSelf="flex-end" margin="m">
          <LocateButton onPress={areas.again} />
        </Box>
        {isStripOpen && area?.id && <CaseStrip area={area.id} />}
      </Box>
    </LightPage>
  );
}

/** Why there is nothing on the map, which can be moved all the same. */
function Progress({ state, again }: Pick<Loaded<CaseArea[]>, 'state' | 'again'>) {
  const text = { waiting: undefined, there: appStrings.places.allHelped, failed: appStrings.places.noAreas }[state];
  useAnnounced(text);
  return (
    <Box
      alignSelf="center"
      alignItems="center"
      padding="s"
      backgroundColor="White"
      borderRadius="card"
      style={{ boxShadow: shadows.raised }}
      role="status"
    >
      {state === 'waiting' && <LoadingSpinner />}
      {text && <Text variant="bodyRegular">{text}</Text>}
      {state === 'failed' && <TextButton title={appStrings.kit.reload} icon="refresh" onPress={again} />}
    </Box>
  );
}
