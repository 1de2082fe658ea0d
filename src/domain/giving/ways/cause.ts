import { pick } from '../../../localization/pick';
import type { DonationItem, ProjectItem } from '../../../services/records/catalogue';
import type { Id } from '../../../services/records/replies';
import { identityOf, unitPriceOf } from '../../common/item';
import { type DonationKind, kindRow } from '../../common/kinds';
import type { LineChanges } from '../giving';
import type { MarketingSource } from '../insertReports';
import type { ReportedLine } from '../inserts';

/** Fields that some lists and links add to a record. */
interface Extras {
  image?: string;
  GACategory?: string;
  CampaignName?: string;
  TemplateName?: string;
  AddOnId?: number;
}
export type ListedItem = DonationItem & Extras;
export type LoadedItem = ProjectItem & Extras;
type AnyItem = Omit<ListedItem & LoadedItem, 'IsNew'> & Pick<DonationItem, 'IsNew'>;

/** Where a donation page takes its cause from. */
export interface CauseSource {
  /** The kind of donation. Links bring it, and the motivator, as texts. */
  DonationType?: Id;
  /** The row of a list. Without it the cause is the one whose page was loaded. */
  item?: ListedItem;
  itemDetails?: LoadedItem;
  listingItem?: Pick<ListedItem, 'CategoryNameEn' | 'SponsoredName' | 'TitleEn' | 'InsiderTexonomy'>;
  MotivatorID?: Id;
}

/** Where a list and a details record keep the same thing. */
const spellings = {
  listed: {
    title: ({ TitleAr }: AnyItem) => TitleAr,
    projectName: ({ CategoryNameAr }: AnyItem) => CategoryNameAr,
    remaining: ({ AmountRemaining }: AnyItem) => AmountRemaining,
    whole: ({ DefaultAmount }: AnyItem) => DefaultAmount,
    unit: unitPriceOf,
    isNew: ({ IsNew }: AnyItem) => IsNew ?? '0',
  },
  loaded: {
    title: ({ AccountName }: AnyItem) => AccountName,
    projectName: ({ TemplateName }: AnyItem) => TemplateName,
    remaining: ({ RemainingAmount }: AnyItem) => RemainingAmount,
    whole: ({ Amount }: AnyItem) => Amount,
    unit: ({ DefaultAmount }: AnyItem) => DefaultAmount,
    isNew: ({ IsNew }: AnyItem) => String(IsNew || 0),
  },
};

const amounts = { whole: 'whole', free: 'remaining', units: 'unit', monthly: 'whole' } as const;

/** What a donation page is about. */
export interface Cause {
  kind: DonationKind;
  record: AnyItem;
  title: string;
  image?: string;
  /** The price of a unit, of a month or of the whole project; what is still needed where the donor sets the amount. */
  amount: number;
  /** What every basket line for it says. */
  line: LineChanges & Pick<ReportedLine, 'countryName' | 'categoryName'>;
  product: MarketingSource;
}

export function causeOf(source: CauseSource, loaded: LoadedItem | null): Cause {
  const { item, itemDetails, listingItem, MotivatorID } = source;
  const kind = Number(source.DonationType);
  const read = item ? spellings.listed : spellings.loaded;
  const record = (item ?? itemDetails ?? loaded ?? {}) as AnyItem;
  const identity = {
    ...identityOf(record),
    ItemTitle: read.title(record),
    ProjectName: read.projectName(record),
  };
  const countryName = record.ContryNameEn ?? record.CountryNameEn ?? record.CountryName;
  const categoryName = record.CategoryNameEn ?? record.CategoryName;
  return {
    kind,
    record,
    title: (item && pick(item, 'Title')) || read.title(record) || '',
    image: item ? item.image : record.Image,
    amount: read[amounts[kindRow(kind)?.choice ?? 'free']](record) ?? 0,
    line: {
      ...identity,
      AccountTypeId: record.AccountTypeId,
      IsNew: read.isNew(record),
      ItemDiscription: record.TitleAr,
      AmountRemaining: read.remaining(record),
      MotivatorID: MotivatorID === undefined ? undefined : Number(MotivatorID),
      countryName,
      categoryName,
    },
    product: {
      ...identity,
      CountryName: countryName,
      CategoryName: categoryName ?? listingItem?.CategoryNameEn,
      SponsoredName: record.SponsoredName ?? listingItem?.SponsoredName,
      TitleEn: record.TitleEn ?? (item ? item.ItemTitleEn : record.ItemTitle) ?? listingItem?.TitleEn ?? 'productName',
      Image: record.Image ?? 'imageUrl',
      InsiderTexonomy: record.InsiderTexonomy ?? listingItem?.InsiderTexonomy,
      CampaignName: record.CampaignName ?? '',
    },
  };
}
