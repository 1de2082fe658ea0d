/*
 * Shows the phone's contacts in a panel that covers the page and hands the chosen one to the
 * caller. `ContactsPicker` owns the search text and passes it down, while `Contacts` reads the
 * address book and filters its rows on each render. Picking a contact only calls `onPick`; closing
 * the panel afterwards is left to the caller.
 */
import { useState } from 'react';
import { ListSearch } from '../../components/form/ListSearch';
import { IconTile } from '../../components/IconTile';
import { ListPage } from '../../components/list/ListPage';
import { Picture } from '../../components/Picture';
import { Header } from '../../components/page/Header';
import { PictureMessage } from '../../components/page/PictureMessage';
import { Skeleton } from '../../components/page/Skeleton';
import { CoveringPanel } from '../../components/sheet/CoveringPanel';
import { Touch } from '../../components/Touch';
import { usePages } from '../../hooks/usePages';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import { type Contact, readContacts } from '../../platform/contacts';
import { reportBack } from '../../platform/reports';
import { Box, Text } from '../../theme/kit';
import { contactsWith } from './contacts';

const PAGE = 'Gifts_Contact_Modal';
/**
 * Faces and their placeholders share this size, and half of it as radius makes them round.
 */
const FACE = 44;

/**
 * `Array.from` splits by code point, so a name that starts with an emoji isn't cut in the middle
 * of a surrogate pair. The initial is hidden from screen readers because the row's label already
 * has the name.
 */
const Face = ({ name, picture }: Contact) =>
  picture ? (
    <Picture source={picture} style={{ width: FACE, height: FACE, borderRadius: FACE / 2 }} />
  ) : (
    <IconTile icon="profile" size={FACE} isRound>
      {name && (
        <Text variant="title_3_SemiBold" color="Primary" aria-hidden>
          {Array.from(name)[0]}
        </Text>
      )}
    </IconTile>
  );

/**
 * `filter(Boolean)` drops a missing name or phone, so a contact with only a number is labelled
 * with that number and no stray comma.
 */
const Row = ({ contact, onPick }: { contact: Contact; onPick: (contact: Contact) => void }) => (
  <Touch
    label={[contact.name, contact.phone].filter(Boolean).join(', ')}
    onPress={() => onPick(contact)}
    flexDirection="row"
    alignItems="center"
    gap="xs"
    minHeight={64}
    paddingHorizontal="l"
  >
    <Face {...contact} />
    <Box flex={1}>
      <Text variant="title_3_Meduim" numberOfLines={1}>
        {contact.name}
      </Text>
      {contact.phone && (
        <Text variant="bodyRegular" color="Muted">
          {leftToRight(contact.phone)}
        </Text>
      )}
    </Box>
  </Touch>
);

/**
 * The widths serve as keys too, so they have to differ from each other. The height of 64 matches
 * the least height of a real row.
 */
const waiting = (
  <Box paddingHorizontal="l">
    {[120, 84, 148, 100, 132, 92].map(width => (
      <Box key={width} flexDirection="row" alignItems="center" gap="xs" height={64}>
        <Skeleton width={FACE} height={FACE} radius={FACE / 2} />
        <Skeleton width={width} height={16} />
      </Box>
    ))}
  </Box>
);

interface PickerProps {
  onClose: () => void;
  onPick: (contact: Contact) => void;
}

interface ContactsProps extends PickerProps {
  search: string;
  onSearch: (text: string) => void;
}

function Contacts({ search, onSearch, onClose, onPick }: ContactsProps) {
  useUnrecorded();
  // A failed read becomes an empty list, so the page shows its explanation rather than an error.
  const contacts = usePages(() => readContacts().catch(() => []));
  // The choice of message looks at the unfiltered rows: with no contacts at all the donor reads
  // the explanation, and with 50 contacts of which none fits the search, the "no result" title.
  const { contactsPermissionTitle, contactsPermissionDetails } = appStrings.addToBasket;
  // A donor who doesn't allow it reads what the contacts are for.
  const none =
    contacts.rows.length === 0
      ? { text: contactsPermissionDetails.trim() }
      : { title: appStrings.componentsStrings.noResultTitle };
  return (
    <>
      <Header
        title={contactsPermissionTitle}
        onClose={() => {
          // Reported before `onClose`, while the panel is still open.
          reportBack(PAGE);
          onClose();
        }}
      />
      <Box marginTop="s">
        <ListSearch text={search} onChangeText={onSearch} />
      </Box>
      <Box flex={1}>
        <ListPage
          list={{ ...contacts, rows: contactsWith(search, contacts.rows) }}
          renderRow={contact => <Row contact={contact} onPick={onPick} />}
          skeleton={waiting}
          empty={<PictureMessage drawing="noResults" {...none} />}
        />
      </Box>
    </>
  );
}

/** Whoever is in the phone's address book can get the gift. The search stays as long as the page under it. */
export function ContactsPicker({ isOpen, ...picker }: PickerProps & { isOpen: boolean }) {
  const [search, setSearch] = useState('');
  useScreenVisits(PAGE);
  return (
    <CoveringPanel
      label={appStrings.addToBasket.contactsPermissionTitle}
      isOpen={isOpen}
      onClose={picker.onClose}
      from="bottom"
    >
      <Contacts search={search} onSearch={setSearch} {...picker} />
    </CoveringPanel>
  );
}
