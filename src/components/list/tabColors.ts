import { alpha, Colors } from '../../theme/colors';

/** A tab that isn't selected keeps a breath of its colour. */
export function pillGround(color: string | undefined, isSelected: boolean): string {
  const ground = color || Colors.Additional_4_Light;
  return isSelected ? ground : alpha(ground, 0.087);
}

/** What can be read on a colour. */
export function inkOn(color: string): 'White' | 'Black' {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16));
  return 0.299 * red + 0.587 * green + 0.114 * blue < 128 ? 'White' : 'Black';
}
