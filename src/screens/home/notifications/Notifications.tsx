/*
 * Lays out the notifications page: the account summary above a list of messages, with a pinned bar
 * that holds the unread count and a menu. Data and actions come from `useNotifications`, and the
 * menu's state from `useSheet`. A press on a row goes to `open`, which marks an unread item as
 * read and then follows its link, if it has one. The menu's entry goes to `markAll`.
 */
import { CountBadge } from '../../../components/CountBadge';
import { IconButton } from '../../../components/IconButton';
import { ListPage } from '../../../components/list/ListPage';
import { Header } from '../../../components/page/Header';
import { Heading } from '../../../components/page/Heading';
import { LightPage } from '../../../components/page/LightPage';
import { PictureMessage } from '../../../components/page/PictureMessage';
import { Menu } from '../../../components/sheet/Menu';
import { useSheet } from '../../../components/sheet/Sheet';
import { useBack } from '../../../hooks/useBack';
import { useScreenVisit } from '../../../hooks/useScreenVisit';
import { appStrings } from '../../../localization/strings';
import { inLanguage } from '../../../platform/reports';
import { sessionRecording } from '../../../platform/sessionRecording';
import { Box } from '../../../theme/kit';
import { NotificationRow, NotificationSkeletons } from './NotificationRow';
import { Summary } from './Summary';
import { useNotifications } from './useNotifications';

/**
 * `properties` is spread last, so a `pageName` among them would replace the one set here.
 */
const log = (event: string, properties?: object) =>
  sessionRecording.logEvent(event, { pageName: inLanguage('Notifications_{language}'), ...properties });

/** What waits in the donor's account, and all that the charity has told them. */
export default function Notifications() {
  // `retrySummary` is undefined unless the summary failed while the list has rows. With no rows,
  // that failure is reported through `list.hasFailed` instead, so the page doesn't offer two ways
  // to try again.
  const { list, summary, retrySummary, unread, markAll, isRead, open } = useNotifications();
  const menu = useSheet();
  const leave = useBack('Notifications');
  useScreenVisit('Notifications');
  const texts = appStrings.notifications;
  // The pinned bar needs at least one row, so the menu button is absent from an empty list. The
  // picture that says there is nothing appears only when the summary is empty too; otherwise a
  // blank box takes its place.
  return (
    <LightPage>
      <Header onClose={leave} title={appStrings.home.notifications} />
      <ListPage
        list={list}
        header={<Summary rows={summary} onRetry={retrySummary} />}
        pinned={
          list.rows.length > 0 ? (
            <Box
              flexDirection="row"
              alignItems="center"
              gap="s"
              height={50}
              paddingHorizontal="l"
              backgroundColor="White"
            >
              <Heading>{appStrings.home.notifications}</Heading>
              {unread > 0 && <CountBadge count={unread} />}
              <Box flex={1} />
              <IconButton
                icon="more"
                label={appStrings.kit.menu}
                onPress={() => {
                  log('three_dots_menu');
                  menu.open();
                }}
              />
            </Box>
          ) : undefined
        }
        renderRow={item => <NotificationRow item={item} isRead={isRead(item)} onPress={() => open(item)} />}
        skeleton={<NotificationSkeletons />}
        empty={summary.length > 0 ? <Box /> : <PictureMessage drawing="noNotifications" text={texts.none} />}
        moreText={texts.more}
      />
      <Menu
        {...menu.props}
        entries={[
          {
            icon: 'eye',
            text: texts.markAll,
            // The logged name is the text shown on the entry, not a fixed key, so rewording that
            // text also changes what is logged.
            onPress() {
              log('three_dots_menu_item_click', { itemName: texts.markAll });
              markAll();
            },
          },
        ]}
      />
    </LightPage>
  );
}
