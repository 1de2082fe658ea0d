/*
 * Asks a donor with a social account for what is missing, starting from the name and email in the
 * route params. Sending stores the details under the given donorId.
 */
import { TextButton } from '../../components/TextButton';
import { submitCompleteUserData } from '../../domain/account/registration';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { Id } from '../../services/records/replies';
import { PersonPage } from './PersonPage';

/**
 * Each param may be missing and then becomes a blank text, so the fields start empty rather than
 * undefined.
 */
interface SocialPersonProps {
  name?: string;
  email?: string;
  donorId?: Id;
}

/** What the charity would like to know of a donor who has joined with a social account. They are signed in already. */
export default function SocialPerson({ name = '', email = '', donorId = '' }: SocialPersonProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  useScreenVisit('Complete data page');
  // Skipping does the same as going back: the page closes and nothing is sent.
  const skip = <TextButton title={appStrings.authStrings.skip} paddingHorizontal="s" onPress={goBack} />;
  // No number is proven here, so the phone fields go out blank. The 'fromSocialRegister' check
  // uses the same thunk and fills them.
  return (
    <PersonPage
      known={{ fullname: name, email }}
      onBack={goBack}
      end={skip}
      send={({ nationality, ...person }) =>
        dispatch(
          submitCompleteUserData({
            ...person,
            donorId,
            countryId: nationality.CountryId,
            callingCode: '',
            mobile: '',
            code: '',
          }),
        )
      }
    />
  );
}
