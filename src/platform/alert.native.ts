import { Alert } from 'react-native';
import type * as Browser from './alert';

export const showAlert: typeof Browser.showAlert = (title, message, buttons) => Alert.alert(title, message, buttons);

export const subscribeAlerts: typeof Browser.subscribeAlerts = () => () => {};
