import type { BarButton } from '../../components/page/Header';
import { deeplinkRoutes } from '../../components/share/shareItem';
import { useShareButton } from '../../components/share/useShare';
import type { DonationIcon } from '../../services/records/catalogue';
import { settings } from '../../settings';

/** Shares a campaign by a short link of its own, which leads back to its tile. */
export const useShortLink = ({ id, title }: { id: number; title: string }, path: string): BarButton =>
  useShareButton({
    item: { ArName: title, EnName: title, ShareLink: settings.shortLinksUrl + path },
    deeplinkRoute: deeplinkRoutes.pageByTabIndex,
    deeplinkParams: id,
  });

/** Shares a campaign under the name of its tile. */
export const useTileLink = ({ CategoryNameAr, CategoryNameEn }: DonationIcon, link: string): BarButton =>
  useShareButton({
    item: { ArName: CategoryNameAr, EnName: CategoryNameEn, ShareLink: link },
    deeplinkRoute: link,
  });
