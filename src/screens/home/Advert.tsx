/*
 * Shows the advert held in the store, and ends it by a tap, which leaves and follows its link, or
 * by the close button, which counts before leaving.
 */
import { countAdvertView } from '../../domain/session/home';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { reportBack } from '../../platform/reports';
import { AdvertPage } from './AdvertPage';

/** The advert that pops up over the home tab. */
export default function Advert() {
  const dispatch = useAppDispatch();
  const { goBack, openLink } = useNavigation();
  const advert = useAppSelector(({ main }) => main.newAdsPopUpData);
  useScreenVisit('AdsPage');

  function follow() {
    // Leaves first, so that going back can't take away a page that the link has just opened.
    goBack();
    if (advert?.Url) openLink(advert.Url);
    void dispatch(countAdvertView(2));
  }
  async function close() {
    reportBack('AdsPage');
    // A failed count is swallowed, so the page closes all the same.
    await dispatch(countAdvertView(1)).catch(() => {});
    goBack();
  }
  return <AdvertPage picture={advert?.MobileImageFullUrl} onFollow={follow} onClose={close} />;
}
