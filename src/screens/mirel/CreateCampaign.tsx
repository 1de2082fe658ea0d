/*
 * Collects what a donor tells of a new campaign and sends it together with the project chosen
 * beforehand. `useCampaignForm` holds the logic and the page only lays out the fields, bound by
 * name through `field`. Pressing the button runs the form's `send`, which leads to `create`; a
 * guest is sent to sign in from there, and the same `send` is what the sign-in gets to resume
 * with. The form has to be set up before the sign-in hook for that reason.
 */
import { useRef } from 'react';
import { FormPage } from '../../components/form/FormPage';
import { PictureField } from '../../components/form/PictureField';
import { required } from '../../components/form/rules';
import { TermsAndConditions } from '../../components/form/TermsAndConditions';
import { TextField } from '../../components/form/TextField';
import { termsPages } from '../../components/form/termsPages';
import { useForm } from '../../components/form/useForm';
import { ProjectNames } from '../../components/giving/ProjectForm';
import { Icon } from '../../components/Icon';
import { Divider } from '../../components/page/Divider';
import { Heading } from '../../components/page/Heading';
import type { Creation } from '../../domain/mirel/creation';
import { CreateMirelCampaignAction } from '../../domain/mirel/ownCampaigns';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { useSignInFirst } from '../../hooks/useSignInFirst';
import { appStrings } from '../../localization/strings';
import type { FilePart } from '../../platform/http';
import { reportAction } from '../../platform/reports';
import { isSignedIn } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { type ChosenProject, projectOf } from './chosenProject';

/**
 * One name for the reported action, the way back and the screen visits, so that they stay under
 * the same heading.
 */
const PAGE = 'Create Mirel';

/**
 * Its type is also the type of what `create` receives, and its keys are the names that `field`
 * takes. The cast on `picture` is needed because a bare undefined would leave no room for a file
 * later.
 */
const emptyForm = {
  projectName: '',
  inNameOf: '',
  description: '',
  picture: undefined as FilePart | undefined,
  isForAll: false,
  hasAgreed: false,
};

/** Creates the campaign; a guest signs in first, and it is created once that is done, if the page is still open. */
function useCampaignForm(chosen: ChosenProject) {
  const dispatch = useAppDispatch();
  const hasDonor = useAppSelector(isSignedIn);
  // One object for as long as the page is mounted, handed to the action at each attempt. What the
  // action notes in it is still there when the donor tries again, and writing to it causes no
  // render.
  const creation = useRef<Creation>({});

  async function create({ projectName, inNameOf, description, picture }: typeof emptyForm) {
    // `signIn` is declared further down, which works because `create` runs only after the render
    // has finished. This comes before the report, so a guest's press isn't reported until the form
    // is sent again with a donor signed in.
    if (!hasDonor) return signIn();
    reportAction(PAGE, appStrings.giftStrings.next);
    // The picture follows the same precedence as `projectOf`: a card chosen in a list comes before
    // the project whose page is open. If that card has no `Image`, the other's isn't used in its
    // place.
    const form = {
      ...projectOf(chosen),
      InNameOf: inNameOf,
      ProjectName: projectName,
      CampaignDescription: description,
      file: picture,
      projectImage: (chosen.fromDonateNow ?? chosen.item)?.Image,
      item: chosen.item,
      listingItem: chosen.listingItem,
    };
    return dispatch(CreateMirelCampaignAction(form, creation.current));
  }
  // The description and the picture have no rule, in keeping with their labels, which call them
  // optional.
  const form = useForm({ initial: emptyForm, rules: { projectName: required, inNameOf: required }, send: create });
  const signIn = useSignInFirst(form.send, { skipNavigationFrom: 'createMirel', isSkip: false });
  return form;
}

const ReviewNotice = () => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="xs"
    padding="m"
    borderRadius="card"
    backgroundColor="Tertiary04_100"
  >
    <Icon name="info" color="Tertiary04_700" />
    <Text variant="bodyRegular" color="Tertiary04_700" flex={1}>
      {appStrings.CreateMirelStrings.CampaignApproved}
    </Text>
  </Box>
);

/** What a donor tells of a campaign in somebody's honour, to which others can give. */
export default function CreateCampaign(chosen: ChosenProject) {
  // The props are the chosen project itself, passed on whole, so this page can't be opened
  // usefully without a choice made before it.
  const { field, send, isBusy } = useCampaignForm(chosen);
  const back = useBack(PAGE);
  useScreenVisits(PAGE);
  const { CreateMirelStrings: texts, addToBasket, projects, giftStrings } = appStrings;
  return (
    <FormPage
      title={texts.createMirel}
      onBack={back}
      isBusy={isBusy}
      button={{ title: giftStrings.next, onPress: send }}
    >
      <ReviewNotice />
      <Box gap="ss">
        <Heading>{texts.CampaignDeatils}</Heading>
        <Text variant="bodyRegular">{texts.fillcampaigndetails}</Text>
      </Box>
      <ProjectNames field={field} />
      <Divider />
      <TextField
        {...field('description')}
        label={`${addToBasket.CampaignDescription} ${projects.optional}`}
        note={texts.messageOtherDonor.trim()}
        multiline
        height={130}
      />
      <PictureField {...field('picture')} label={`${texts.addImage} ${projects.optional}`} />
      <Divider />
      <TermsAndConditions {...field('isForAll')} text1={texts.showAll} text3={texts.featureActivate} />
      <TermsAndConditions
        {...field('hasAgreed')}
        text1={addToBasket.agreeToThe.trim()}
        text2={addToBasket.termsConditions}
        url={termsPages.mirel}
      />
    </FormPage>
  );
}
