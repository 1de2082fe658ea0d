import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { Icon } from '../Icon';
import { Touch } from '../Touch';
import type { ToastColors } from './toastContext';
import { type DrawnToast, spoken } from './toastQueue';

interface BaseToastProps {
  toast: DrawnToast;
  colors: ToastColors;
  iconElement?: ReactNode;
}

/** The panel that all kinds share: an icon, a title over a message, a cross. It grows until a long message is whole. */
export function BaseToast({ toast, colors, iconElement }: BaseToastProps) {
  const { title, message, onPress, onClose } = toast;
  const content = (
    <>
      {toast.renderIcon?.(toast) ?? iconElement ?? <Box width={16} height={16} />}
      <Box flex={1} marginHorizontal="xs" accessibilityRole="alert">
        {toast.renderTitle?.(toast) ??
          (title && (
            <Text variant="bodyMeduim" numberOfLines={2} style={{ color: colors.title, marginBottom: 3 }}>
              {title}
            </Text>
          ))}
        {toast.renderMessage?.(toast) ??
          (message && (
            <Text variant="bodyRegular" numberOfLines={6} style={{ color: colors.message }}>
              {message}
            </Text>
          ))}
      </Box>
    </>
  );
  return (
    <Box style={[styles.panel, { backgroundColor: colors.background }]}>
      {onPress ? (
        <Touch label={spoken(toast)} onPress={onPress} style={styles.content}>
          {content}
        </Touch>
      ) : (
        <Box style={styles.content}>{content}</Box>
      )}
      {toast.renderCloseButton?.(toast) ?? (
        <Touch label={appStrings.kit.close} onPress={onClose} padding="m">
          <Icon name="close" size={18} color={colors.closeIcon} />
        </Touch>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: '94%',
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    boxShadow: shadows.raised,
  },
  content: {
    flex: 1,
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 16,
    paddingVertical: 12,
  },
});
