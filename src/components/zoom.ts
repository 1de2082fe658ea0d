/** How a picture lies in its window: enlarged by so much, and moved so far from the middle. */
export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

const LARGEST = 4;
const CLOSE_UP = 2.5;

export const whole: Zoom = { scale: 1, x: 0, y: 0 };

const between = (value: number, most: number) => Math.min(Math.max(value, -most), most);

/** The nearest place at which the picture still fills its window. */
export function within({ scale, x, y }: Zoom, window: { width: number; height: number }): Zoom {
  const size = Math.min(Math.max(scale, 1), LARGEST);
  const room = (size - 1) / 2;
  return { scale: size, x: between(x, window.width * room), y: between(y, window.height * room) };
}

/** A double tap comes close, and goes back again. */
export const toggled = ({ scale }: Zoom): Zoom => (scale > 1 ? whole : { ...whole, scale: CLOSE_UP });
