import type { Item } from '../data/items.ts';
import type { Both } from '../language.ts';
import type { Account } from './accounts.ts';
import type { Receipt } from './payments.ts';

interface Phone {
  code: string;
  number: string;
}

export interface Gift {
  id: number;
  donorId: number;
  senderName: string;
  senderPhone: Phone;
  receiverName: string;
  receiverPhone: Phone;
  message: string;
  hideAmount: boolean;
  basketIds: number[];
  amount: number;
  title: Both;
  picture: string;
  isPaid: boolean;
  at: number;
}

export interface MirelCampaign {
  id: number;
  donorId: number;
  item: Item;
  accountTypeId: number;
  name: string;
  inNameOf: string;
  about: string;
  picture: string;
  at: number;
}

const phone = { code: '974', number: '33222333' };

/** Gifts that the first donor has sent and received before. */
const earlier = (first: Account, now: number): Gift[] => {
  const own = { code: first.callingCode, number: first.mobile };
  const gift = { hideAmount: false, basketIds: [], isPaid: true };
  return [
    {
      ...gift,
      id: 7001,
      donorId: first.donorId,
      senderName: first.fullName,
      senderPhone: own,
      receiverName: 'خالد المري',
      receiverPhone: phone,
      message: 'جزاك الله خيرًا على وقوفك معنا.',
      amount: 200,
      title: ['سقيا ماء', 'Water'],
      picture: '@/pictures/well-7.png',
      at: now - 12e8,
    },
    {
      ...gift,
      id: 7002,
      donorId: 0,
      senderName: 'نورة المري',
      senderPhone: phone,
      receiverName: first.fullName,
      receiverPhone: own,
      message: 'إلى أغلى صديقة، في يوم ميلادك.',
      hideAmount: true,
      amount: 100,
      title: ['صدقة جارية', 'Ongoing sadaqa'],
      picture: '@/pictures/palm-7.png',
      at: now - 4e8,
    },
  ];
};

export function createGifts(first: Account, now: () => number) {
  const gifts = earlier(first, now());
  const campaigns: MirelCampaign[] = [];
  let lastId = 7100;

  return {
    add(gift: Omit<Gift, 'id' | 'at' | 'isPaid'>) {
      gifts.unshift({ ...gift, id: ++lastId, at: now(), isPaid: false });
    },

    /** Gifts go out with the payment. */
    follow({ lines }: Receipt) {
      for (const gift of gifts) gift.isPaid ||= lines.some(({ basketId }) => gift.basketIds.includes(basketId));
    },

    /** Sent and received, newest first. */
    of: ({ donorId, callingCode, mobile }: Account) =>
      gifts.filter(
        ({ isPaid, donorId: sender, receiverPhone }) =>
          isPaid && (sender === donorId || (receiverPhone.number === mobile && receiverPhone.code === callingCode)),
      ),

    addMirel(campaign: Omit<MirelCampaign, 'id' | 'at'>): MirelCampaign {
      const added = { ...campaign, id: ++lastId, at: now() };
      campaigns.unshift(added);
      return added;
    },

    mirelOf: (donorId: number) => campaigns.filter(campaign => campaign.donorId === donorId),
    mirel: (id: number) => campaigns.find(campaign => campaign.id === id),
  };
}
