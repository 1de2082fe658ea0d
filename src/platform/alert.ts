import { createChannel } from './channel';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertRequest {
  title: string;
  message?: string;
  /** None stands for a single one that closes the alert. */
  buttons: AlertButton[];
}

const alerts = createChannel<AlertRequest>();

/** The system's alert dialog. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = []): void {
  alerts.send({ title, message, buttons });
}

/** The root component draws the alerts that the system doesn't. */
export const subscribeAlerts = alerts.subscribe;
