import { StyleSheet } from 'react-native';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { MapView } from '../../platform/map/MapView';
import type { Place } from '../../platform/map/place';
import type { Id } from '../../services/records/replies';
import { Colors } from '../../theme/colors';
import { OwnTouches } from '../list/OwnTouches';
import { Block } from '../page/Block';
import { PIN_HEIGHT, Pin } from './markers';

const charity: Place = { latitude: 25.2590171, longitude: 51.5378095 };

/** Some four kilometres across. */
const CLOSE = 13.6;

interface ProjectSiteProps {
  id: Id;
  name?: string;
  country?: string;
  /** Without one, the map shows where the charity is. */
  place?: Place;
}

/** Where a project is built. */
export const ProjectSite = ({ id, name = '', country, place }: ProjectSiteProps) => (
  <Block title={legacyStrings.feMirelcampainMapTitle}>
    <OwnTouches style={styles.map}>
      <MapView
        label={appStrings.places.map}
        view={{ ...(place ?? charity), zoom: CLOSE }}
        markers={place && [{ id, place, label: name, text: country, picture: <Pin />, height: PIN_HEIGHT }]}
      />
    </OwnTouches>
  </Block>
);

const styles = StyleSheet.create({
  map: { height: 194, borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.Gray_3 },
});
