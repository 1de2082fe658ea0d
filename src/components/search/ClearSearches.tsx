import { legacyStrings } from '../../localization/legacyStrings';
import { useSheet } from '../sheet/Sheet';
import { YesNoSheet } from '../sheet/YesNoSheet';
import { TextButton } from '../TextButton';

interface ClearSearchesProps {
  title: string;
  onClear: () => void;
}

/** Forgets all recent searches, if the donor means it. */
export function ClearSearches({ title, onClear }: ClearSearchesProps) {
  const sheet = useSheet();
  return (
    <>
      <TextButton icon="trash" title={title} onPress={sheet.open} />
      <YesNoSheet {...sheet.props} question={legacyStrings.areYourSureToDelete} onYes={onClear} />
    </>
  );
}
