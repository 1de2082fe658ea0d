/*
 * Lets a donor change photo, name and address. useProfile brings the record and the state of its
 * loading, useForm keeps the values and the rule, and saving dispatches all three fields together.
 * A failed load puts a retry in place of the form; while the profile is awaited the page is busy,
 * and the button stays off for as long as there is no profile.
 */
import { FormPage } from '../../components/form/FormPage';
import { PictureField } from '../../components/form/PictureField';
import { required } from '../../components/form/rules';
import { TextField } from '../../components/form/TextField';
import { useForm } from '../../components/form/useForm';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { savePersonalData } from '../../domain/account/personalData';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useProfile } from '../../hooks/useProfile';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import type { FilePart } from '../../platform/http';
import { reportAction } from '../../platform/reports';

/**
 * Shared by the back handler, the visits and the report of a save, so that all of them name the
 * screen alike.
 */
const NAME = 'Change Personal Info';
/** Of a photo's longer side, in pixels. */
const LARGEST = 600;

export default function PersonalData() {
  const dispatch = useAppDispatch();
  const goBack = useBack(NAME);
  const { profile, state, reload } = useProfile();
  const texts = appStrings.ProfileStrings;
  useScreenVisits(NAME);
  useUnrecorded();
  // A missing name or address starts as an empty string, and the photo as undefined until one is
  // picked. The rule depends on the stored name, not on the typed one: with "Sara" stored, the
  // field goes through the required check; with nothing stored, the rule returns undefined and an
  // empty name passes.
  const { field, send, isBusy } = useForm({
    initial: {
      photo: undefined as FilePart | undefined,
      fullName: profile?.FullName ?? '',
      address: profile?.Address ?? '',
    },
    // Whoever has a name keeps one.
    rules: { fullName: name => (profile?.FullName ? required(name) : undefined) },
    // Reported before the dispatch, so the report counts the attempt, whatever comes of it.
    send({ fullName, address, photo }) {
      reportAction(NAME, texts.save);
      return dispatch(savePersonalData(fullName, address, photo));
    },
  });
  const bar = { title: texts.personalInformationSmall, onBack: goBack };
  if (state === 'failed')
    return (
      <FormPage {...bar}>
        <FailedToLoad onRetry={reload} />
      </FormPage>
    );
  // Nothing is saved over a profile that isn't known yet.
  return (
    <FormPage
      {...bar}
      isBusy={isBusy || state === 'waiting'}
      button={{ title: texts.save, onPress: send, isOff: !profile }}
    >
      <PictureField {...field('photo')} label={texts.editImage} current={profile?.DonorPhotoPath} largest={LARGEST} />
      <TextField {...field('fullName')} label={texts.fullName} autoCapitalize="none" autoComplete="name" />
      <TextField {...field('address')} label={texts.address} autoCapitalize="none" autoComplete="street-address" />
    </FormPage>
  );
}
