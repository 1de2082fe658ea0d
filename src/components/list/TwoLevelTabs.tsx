import { Box } from '../../theme/kit';
import { Heading } from '../page/Heading';
import { type Tab, Tabs } from './Tabs';
import { chips, tiles } from './tabLooks';

/** A tab, told by its position, and what it is divided into. */
interface DividedTab extends Omit<Tab, 'id'> {
  parts?: readonly Omit<Tab, 'id'>[];
}

interface TwoLevelTabsProps {
  tabs: readonly DividedTab[];
  tab: number;
  part: number;
  /** Another tab begins with its first part. */
  onSelect: (tab: number, part: number) => void;
  /** A tab that stands alone is told as a heading. */
  showTitle?: boolean;
  /** The parts wait while the page loads one. */
  isLoading?: boolean;
}

const numbered = <Each extends object>(tabs: readonly Each[]) => tabs.map((tab, id) => ({ ...tab, id }));

/** Tabs, and below them the parts of the selected one; a level with nothing to choose leaves no trace. */
export function TwoLevelTabs({ tabs, tab, part, onSelect, showTitle = false, isLoading }: TwoLevelTabsProps) {
  const { parts = [], color } = tabs[tab] ?? {};
  return (
    <>
      {tabs.length > 1 && (
        <Tabs tabs={numbered(tabs)} selected={tab} onSelect={(_tab, index) => onSelect(index, 0)} look={tiles} />
      )}
      {tabs.length === 1 && showTitle && (
        <Box
          paddingHorizontal="l"
          paddingTop="m"
          paddingBottom={parts.length > 1 ? undefined : 'm'}
          backgroundColor="White"
        >
          <Heading numberOfLines={1}>{tabs[0]?.title}</Heading>
        </Box>
      )}
      {parts.length > 1 && (
        <Tabs
          key={tab}
          tabs={numbered(parts).map(each => ({ ...each, color }))}
          selected={part}
          onSelect={(_part, index) => onSelect(tab, index)}
          look={chips}
          disabled={isLoading}
        />
      )}
    </>
  );
}
