/*
 * Shows a campaign's package, either to give unchanged or to pick from. What is given is always
 * the current parts: the package's own units while viewing, or the selected items while editing or
 * composing. The total and the donation are built from those same parts, so they agree. The
 * selection comes from usePackages, which the campaign's page reads too, so it has to be filled
 * when choosing starts and emptied when editing is cancelled.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Checkbox } from '../../components/form/Checkbox';
import { AddOnItem } from '../../components/giving/AddOnItem';
import { DonationPage } from '../../components/giving/DonationPage';
import { useDonation } from '../../components/giving/useDonation';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import { TextButton } from '../../components/TextButton';
import {
  choiceIn,
  packageDonation,
  packageProduct,
  reselect,
  selectAll,
  selectedParts,
  unitsOf,
} from '../../domain/giving/ways/packages';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings } from '../../localization/strings';
import { marketing } from '../../platform/marketing';
import { inLanguage, trackScreen } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type {
  CampaignFastDonation,
  FastDonationPackage,
  FastDonationPackageItem,
} from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { PackageParts, PartsPanel } from './PackageParts';
import { usePackages } from './usePackages';

/**
 * Holds no state: the page owns the selection and the box, and each change goes up to it.
 */
interface SelectionListProps {
  list: FastDonationPackage;
  /**
   * Never changed in place. Each choice makes a new list through reselect, and select puts that in
   * place of the old one.
   */
  selection: readonly FastDonationPackageItem[];
  select: (selection: FastDonationPackageItem[]) => void;
  /**
   * The state of the box as the page keeps it; it isn't worked out from the selection.
   */
  isAll: boolean;
  setAll: (isAll: boolean) => void;
}

/** The donor picks items, and sets an amount for each. */
const SelectionList = ({ list, selection, select, isAll, setAll }: SelectionListProps) => {
  // Each row reads its choice out of the selection with choiceIn and writes it back with reselect,
  // so the selection is the one record of what is picked. The count beside the box is the number
  // of picked items, not of units.
  const { SelectAll, items } = appStrings.campain;
  return (
    <Box gap="s">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={44}>
        <Checkbox label={SelectAll} value={isAll} onChange={setAll}>
          <Text variant="bodyMeduim">{SelectAll}</Text>
        </Checkbox>
        <Text variant="bodyRegular" color="Muted">
          {selection.length} {items}
        </Text>
      </Box>
      {list.DonationItems?.map(item => (
        <AddOnItem
          key={item.$id}
          choice={choiceIn(selection, item)}
          onChange={choice => select(reselect(selection, item, choice))}
        />
      ))}
    </Box>
  );
};

/**
 * Names what the page is for at the moment. Viewing and editing can alternate on one visit, while
 * custom lasts as long as the page.
 */
type Mode = 'viewing' | 'editing' | 'custom';

const pageNames: Record<Mode, string> = {
  viewing: 'Campaign Package details',
  editing: 'Campaign Package details Edit',
  custom: 'Campaign Custom Package details',
};

/** Tells of each visit and each change of what the page is for, and gives the way back. */
function useReports(mode: Mode, { DonationItems = [] }: FastDonationPackage) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const name = pageNames[mode];
  // Keeps the {language} placeholder as it is; inLanguage fills it in where the back button is
  // logged.
  const recording = `${name} {language}`;
  useEffect(() => {
    // Runs on coming into focus and also when the mode changes the name, so starting to edit
    // counts as a page of its own. A page in the background reports nothing.
    if (isFocused) trackScreen({ recording, analytics: name, marketing: name });
  }, [isFocused, recording, name]);
  useScreenFocus(() => {
    // Each item is told of as a product by itself, with a price of 0 if it has none.
    for (const item of DonationItems) marketing.visitProduct(packageProduct(item, item.UnitPrice ?? 0));
  });
  // The log comes before goBack, with the name of the mode that the donor is leaving.
  return () => {
    sessionRecording.logEvent('backbutton', { pageName: inLanguage(recording) });
    goBack();
  };
}

interface PackageDetailsProps {
  /**
   * Must be there in every mode: its items are the choices even when the donor composes their own
   * package.
   */
  list: FastDonationPackage;
  /** The donor composes a package of their own from these items. */
  customPackage: boolean;
  campaign?: CampaignFastDonation;
}

/** A package of a campaign: given as it is, or changed before. */
export default function PackageDetails({ list, customPackage, campaign }: PackageDetailsProps) {
  const { selection, select } = usePackages(campaign);
  // Outlives a cancelled edit: after unticking the box, cancelling and editing again, the list
  // begins empty as the box says.
  const [isAll, setIsAll] = useState(true);
  const [isEditing, setEditing] = useState(false);
  // A custom package is chosen from at once; a ready one only after pressing edit.
  const isChoosing = customPackage || isEditing;
  // While viewing, the selection is left out of it, so whatever it still holds can't change a
  // ready package.
  const parts = isChoosing ? selectedParts(selection) : unitsOf(list);
  // An edited package is no longer whole, even if the donor leaves each item as it was.
  const donation = useDonation(packageDonation({ parts, isWhole: !isChoosing }));
  const back = useReports(customPackage ? 'custom' : isEditing ? 'editing' : 'viewing', list);
  const { campain } = appStrings;

  // Replaces the whole selection, with all of the list's items or with none, so amounts set before
  // are lost.
  const begin = (all: boolean) => select(all ? selectAll(list) : []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that opens begins anew
  useEffect(() => {
    // Only a custom package fills the selection on opening. A ready one waits for edit, and so
    // leaves the selection alone while it is merely viewed.
    if (customPackage) begin(true);
  }, []);
  function setAll(all: boolean) {
    // The box and the selection are set together, so that the list shows at once what the box
    // promises.
    setIsAll(all);
    begin(all);
  }
  function edit() {
    setEditing(!isEditing);
    // isEditing still has its value from before the press here, as a state update shows only in
    // the next render. True therefore means that the donor is cancelling, and the selection is
    // emptied.
    if (isEditing) select([]);
    else begin(isAll);
  }
  return (
    <DonationPage
      donation={donation}
      header={<Header onBack={back} title={customPackage ? campain.CustomDonation : list.Title} />}
      total={{ caption: campain.TotalDonation, panel: <PartsPanel parts={parts} /> }}
    >
      <Box gap="m">
        <Box flexDirection="row" alignItems="center" gap="m">
          <Heading flex={1}>{customPackage ? campain.SelectDonationActivities : campain.packageDetails}</Heading>
          {!customPackage && <TextButton title={isEditing ? campain.cancel : campain.edit} onPress={edit} />}
        </Box>
        {isChoosing ? (
          <SelectionList list={list} selection={selection} select={select} isAll={isAll} setAll={setAll} />
        ) : (
          <PackageParts parts={parts} />
        )}
      </Box>
    </DonationPage>
  );
}
