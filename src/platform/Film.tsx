import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface FilmProps {
  address: string;
  isPlaying: boolean;
  /** It has begun or come to rest, by the player's own controls too. */
  onChange: (isPlaying: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** A film with the controls that the device gives it. */
export function Film({ address, isPlaying, onChange, style }: FilmProps) {
  const player = useVideoPlayer(address);
  useEffect(() => {
    if (!isPlaying) return player.pause();
    // Phones stay at the end.
    if (player.duration > 0 && player.currentTime >= player.duration) player.currentTime = 0;
    player.play();
  }, [player, isPlaying]);
  useEventListener(player, 'playingChange', change => onChange(change.isPlaying));
  return <VideoView player={player} style={style} contentFit="contain" nativeControls />;
}
