import type { BarButton } from '../../components/page/Header';
import { deeplinkRoutes } from '../../components/share/shareItem';
import { useShareButton } from '../../components/share/useShare';
import { settings } from '../../settings';

/** Of the web site's page about gifts, the English one serves both languages. */
const item = { ShareLink: `${settings.siteUrl}en/qa/gift` };

export const useGiftShare = (): BarButton => useShareButton({ item, deeplinkRoute: deeplinkRoutes.Gift });
