/*
 * Tells donors what needs their attention and which messages they have not opened. The messages
 * are the same list for everybody; what differs is a set of keys in the state, made of the donor's
 * number and the message's number. Opening messages adds keys, and both reading routes work out
 * the unread ones from them.
 */
import type { Ask, Routes } from '../ask.ts';
import { messages } from '../data/messages.ts';
import { daysAgo, isoDate } from '../dates.ts';
import { type Both, say } from '../language.ts';

/**
 * The numbers tie each title to the count of the same number in the summary.
 */
const SUMMARIES: Record<1 | 2 | 3, Both> = {
  1: ['احتياجات المكفولين', 'Needs of the sponsored'],
  2: ['كفالات متأخرة', 'Overdue sponsorships'],
  3: ['مشاريع تنتظر السداد', 'Projects due'],
};

/**
 * The space keeps the two numbers apart: donor 1 with message 23 and donor 12 with message 3 would
 * otherwise share a key. The key has to be built exactly as in open.
 */
const unread = ({ state }: Ask, donorId: number) => messages.filter(({ id }) => !state.opened.has(`${donorId} ${id}`));

function summary(ask: Ask) {
  const { donorId } = ask.donor(ask.text('donorId'));
  const { commitments } = ask.state;
  const sponsorships = commitments.sponsorships(donorId);
  const counts = {
    1: sponsorships.filter(({ needIds }) => needIds.length > 0).length,
    2: sponsorships.filter(({ late }) => late.length > 0).length,
    3: commitments.projects(donorId).filter(({ item, paid }) => item.isPrivate && paid < item.target).length,
  };
  const rows = ([1, 2, 3] as const).map(id => ({
    Id: id,
    Title: say(SUMMARIES[id], ask.language('languageId')),
    Count: counts[id],
    Url: '',
  }));
  // Total adds up the three counts of commitments; TotalUnreadCount is about messages and is not
  // part of it.
  return {
    DonorNotifications: rows,
    Total: counts[1] + counts[2] + counts[3],
    TotalUnreadCount: unread(ask, donorId).length,
  };
}

function latest(ask: Ask) {
  const { donorId } = ask.donor(ask.text('donorId'));
  const language = ask.language('languageId');
  const size = ask.number('PageSize');
  const from = ask.number('PageIndex') * size;
  // Worked out over all messages, not just this page, so every row carries the same total. The
  // page is cut from the same array, which lets includes compare by identity.
  const left = unread(ask, donorId);
  return {
    Data: messages.slice(from, from + size).map(message => ({
      NotificationLogID: message.id,
      NotificationID: message.id,
      Title: say(message.title, language),
      Message: say(message.text, language),
      SendingDate: isoDate(daysAgo(ask.state.now(), message.days)),
      Url: message.link ?? '',
      IsOpened: !left.includes(message),
      TotalUnreadCount: left.length,
    })),
    StatusId: left.length ? 0 : 1,
  };
}

/**
 * The donor is named in the body here. Opening a message again builds the same key.
 */
function open(ask: Ask, ids: number[]) {
  const { donorId } = ask.donor(ask.body.DonorID);
  for (const id of ids) ask.state.opened.add(`${donorId} ${id}`);
  return { Success: true };
}

export const notificationRoutes: Routes = {
  'GET api/PushNotification/GetDonorNotifications': summary,
  'GET api/PushNotification/GetALLNotifications': latest,
  'POST api/PushNotification/OpenNotification': ask => open(ask, [Number(ask.body.NotificationID)]),
  'POST api/PushNotification/MarkAllDonorNotificationAsOpend': ask =>
    open(
      ask,
      messages.map(({ id }) => id),
    ),
};
