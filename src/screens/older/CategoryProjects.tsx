/*
 * Shows the causes of one category, with a panel to sort them and another to filter them. The list
 * and the fields of both panels come from a single useProjects call, so this page itself keeps
 * only which panel is open. The category's type, not the cause's own, goes into the figures, the
 * instalments and the quick record.
 */
import { useState } from 'react';
import { SelectField } from '../../components/form/SelectField';
import { EmptyResults } from '../../components/list/EmptyResults';
import { DonationType } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { CauseWithBar, GivingButtons } from './CauseWithBar';
import { OlderList } from './OlderList';
import {
  categoryFigures,
  hasInstalments,
  isByRemaining,
  type OlderCategory,
  type OlderCause,
  quickRecord,
} from './olderCauses';
import { useProjects } from './useProjects';

interface CategoryProjectsProps {
  title?: string;
  category: OlderCategory;
}

/** The causes of a category by price, by country and, of people, by who they are. */
export default function CategoryProjects({ title, category }: CategoryProjectsProps) {
  const { navigate } = useNavigation();
  const { list, order, filter } = useProjects(category);
  const [panel, setPanel] = useState<'order' | 'filter'>();
  // Pressing the button of the open panel closes it; pressing the other one swaps them, so the two
  // never show together.
  const toggle = (name: 'order' | 'filter') => () => setPanel(panel === name ? undefined : name);

  function give(item: OlderCause) {
    // Gifts towards what remains go by way of the basket. The others take their amounts from
    // quickRecord, which sets CampaignId to 0 as none is passed.
    if (isByRemaining(category)) navigate('AddToBasket', { DonationType: DonationType(item), item });
    else navigate('FastDonationModal', { item: quickRecord(item, category.TypeId) });
  }
  // Where gifts go by what remains, a cause with exactly 0 left gets no onGive, and its bar tells
  // that it is complete. An undefined AmountRemaining is not 0, so such a cause keeps its button.
  return (
    <OlderList
      title={title}
      buttons={[
        { icon: 'sort', label: legacyStrings.sortBy.trim(), onPress: toggle('order') },
        { icon: 'sliders', label: appStrings.componentsStrings.Filter, onPress: toggle('filter') },
      ]}
      list={list}
      empty={<EmptyResults isSought desc={legacyStrings.noResults} />}
      renderRow={cause => (
        <CauseWithBar
          cause={cause}
          figures={categoryFigures(cause, category)}
          onOpen={() => navigate('DonationDetails', { item: cause })}
        >
          <GivingButtons
            cause={cause}
            hasInstalments={hasInstalments(cause, category.TypeId)}
            onGive={isByRemaining(category) && cause.AmountRemaining === 0 ? undefined : () => give(cause)}
          />
        </CauseWithBar>
      )}
    >
      {panel && (
        <Box padding="l" gap="m" backgroundColor="White">
          {(panel === 'order' ? [order] : filter).map(field => (
            <SelectField key={field.label} {...field} nameOf={({ value }) => String(value)} />
          ))}
        </Box>
      )}
    </OlderList>
  );
}
