import OpensSoon from '../../components/page/OpensSoon';
import { QuickLogin } from './QuickLogin';

/** The donor's own place. So far, a donor finds nothing here but a quicker way to sign in next time. */
export default function Profile() {
  return (
    <>
      <OpensSoon />
      <QuickLogin />
    </>
  );
}
