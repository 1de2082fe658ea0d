/*
 * Shows one followed project as four pages under a row of tabs. A single call of useFollowUp loads
 * what the pages need, and each page is handed its own share of the result. The selected tab is
 * held here because both the tab row and the swiped pages change it, and because the media page
 * must know whether it is in sight. The address of an opened picture is held here too, so that two
 * of the pages can feed one viewer.
 */
import { useState } from 'react';
import { TabPages } from '../../components/list/TabPages';
import { Tabs } from '../../components/list/Tabs';
import { PictureViewer } from '../../components/PictureViewer';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { MyProjectRecord } from '../../services/records/commitments';
import { Box } from '../../theme/kit';
import { About } from './About';
import { Flow } from './Flow';
import { Media } from './Media';
import { Receipts } from './Receipts';
import { useFollowUp } from './useFollowUp';

interface FollowUpPageProps {
  item: MyProjectRecord;
  isMyProject?: boolean;
  /** The tab to open first. */
  tabIndex?: number;
}

/**
 * Place of the media page among the children of TabPages, counted from 0, and of its title in the
 * list of tabs. Moving either one means changing this number too, or films would be told they are
 * in sight on the wrong tab.
 */
const PICTURES = 2;

/** A project from the first stone to the last picture. */
export default function FollowUpPage({ item, isMyProject = false, tabIndex = 0 }: FollowUpPageProps) {
  const { goBack } = useNavigation();
  // The prop seeds the state on the first render; a later change of it doesn't move the tab.
  const [tab, setTab] = useState(tabIndex);
  const [picture, openPicture] = useState<string>();
  const { details, track, media, receipts } = useFollowUp(item);
  useScreenVisit('MyProjectsDetails');

  const { projectDetails, projectFlow, projectPictures, projectReceips } = legacyStrings;
  const tabs = [projectDetails, projectFlow, projectPictures, projectReceips].map((title, id) => ({ id, title }));
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={appStrings.ownProjects.projectDetails} backgroundColor="White" />
      <Box backgroundColor="White">
        <Tabs tabs={tabs} selected={tab} onSelect={({ id }) => setTab(id)} />
      </Box>
      <TabPages selected={tab} onSelect={setTab}>
        <About project={item} isMyProject={isMyProject} details={details} onOpenPicture={openPicture} />
        <Flow project={item} track={track} />
        <Media project={item} media={media} isOpen={tab === PICTURES} onOpenPicture={openPicture} />
        <Receipts receipts={receipts} />
      </TabPages>
      <PictureViewer picture={picture} onClose={() => openPicture(undefined)} />
    </LightPage>
  );
}
