/** One turn of an endless movement: the values that its properties take at points from 0 to 1. */
export interface Loop {
  at: readonly number[];
  opacity?: readonly number[];
  scale?: readonly number[];
  translateX?: readonly number[];
  translateY?: readonly number[];
  /** In degrees. */
  rotate?: readonly number[];
}

/** A heart beats twice, then rests. */
export const heartbeat: Loop = { at: [0, 0.07, 0.16, 0.23, 0.32, 1], scale: [1, 1.18, 1, 1.18, 1, 1] };
export const HEARTBEAT = 2000;
