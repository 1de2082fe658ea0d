import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, useNativeGesture } from 'react-native-gesture-handler';

/** Around what moves under the finger by itself, such as a map: the pages of a tab stay where they are. */
export function OwnTouches({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const touches = useNativeGesture({ shouldActivateOnStart: true, disallowInterruption: true });
  return (
    <GestureDetector gesture={touches}>
      <View style={style}>{children}</View>
    </GestureDetector>
  );
}
