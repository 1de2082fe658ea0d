/*
 * A sheet with a form for narrowing a list by word and, in its full shape, by status and order.
 * The choices live in the form until the donor asks for results; then the sheet closes and the
 * whole query goes to the caller. Neither opening, closing nor clearing touches the list.
 */
import { useWindowDimensions } from 'react-native';
import { DonateButton } from '../../components/DonateButton';
import { SelectField } from '../../components/form/SelectField';
import { TextField } from '../../components/form/TextField';
import { useForm } from '../../components/form/useForm';
import { IconButton } from '../../components/IconButton';
import { FootBar } from '../../components/page/FootBar';
import { BarTitle } from '../../components/page/Header';
import { Sheet } from '../../components/sheet/Sheet';
import { TextButton } from '../../components/TextButton';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { allProjects, chosen, filters, nameOf, orders, type ProjectQuery } from './projects';

/**
 * The caller owns whether the sheet is open, and spreads isOpen and onClose in from useSheet.
 */
interface ProjectFilterProps {
  isOpen: boolean;
  onClose: () => void;
  /** Without it the donor only looks for a word. */
  isFull: boolean;
  onShowResults: (query: ProjectQuery) => void;
}

/** Narrows a list of projects. What was chosen stays, whether the list has been asked for it or not. */
export function ProjectFilter({ isOpen, onClose, isFull, onShowResults }: ProjectFilterProps) {
  const texts = appStrings.ownProjects;
  const { height } = useWindowDimensions();
  // The form belongs to this component and not to the content of the sheet, so it keeps its values
  // for as long as the page keeps the filter mounted, even while the sheet is closed. Clearing
  // puts allProjects back into the fields, but the list follows after the button for results is
  // pressed.
  const { field, values, change, send } = useForm({
    initial: allProjects,
    // The query has the status and the order even when their fields aren't drawn; they are then
    // still those of allProjects, as nothing else changes them.
    async send(query) {
      onClose();
      onShowResults(query);
    },
  });
  // The height follows the window, so it is right again after a turn of the device: a window of
  // 800 gives a sheet of 740. The select fields store ids in the form, and chosen turns an id back
  // into the choice to show.
  return (
    <Sheet
      label={texts.filterResults}
      isPartOfPage
      isOpen={isOpen}
      onClose={onClose}
      // Its own bar keeps clear of the phone's.
      style={{ height: height - 60, paddingBottom: 0 }}
    >
      <Box flexDirection="row" alignItems="center" paddingTop="l" paddingStart="s" paddingEnd="l">
        <IconButton icon="close" label={appStrings.kit.close} onPress={onClose} />
        <BarTitle flex={1}>{texts.filterResults}</BarTitle>
        <TextButton title={texts.clearAll} onPress={() => change(allProjects)} />
      </Box>
      <Box flex={1} padding="l" gap="l">
        <TextField {...field('search')} label={texts.searchWord} autoCorrect={false} autoCapitalize="none" />
        {isFull && (
          <>
            <SelectField
              label={texts.status}
              value={chosen(filters, values.status)}
              choices={filters}
              nameOf={nameOf}
              onChange={({ id }) => change({ status: id })}
            />
            <SelectField
              label={texts.sortBy}
              value={chosen(orders, values.order)}
              choices={orders}
              nameOf={nameOf}
              onChange={({ id }) => change({ order: id })}
            />
          </>
        )}
      </Box>
      <FootBar>
        <DonateButton text={{ title: texts.showResults }} onPress={send} />
      </FootBar>
    </Sheet>
  );
}
