import { SearchEntry } from '../../components/search/SearchEntry';
import { CoveringPanel } from '../../components/sheet/CoveringPanel';
import { TextButton } from '../../components/TextButton';
import { legacyStrings } from '../../localization/legacyStrings';

interface SearchPanelProps {
  isOpen: boolean;
  onClose: () => void;
  txtSearch?: string;
  onSearch: (text: string) => void;
}

/** Takes the text that narrows a list. */
export function SearchPanel({ isOpen, onClose, txtSearch, onSearch }: SearchPanelProps) {
  const search = (text: string) => {
    onClose();
    onSearch(text);
  };
  return (
    <CoveringPanel label={legacyStrings.search} isOpen={isOpen} onClose={onClose} from="start">
      <SearchEntry
        text={txtSearch}
        onCancel={onClose}
        onSearch={search}
        onRepeat={search}
        control={clear => <TextButton icon="trash" title={legacyStrings.clear} onPress={clear} />}
      />
    </CoveringPanel>
  );
}
