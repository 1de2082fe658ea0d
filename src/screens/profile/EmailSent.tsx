import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { ChangedPage } from './ChangedPage';

/** The address counts once the donor has answered the message. */
export default function EmailSent({ newEmail }: { newEmail: string; nav?: string }) {
  useScreenVisit('Email Sent Success');
  const { verificationEmailWasSentTo, dontFindEmailInYourInbox, ok } = appStrings.ChangeEmailStrings;
  return (
    <ChangedPage
      drawing="letterSent"
      title={verificationEmailWasSentTo}
      value={newEmail}
      hint={dontFindEmailInYourInbox}
      button={ok}
      isLast
    />
  );
}
