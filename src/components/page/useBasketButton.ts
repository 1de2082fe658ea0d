import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import type { BarButton } from './Header';

/** The way to the basket, with what waits there. Session recording hears of it under the page's name. */
export function useBasketButton(pageName?: string): BarButton {
  const { navigate } = useNavigation();
  const badge = useAppSelector(({ cart }) => cart.cartNumber);
  return {
    icon: 'basket',
    label: appStrings.bottomTabBar.Cart,
    badge,
    onPress() {
      if (pageName) sessionRecording.logEvent('cart_icon_click', { pageName });
      navigate('CartPage1');
    },
  };
}
