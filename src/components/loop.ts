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
