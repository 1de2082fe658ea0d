import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { subscribeConnection } from '../platform/network';
import { pauseAfter } from '../platform/wait';

const FIRST_PAUSE = 2000;

/**
 * A picture that goes with words: screen readers take those, and pass it over. One that was lost on its way is asked for
 * again, once there is a connection.
 */
export function Picture({ onLoad, ...image }: Omit<ImageProps, 'onError'>) {
  const [tries, setTries] = useState(0);
  const [isLost, setLost] = useState(false);

  useEffect(() => {
    if (!isLost) return;
    let pause: ReturnType<typeof setTimeout>;
    function tryAgain() {
      setLost(false);
      setTries(tries + 1);
    }
    const stopListening = subscribeConnection(connection => {
      clearTimeout(pause);
      if (connection === 'connected') pause = setTimeout(tryAgain, pauseAfter(tries + 1, FIRST_PAUSE));
    });
    return () => {
      stopListening();
      clearTimeout(pause);
    };
  }, [isLost, tries]);

  return (
    <Image
      key={tries}
      accessible={false}
      accessibilityLabel=""
      {...image}
      onError={() => setLost(true)}
      onLoad={event => {
        // Android phones ask again by themselves.
        setLost(false);
        onLoad?.(event);
      }}
    />
  );
}
