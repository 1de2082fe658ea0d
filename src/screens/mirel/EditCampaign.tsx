/*
 * Lets a donor change the description and the picture of a campaign that already exists. The outer
 * component loads the record, and only then is the form mounted, because the form takes its
 * starting values from the record. Saving sends the picture, the id, the honoured name and the
 * description together through `fetchEditMirelCampaign`.
 */
import { FormPage } from '../../components/form/FormPage';
import { PictureField } from '../../components/form/PictureField';
import { TextField } from '../../components/form/TextField';
import { useForm } from '../../components/form/useForm';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { fetchEditMirelCampaign } from '../../domain/mirel/ownCampaigns';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { FilePart } from '../../platform/http';
import type { MirelCampaignDetails } from '../../services/records/mirel';
import type { Id } from '../../services/records/replies';
import { useCampaign } from './useCampaign';

/** Of a picture's longer side, in pixels. */
const LARGEST = 200;

/** What a donor tells others of a campaign, and its picture. */
export default function EditCampaign({ projectId }: { projectId: Id }) {
  const { goBack } = useNavigation();
  const campaign = useCampaign(projectId);
  useScreenVisit('MyMirelEditCampaignDetails');
  return (
    <WhenLoaded page={campaign} onBack={goBack}>
      {loaded => <CampaignForm {...loaded} />}
    </WhenLoaded>
  );
}

/**
 * The defaults cover fields that are undefined, so the description starts as an empty string and
 * the name can be put into the heading text. A null would pass through unchanged.
 */
function CampaignForm({
  ProjectId,
  ProjectName,
  InNameOf = '',
  Description = '',
  DefaultAccountImage,
}: MirelCampaignDetails) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  // `picture` holds only a newly picked file and starts undefined; the present picture reaches its
  // field separately, as `current`.
  const { field, send, isBusy } = useForm({
    initial: { picture: undefined as FilePart | undefined, description: Description },
    // An empty object stands for "no new picture". `InNameOf` can't be edited here but is sent
    // back as it was loaded, since the action takes it along with the description.
    send: ({ picture, description }) =>
      dispatch(fetchEditMirelCampaign(picture ?? {}, ProjectId, InNameOf, description)),
  });
  return (
    <FormPage
      title={legacyStrings.editCampaignDetails}
      heading={ProjectName}
      text={`${appStrings.projects.inhonorOf} ${InNameOf}`}
      onBack={goBack}
      isBusy={isBusy}
      button={{ title: legacyStrings.save, onPress: send }}
    >
      <PictureField
        {...field('picture')}
        label={legacyStrings.addAPhotoOfTheOwnerOFFeMirel}
        current={DefaultAccountImage}
        largest={LARGEST}
      />
      <TextField
        {...field('description')}
        label={appStrings.CreateMirelStrings.campaignDescription}
        multiline
        height={200}
      />
    </FormPage>
  );
}
