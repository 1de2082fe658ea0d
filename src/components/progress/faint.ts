import { alpha, Colors } from '../../theme/colors';

/** Words beside a figure, at half strength. */
export const faint = { color: alpha(Colors.Black, 0.5) };
