/*
 * Lists the sponsored persons and leads from there to their details or to a payment. A tap on a
 * row opens the details, and its menu offers the payments for that person. In selection mode the
 * header changes, rows get a tick, and a bar at the foot pays for the selected together. The list
 * supplies the rows, and the selection is built on them.
 */
import { useState } from 'react';
import { CountBadge } from '../../components/CountBadge';
import { Checkbox } from '../../components/form/Checkbox';
import { ListPage } from '../../components/list/ListPage';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Menu } from '../../components/sheet/Menu';
import { useSheet } from '../../components/sheet/Sheet';
import { TextButton } from '../../components/TextButton';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { sponsoredItem } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { ActionBar } from './ActionBar';
import { personActions, startPayment, turnTo } from './actions';
import { SponsoredRow, SponsoredSkeletons } from './SponsoredRow';
import { useSelection } from './useSelection';
import { useSponsorships } from './useSponsorships';

/**
 * The two flags narrow what is requested and also choose the words for an empty list.
 */
interface MySponsorshipsProps {
  isOverDueOnly?: boolean;
  isNeedsOnly?: boolean;
}

/** Short words, for every finger. */
const wide = { minWidth: 44, minHeight: 44, justifyContent: 'center' } as const;

/** What can be paid for one person. */
function usePersonMenu() {
  const dispatch = useAppDispatch();
  const sheet = useSheet();
  // Undefined until a menu is first opened, and no menu is drawn till then. It is not cleared
  // afterwards, so the title and entries keep their person while the sheet closes.
  const [person, setPerson] = useState<sponsoredItem>();
  return {
    // The person is set together with opening the sheet, so the entries, their counts and the
    // payment all refer to the row that was pressed.
    open(subject: sponsoredItem) {
      dispatch(turnTo());
      setPerson(subject);
      sheet.open();
    },
    menu: person && (
      <Menu
        {...sheet.props}
        title={pick(person, 'TypeName')}
        entries={personActions.map(action => ({
          icon: action.icon,
          text: action.caption(),
          count: action.count?.(person),
          // The person goes in as a list of one and without the joint flag. The actions are not
          // filtered here, so those marked isSingle are offered too, unlike in the joint bar.
          onPress: () => dispatch(startPayment(action, [person])),
        }))}
      />
    ),
  };
}

function noneText({ isOverDueOnly, isNeedsOnly }: MySponsorshipsProps): string {
  const { nothingOverdue, nothingNeeded } = appStrings.sponsorships;
  // Overdue is asked first, so its text wins if both flags are set.
  if (isOverDueOnly) return nothingOverdue;
  return isNeedsOnly ? nothingNeeded : legacyStrings.noSponsorships;
}

/** The people whom the donor sponsors, and what is due for them; several can be paid for at once. */
export default function MySponsorships(only: MySponsorshipsProps) {
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useNavigation();
  // A flag that was left out is undefined and counts as false.
  const list = useSponsorships(Boolean(only.isOverDueOnly), Boolean(only.isNeedsOnly));
  // Its isOpen switches the header and the ticks. The bar at the foot waits for at least one
  // selected person and a list that has rows.
  const selection = useSelection(list.rows);
  const { open, menu } = usePersonMenu();
  useScreenVisit('My Sponsorships');
  return (
    <LightPage>
      {selection.isOpen ? (
        <Header
          start={
            <Checkbox
              label={legacyStrings.selectAll}
              value={selection.all}
              onChange={selection.toggleAll}
              paddingStart="ss"
            >
              <Text variant="title_2_Meduim" marginStart="ss">
                {legacyStrings.selectAll}
              </Text>
              {selection.selected.length > 0 && <CountBadge count={selection.selected.length} />}
            </Checkbox>
          }
          end={<TextButton title={legacyStrings.cancelPersonalData} onPress={selection.end} {...wide} />}
        />
      ) : (
        <Header
          onBack={goBack}
          title={legacyStrings.kafalaty}
          side={72}
          end={list.rows.length > 0 && <TextButton title={legacyStrings.select} onPress={selection.open} {...wide} />}
        />
      )}
      <Box flex={1}>
        <ListPage
          list={list}
          skeleton={<SponsoredSkeletons />}
          empty={<PictureMessage drawing="noSponsorships" title={noneText(only)} />}
          renderRow={person => (
            <SponsoredRow
              person={person}
              tick={
                selection.isOpen
                  ? { value: selection.has(person), onChange: () => selection.toggle(person) }
                  : undefined
              }
              onOpen={() => {
                // Dispatched before leaving for the details, just as before opening the menu: both
                // turn to one person.
                dispatch(turnTo());
                navigate('sponsershipDetails', { item: person });
              }}
              onMenu={() => open(person)}
            />
          )}
        />
      </Box>
      {list.rows.length > 0 && selection.selected.length > 0 && <ActionBar isJoint persons={selection.selected} />}
      {menu}
    </LightPage>
  );
}
