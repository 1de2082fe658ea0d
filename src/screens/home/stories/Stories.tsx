import { useEffect, useState } from 'react';
import { ListPage } from '../../../components/list/ListPage';
import { Header } from '../../../components/page/Header';
import { LightPage } from '../../../components/page/LightPage';
import { PictureMessage } from '../../../components/page/PictureMessage';
import { ShareSheet } from '../../../components/share/ShareSheet';
import { deeplinkRoutes } from '../../../components/share/shareItem';
import { useSheet } from '../../../components/sheet/Sheet';
import { fetchGoodnessFeedNumber, goodnessFeed } from '../../../domain/session/home';
import { useAppDispatch } from '../../../hooks/store';
import { usePages } from '../../../hooks/usePages';
import { useScreenFocus } from '../../../hooks/useScreenFocus';
import { appStrings } from '../../../localization/strings';
import { marketing } from '../../../platform/marketing';
import { trackScreen } from '../../../platform/reports';
import type { GoodnessFeedStory } from '../../../services/records/startUp';
import { StoryCard, StorySkeletons } from './StoryCard';

/** What became of donations, told by the people whom they reached. */
export default function Stories() {
  const dispatch = useAppDispatch();
  const stories = usePages(() => dispatch(goodnessFeed(null)));
  const sheet = useSheet();
  const [shared, setShared] = useState<GoodnessFeedStory>();

  useScreenFocus(() => trackScreen({ recording: 'GoodnessFeed_{language}', analytics: 'GoodnessFeed' }));
  useEffect(() => {
    dispatch(fetchGoodnessFeedNumber());
    marketing.logEvent('visit_page', { page_name: 'Vellan' });
  }, [dispatch]);

  function share(story: GoodnessFeedStory) {
    setShared(story);
    sheet.open();
  }
  return (
    <LightPage>
      <Header title={appStrings.AllSections.goodnessFeed} />
      <ListPage
        list={stories}
        renderRow={story => <StoryCard key={story.StoryId} story={story} onShare={() => share(story)} />}
        skeleton={<StorySkeletons />}
        empty={<PictureMessage drawing="emptyList" text={appStrings.stories.none} />}
      />
      {shared && (
        <ShareSheet
          {...sheet.props}
          item={shared}
          deeplinkRoute={deeplinkRoutes.goodnessfeed}
          deeplinkParams={`${shared.StoryId}/${shared.ArName}/${shared.EnName}`}
        />
      )}
    </LightPage>
  );
}
