import OpensSoon from '../../components/page/OpensSoon';
import type { DonationIcon } from '../../services/records/catalogue';

export default function ThankYou(_: { hideheader?: boolean; item?: DonationIcon }) {
  return <OpensSoon />;
}
