/*
 * Collects name, email and nationality, and passes them to the next step as route params together
 * with the user name and password it was given. Nothing is registered here. Only the CountryId of
 * the chosen country travels on, not its whole record.
 */
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { PersonPage } from './PersonPage';
import { drafts, stepNames } from './registrationSteps';

interface PersonStepProps {
  username: string;
  password: string;
}

/** The second page of a registration by user name. */
export default function PersonStep(account: PersonStepProps) {
  const { navigate } = useNavigation();
  const goBack = useBack(stepNames.person);
  useScreenVisits(stepNames.person);
  return (
    <PersonPage
      draft={drafts.person}
      onBack={goBack}
      send={async ({ fullname, email, nationality }) =>
        navigate('CompleteDataStep3', { ...account, fullname, email, countryId: nationality.CountryId })
      }
    />
  );
}
