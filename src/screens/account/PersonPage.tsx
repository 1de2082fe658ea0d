/*
 * Draws a form for full name, email and nationality, for new donors with or without a social
 * account. What is known already fills the fields first, the rules judge them, and the caller's
 * send gets the result. The caller decides what happens next, so the page neither navigates nor
 * talks to the service itself.
 */
import type { ReactNode } from 'react';
import { EmailField } from '../../components/form/EmailField';
import { FormPage } from '../../components/form/FormPage';
import type { Draft } from '../../components/form/form';
import { emailRequired, required } from '../../components/form/rules';
import { TextField } from '../../components/form/TextField';
import { useForm } from '../../components/form/useForm';
import { appStrings } from '../../localization/strings';
import type { CountryItem } from '../../services/records/startUp';
import { NationalityField } from './NationalityField';

export interface Person {
  fullname: string;
  email: string;
  nationality?: CountryItem;
}

interface PersonPageProps {
  /** What is known already. */
  known?: Partial<Person>;
  draft?: Draft<Person>;
  onBack(): void;
  /** Stands at the end of the bar. */
  end?: ReactNode;
  send(person: Person & { nationality: CountryItem }): Promise<unknown>;
}

/**
 * Follows the form's convention for rules: undefined means no fault, a text is the fault to show.
 */
const nationalityRequired = (nationality?: CountryItem) =>
  nationality ? undefined : appStrings.authStrings.pleaseSelectNationality;

/** Who a new donor is. */
export function PersonPage({ known = {}, draft, onBack, end, send }: PersonPageProps) {
  const {
    field,
    send: next,
    isBusy,
  } = useForm<Person>({
    initial: { fullname: '', email: '', nationality: undefined, ...known },
    rules: { fullname: required, email: emailRequired, nationality: nationalityRequired },
    // The form's type allows a missing nationality while the caller's send demands one. The &&
    // narrows the type, so send is never called without a country.
    send: async ({ nationality, ...person }) => nationality && send({ ...person, nationality }),
    draft,
  });
  const texts = appStrings.authStrings;
  return (
    <FormPage
      onBack={onBack}
      end={end}
      title={texts.completeYourInformation}
      isBusy={isBusy}
      button={{ title: texts.next, onPress: next }}
    >
      <TextField {...field('fullname')} label={texts.fullName} autoCapitalize="none" autoComplete="name" />
      <EmailField {...field('email')} label={texts.email} />
      <NationalityField {...field('nationality')} />
    </FormPage>
  );
}
