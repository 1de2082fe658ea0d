import { useNavigation } from '../../../hooks/useNavigation';
import { pick } from '../../../localization/pick';
import { sessionRecording } from '../../../platform/sessionRecording';
import type { DonationClassification, DonationIcon } from '../../../services/records/catalogue';

/** The page that shows the sections: one of All sections, one of a category, or else the home tab. */
export interface Host {
  AllSection?: boolean;
  subCategory?: boolean;
}

/** Opens what a tile stands for. The report may name another tile than the one that is opened. */
export type OpenTile = (tile: DonationIcon, named?: DonationIcon) => void;

const placeOf = ({ AllSection, subCategory }: Host) =>
  AllSection ? 'AllSection' : subCategory ? 'subCategory' : 'MainPage';

export function useTileTap({ DonationClassificationName }: DonationClassification, host: Host): OpenTile {
  const { openIcon } = useNavigation();
  return (tile, named = tile) => {
    sessionRecording.logEvent(`Icon ${placeOf(host)}`, {
      iconName: pick(named, 'CategoryName'),
      sectionName: DonationClassificationName,
    });
    openIcon(tile);
  };
}
