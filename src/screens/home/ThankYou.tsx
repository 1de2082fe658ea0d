import { Placeholder } from '../../router/Placeholder';

export default function ThankYou(_: { hideheader?: boolean }) {
  return <Placeholder />;
}
