/*
 * Shows the children until there is a source, then holds the animation still for a moment before
 * it loops.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { type ComponentProps, useEffect, useState } from 'react';
import type { LogoAnimation as InBrowser } from './LogoAnimation';

/**
 * In milliseconds.
 */
const STILL = 3000;

/** Plays the animation in place of its children, after a moment on its first picture. */
export function LogoAnimation({ source, children }: ComponentProps<typeof InBrowser>) {
  // Also the key of the LottieView: going from false to true mounts a new player, which begins
  // with autoPlay on.
  const [isPlaying, setPlaying] = useState(false);
  useEffect(() => {
    if (!source) return;
    const start = setTimeout(() => setPlaying(true), STILL);
    return () => clearTimeout(start);
  }, [source]);
  if (!source) return children;
  return (
    <LottieView
      key={String(isPlaying)}
      source={source as AnimationObject}
      autoPlay={isPlaying}
      loop
      style={{ width: 150, height: 35 }}
    />
  );
}
