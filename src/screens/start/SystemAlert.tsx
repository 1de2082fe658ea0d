/*
 * Queues the alerts that reach it and shows the first in a dialog. An answer removes that alert
 * and then runs its button's own action, which brings up the next in line.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TextButton } from '../../components/TextButton';
import { appStrings } from '../../localization/strings';
import { type AlertButton, type AlertRequest, subscribeAlerts } from '../../platform/alert';
import { Box, Text } from '../../theme/kit';
import { Dialog } from './Dialog';

const inks = { default: 'Primary', cancel: 'Black', destructive: 'ErrorText' } as const;

/** The alerts that the system doesn't draw itself, one after the other. */
export function SystemAlert() {
  const [alerts, setAlerts] = useState<AlertRequest[]>([]);
  // Appends through the updater, since the subscription is made once and would otherwise see the
  // empty list of the first render.
  useEffect(() => subscribeAlerts(alert => setAlerts(waiting => [...waiting, alert])), []);
  const [alert] = alerts;
  if (!alert) return null;

  // An alert without buttons could not be closed, so it gets a plain OK.
  const buttons: AlertButton[] = alert.buttons.length > 0 ? alert.buttons : [{ text: appStrings.start.ok }];
  function choose({ onPress }: AlertButton) {
    // Leaves the queue before the action runs, so an action that throws cannot keep its alert on
    // the screen.
    setAlerts(([, ...waiting]) => waiting);
    onPress?.();
  }
  // Going back counts as the single button, or as the cancel button among several. Two buttons
  // without a cancel style give undefined, and the dialog then gets no `onBack`: the donor must
  // choose.
  const wayBack = buttons.length > 1 ? buttons.find(({ style }) => style === 'cancel') : buttons[0];

  return (
    <Dialog label={alert.title} backdrop="rgba(18,18,18,0.5)" onBack={wayBack && (() => choose(wayBack))}>
      <Text variant="title_2_SemiBold">{alert.title}</Text>
      {alert.message && (
        <Text variant="bodyRegular" marginTop="s">
          {alert.message}
        </Text>
      )}
      {/* Three answers don't fit beside each other. */}
      <Box marginTop="m" style={buttons.length > 2 ? styles.column : styles.row}>
        {buttons.map(button => (
          <TextButton
            key={button.text}
            title={button.text}
            color={inks[button.style ?? 'default']}
            paddingHorizontal="m"
            onPress={() => choose(button)}
          />
        ))}
      </Box>
    </Dialog>
  );
}

/** In line with the text above them, whatever room a finger needs around each. */
const marginHorizontal = -16;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginHorizontal },
  column: { alignItems: 'flex-start', marginHorizontal },
});
