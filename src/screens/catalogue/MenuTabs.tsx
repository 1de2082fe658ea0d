import { ScrollView } from 'react-native';
import { Touch } from '../../components/Touch';
import type { MenuCategory } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { Box, Text } from '../../theme/kit';
import { isDark, tabBackground } from './catalogue';

interface MenuTabsProps {
  tabs: readonly MenuCategory[];
  /** The `DonationTypeId` of the selected tab; tabs that share it are selected together. */
  selected: Id;
  onSelect: (tab: MenuCategory) => void;
}

/** The parts of a category, in a row. */
export const MenuTabs = ({ tabs, selected, onSelect }: MenuTabsProps) => (
  <Box height={70} backgroundColor="White">
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ alignItems: 'center', gap: 12, paddingHorizontal: 24 }}
      accessibilityRole="tablist"
    >
      {tabs.map(tab => {
        const isSelected = String(tab.DonationTypeId) === String(selected);
        return (
          <Touch
            key={`${tab.DonationTypeId}-${tab.Name}`}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(tab)}
            height={42}
            justifyContent="center"
            paddingHorizontal="m"
            borderRadius="m"
            borderWidth={1}
            borderColor={isSelected ? 'Primary' : 'White'}
            style={{ backgroundColor: tabBackground(tab, isSelected) }}
          >
            <Text
              variant={isSelected ? 'bodyMeduim' : 'bodyRegular'}
              color={isSelected && isDark(tabBackground(tab, true)) ? 'White' : 'Black'}
            >
              {tab.Name}
            </Text>
          </Touch>
        );
      })}
    </ScrollView>
  </Box>
);
