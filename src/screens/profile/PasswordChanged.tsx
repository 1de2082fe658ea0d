/*
 * Confirms a changed password by giving ChangedPage its drawing, title and button text.
 */
import { appStrings } from '../../localization/strings';
import { ChangedPage } from './ChangedPage';

export default function PasswordChanged() {
  const { passwordChangeSuccess, ok } = appStrings.ProfileStrings;
  return <ChangedPage drawing="newPassword" title={passwordChangeSuccess} button={ok} />;
}
