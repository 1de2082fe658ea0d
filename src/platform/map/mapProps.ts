import type { ReactElement } from 'react';
import type { Place, View } from './place';

export interface MapMarker {
  id: string | number;
  place: Place;
  /** What a screen reader calls it. */
  label: string;
  /** Stands under the label in the bubble that a press opens, unless the press does something else. */
  text?: string;
  picture: ReactElement;
  /** Of a picture that stands on its place, as a pin does; any other lies around it. */
  height?: number;
  onPress?(): void;
}

export interface MapViewProps {
  /** What a screen reader calls it. */
  label: string;
  /** Where it begins. Whenever the page gives another one, the map glides there. */
  view: View;
  markers?: readonly MapMarker[];
  /** Where the donor is: a dot marks it. */
  here?: Place;
  /** A tap beside the markers. */
  onPress?(place: Place): void;
  onDrag?(): void;
}
