import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface FilmProps {
  address: string;
  isPlaying: boolean;
  /** The film has begun or come to rest, by the player's own controls too. */
  onChange: (isPlaying: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** Seconds of a film that load before anybody plays it: most are never played. */
const FIRST_LOOK = 1;

/** A film with the controls that the device gives it. One that was lost on its way is asked for when it shall play. */
export function Film(film: FilmProps) {
  const [tries, setTries] = useState(0);
  const [isLost, setLost] = useState(false);
  if (film.isPlaying && isLost) {
    setLost(false);
    setTries(tries + 1);
  }
  return <Player key={tries} {...film} onLost={() => setLost(true)} />;
}

function Player({ address, isPlaying, onChange, onLost, style }: FilmProps & { onLost: () => void }) {
  const player = useVideoPlayer(address, waiting => {
    waiting.bufferOptions = { preferredForwardBufferDuration: FIRST_LOOK };
  });
  useEffect(() => {
    if (!isPlaying) return player.pause();
    player.bufferOptions = {};
    // Phones stay at the end.
    if (player.duration > 0 && player.currentTime >= player.duration) player.currentTime = 0;
    player.play();
  }, [player, isPlaying]);
  useEventListener(player, 'playingChange', change => {
    // While it loads on its way, a film isn't playing either: it goes on by itself.
    if (change.isPlaying || player.status !== 'loading') onChange(change.isPlaying);
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status !== 'error') return;
    onChange(false);
    onLost();
  });
  return <VideoView player={player} style={style} contentFit="contain" nativeControls />;
}
