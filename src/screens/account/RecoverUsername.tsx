/*
 * Ties the shared recovery page to the forgotten user name.
 */
import { RecoveryPage } from './RecoveryPage';
import { recoveries } from './recoveries';

export default () => <RecoveryPage recovery={recoveries.username} />;
