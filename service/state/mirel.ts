import { countryOf } from '../data/countries.ts';
import { type Item, pictureAddress } from '../data/items.ts';
import { earlierCampaigns } from '../data/mirel.ts';
import { spotOf } from '../data/towns.ts';
import type { Both } from '../language.ts';
import type { Receipt } from './payments.ts';

/** A campaign that a donor has started in somebody's honour, for a project of their choice. */
export interface MirelCampaign {
  donorId: number;
  /** What others give to; its number is the campaign's. */
  item: Item;
  inNameOf: Both;
  about: Both;
  picture: string;
  /** How many phases of the work have begun. */
  phase: number;
  /** Where it will be built. */
  spot?: ReturnType<typeof spotOf>;
}

interface Wish extends Pick<MirelCampaign, 'donorId' | 'inNameOf' | 'about'> {
  project: Item;
  name: Both;
  picture?: string;
}

const FIRST_ID = 49001;

export function createMirel(items: Item[], firstDonor: number) {
  const campaigns: MirelCampaign[] = [];

  function start({ project, name, picture = pictureAddress(project), ...wish }: Wish): MirelCampaign {
    const open = { isPrivate: false, price: 0, paid: 0, donors: 0, inNameOf: wish.inNameOf[0] };
    const item = { ...project, ...open, id: FIRST_ID + campaigns.length, title: name };
    const campaign = { ...wish, item, picture, phase: 0, spot: spotOf(project, countryOf(project.countryId)) };
    campaigns.unshift(campaign);
    return campaign;
  }

  for (const { project: title, funded, phase, ...wish } of earlierCampaigns.toReversed()) {
    const project = items.find(item => item.title[1] === title) as Item;
    const campaign = start({ ...wish, donorId: firstDonor, project });
    campaign.phase = phase;
    campaign.item.paid = Math.round(project.target * funded);
    campaign.item.donors = Math.ceil(campaign.item.paid / 180);
    items.push(campaign.item);
  }

  return {
    start,
    report: () => campaigns.map(({ item, picture }) => ({ id: item.id, name: item.title[0], picture })),
    of: (donorId: number) => campaigns.filter(campaign => campaign.donorId === donorId),

    /** The charity approves a campaign with its first donation: from then on everybody can give to it. */
    follow({ lines }: Receipt) {
      for (const { item } of campaigns)
        if (!items.includes(item) && lines.some(line => line.item === item)) items.push(item);
    },
  };
}
