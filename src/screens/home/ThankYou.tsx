import OpensSoon from '../../components/page/OpensSoon';

export default function ThankYou(_: { hideheader?: boolean }) {
  return <OpensSoon />;
}
