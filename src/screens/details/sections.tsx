/*
 * Maps each section name to the function that draws it, so the page can walk through the names
 * from `sectionsOf` and call the matching entry with one and the same cause. The entries hold
 * little logic: they pass on the fields a block needs, or first derive them with the helpers for
 * funding and facts. Order and most conditions are decided in `sectionsOf`, not here.
 */
import type { ReactNode } from 'react';
import { AboutText } from '../../components/cause/AboutText';
import { KeyFigures } from '../../components/cause/KeyFigures';
import { Progress } from '../../components/cause/Progress';
import { Block } from '../../components/page/Block';
import { type DonationKind, donationTypes } from '../../domain/common/kinds';
import { appStrings } from '../../localization/strings';
import type { ProjectItem } from '../../services/records/catalogue';
import { Appeal } from './blocks/Appeal';
import { Basics } from './blocks/Basics';
import { Honour } from './blocks/Honour';
import { InstalmentOffer } from './blocks/InstalmentOffer';
import { MoreInformation, RemainingUnits, WhatHappensNext } from './blocks/Notes';
import { Orphanage } from './blocks/Orphanage';
import { Questions } from './blocks/Questions';
import { Timeline } from './blocks/Timeline';
import { fundingOf, type ListingItem, type Section } from './cause';
import { factsOf } from './facts';

/**
 * What every drawing function receives, whether it uses all of it or not.
 */
export interface CauseOnPage {
  record: ProjectItem;
  kind: DonationKind;
  /**
   * The row or link the page was opened from; the questions block takes IsNew from it, not from
   * the record.
   */
  item: ListingItem;
}

/**
 * An assistance case is about a person's case, so it gets its own heading; the other kinds share
 * one.
 */
const aboutTitle = (kind: DonationKind) =>
  kind === donationTypes.assistanceCase ? appStrings.projects.aboutCase : appStrings.donationDetails.aboutProject;

/** How each block of a cause's page is drawn; `sectionsOf` tells which of them a cause has. */
export const drawn: Record<Section, (cause: CauseOnPage) => ReactNode> = {
  // Where the record is spread, its field names are the block's prop names, so renaming one means
  // changing both. The Record type demands an entry for each Section, and a new section without
  // one does not compile.
  honour: ({ record }) => <Honour {...record} />,
  basics: ({ record, kind }) => <Basics record={record} kind={kind} />,
  appeal: ({ record }) => <Appeal {...record} />,
  remainingUnits: ({ record }) => <RemainingUnits {...record} />,
  // `sectionsOf` can list progress although a sum is missing, so that is checked again here: with
  // RemainingAmount 760 and no Amount, `fundingOf` gives undefined and nothing is drawn, not even
  // an empty Block.
  progress({ record }) {
    const funding = fundingOf(record);
    return (
      funding && (
        <Block>
          <Progress item={record} {...funding} height={8} overRideStyleSelected />
        </Block>
      )
    );
  },
  facts: ({ record, kind }) => <KeyFigures figures={factsOf(record, kind)} />,
  orphanage: ({ record }) => <Orphanage {...record} />,
  about: ({ record, kind }) => <AboutText title={aboutTitle(kind)} text={record.Description} />,
  timeline: ({ record }) => <Timeline phases={record.ProjectPhases} />,
  // The record goes in whole, as one prop, because the block passes it on to the plans screen.
  instalments: ({ record }) => <InstalmentOffer project={record} />,
  moreInformation: ({ record }) => <MoreInformation {...record} />,
  whatHappensNext: ({ record }) => <WhatHappensNext {...record} />,
  // The fallback satisfies the type; `sectionsOf` already leaves this section out when FAQ is
  // absent or empty.
  questions: ({ record, item }) => <Questions questions={record.FAQ ?? []} projectType={item.IsNew} />,
};
