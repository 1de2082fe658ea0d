/*
 * Shows two lists of projects as pages under tabs. Each list has its own useProjects call and its
 * own filter sheet, so narrowing one leaves the other as it was. The actions and their menu are
 * shared, since they are told which project they are for when called.
 */
import { useState } from 'react';
import { TabPages } from '../../components/list/TabPages';
import { Tabs } from '../../components/list/Tabs';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useSheet } from '../../components/sheet/Sheet';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { ProjectFilter } from './ProjectFilter';
import { ProjectList } from './ProjectList';
import { useProjectActions } from './useProjectActions';
import { useProjects } from './useProjects';

/** The projects that the donor has given whole, and those that they have helped to fund. */
export default function MyProjects() {
  const { goBack } = useNavigation();
  const [tab, setTab] = useState(0);
  const { actions, menu } = useProjectActions();
  // The flag tells the two lists apart. Keep each list paired with its own sheet below: the
  // sheet's results go to the ask of the list whose button opened it.
  const own = useProjects(true);
  const shared = useProjects(false);
  const ownFilter = useSheet();
  const sharedFilter = useSheet();
  useScreenVisit('MyProjects');

  const texts = appStrings.ownProjects;
  // The id is the index in this array, and selects the page at the same place in TabPages. The
  // private projects are 0 and the contributions 1, so the titles and the two lists must keep the
  // same order.
  const tabs = [texts.privateProjects, texts.contributions].map((title, id) => ({ id, title }));
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={texts.myProjects} backgroundColor="White" />
      <Box backgroundColor="White">
        <Tabs tabs={tabs} selected={tab} onSelect={({ id }) => setTab(id)} />
      </Box>
      <TabPages selected={tab} onSelect={setTab}>
        <ProjectList projects={own} actions={actions} onOpenFilter={ownFilter.open} />
        <ProjectList projects={shared} actions={actions} onOpenFilter={sharedFilter.open} />
      </TabPages>
      <ProjectFilter {...ownFilter.props} isFull onShowResults={own.ask} />
      <ProjectFilter {...sharedFilter.props} isFull={false} onShowResults={shared.ask} />
      {menu}
    </LightPage>
  );
}
