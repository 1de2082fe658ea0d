import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import type { Id } from '../../services/records/replies';
import { SideScroll } from '../SideScroll';
import { Touch } from '../Touch';
import { underlined } from './tabLooks';
import { type RowCopies, useCentred } from './useCentred';

export interface Tab {
  /** Tabs that share it are selected together. */
  id: Id;
  title: string;
  /** How much stands behind it; 0 is not told. */
  count?: number;
  /** Address of a drawing over the title. */
  icon?: string;
  /** `#` and six digits, for looks with a ground of their own. */
  color?: string;
}

export interface TabFace<Each extends Tab = Tab> {
  tab: Each;
  isSelected: boolean;
  /** The row has drawings: a tab without one leaves its place free. */
  hasIcons: boolean;
}

/** How a row of tabs is drawn. */
export interface TabLook<Each extends Tab = Tab> {
  Face(props: TabFace<Each>): ReactNode;
  /** Few tabs share the width of the row. */
  isShared?: boolean;
  row?: ViewStyle;
  tabs?: ViewStyle;
}

interface TabsProps<Each extends Tab> {
  tabs: readonly Each[];
  selected: Each['id'];
  onSelect: (tab: Each, index: number) => void;
  look?: TabLook<Each>;
  disabled?: boolean;
  /** Shared by the copies of one row: where one is scrolled, the others follow. */
  copies?: RowCopies;
}

const TARGET = 44;

/** The parts of a page, in a row that scrolls where there are many. */
export function Tabs<const Each extends Tab>({
  tabs,
  selected,
  onSelect,
  look = underlined,
  disabled,
  copies,
}: TabsProps<Each>) {
  const isSelected = ({ id }: Tab) => String(id) === String(selected);
  const hasIcons = tabs.some(({ icon }) => icon);
  const { row, measureTab } = useCentred(tabs.findIndex(isSelected), copies);
  return (
    <SideScroll
      {...row}
      accessibilityRole="tablist"
      style={[{ flexGrow: 0, flexShrink: 0 }, look.row]}
      contentContainerStyle={[look.isShared && { minWidth: '100%' }, look.tabs]}
    >
      {tabs.map((tab, index) => (
        <Touch
          key={`${tab.id}-${tab.title}`}
          accessibilityRole="tab"
          aria-selected={isSelected(tab)}
          disabled={disabled}
          onPress={() => onSelect(tab, index)}
          onLayout={measureTab(index)}
          minWidth={TARGET}
          minHeight={TARGET}
          flexGrow={look.isShared ? 1 : 0}
        >
          <look.Face tab={tab} isSelected={isSelected(tab)} hasIcons={hasIcons} />
        </Touch>
      ))}
    </SideScroll>
  );
}
