/*
 * Draws two fixed pictures from plain shapes, without props or state. Each view box has the size
 * of its picture, so a unit in the coordinates is a unit of layout; change both together or the
 * drawing scales. Later shapes cover earlier ones, and the order matters: the dashed lines come
 * before the phone and the circles, which hide their ends, and the white screen lies on the dark
 * body of the phone. Both are hidden from screen readers, so whatever they tell must also stand in
 * the text around them.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Colors } from '../../theme/colors';

/**
 * Drawn around its own origin, with the tip at y 9 and the dip between the lobes at y -7, so that
 * a translate puts it in place. On the phone it moves to 149, 61 and grows by 1.15: the tip comes
 * to 61 + 9 × 1.15, about 71, inside the tile from 38 to 82.
 */
const heart = 'M0 9C-12 1-13-9-6-11c4-1 6 2 6 4 0-2 2-5 6-4 7 2 6 12-6 20Z';

/** A phone between the causes that a donor cares about. */
export const InterestsPicture = () => (
  <Svg width={298} height={180} viewBox="0 0 298 180" aria-hidden>
    <Path d="M28 104C18 52 76 16 149 16s133 34 122 88-60 62-122 62S38 156 28 104Z" fill={Colors.White} />
    <Path
      d="M68 62c26 4 40 14 54 26M230 58c-26 4-42 16-54 30M66 126c24-2 40-8 56-18m110 18c-24-2-40-8-56-18"
      stroke={Colors.Additional_1_Meduim}
      strokeWidth={2.5}
      strokeDasharray="2 7"
      strokeLinecap="round"
      fill="none"
    />
    <Rect x={113} y={22} width={72} height={136} rx={14} fill={Colors.Secondary} />
    <Rect x={119} y={30} width={60} height={120} rx={8} fill={Colors.White} />
    <Rect x={138} y={25} width={22} height={3} rx={1.5} fill={Colors.SecondaryDisabled} />
    <Rect x={126} y={38} width={46} height={44} rx={8} fill={Colors.Primary_200} />
    <Path d={heart} fill={Colors.Primary} transform="translate(149 61) scale(1.15)" />
    <Rect x={126} y={90} width={46} height={6} rx={3} fill={Colors.Gray_2} />
    <Rect x={126} y={101} width={30} height={6} rx={3} fill={Colors.Gray_2} />
    <Rect x={126} y={122} width={46} height={16} rx={8} fill={Colors.Primary} />
    <Circle cx={54} cy={60} r={21} fill={Colors.Additional_2_Light} />
    <Path d="M54 47c7 8 10 13 10 18a10 10 0 0 1-20 0c0-5 3-10 10-18Z" fill={Colors.Additional_2} />
    <Circle cx={244} cy={56} r={21} fill={Colors.Additional_4_Light} />
    <Path d="m232 57 12-11 12 11v12h-24Z" fill={Colors.Additional_4} />
    <Rect x={240} y={60} width={8} height={9} fill={Colors.White} />
    <Circle cx={52} cy={128} r={21} fill={Colors.Additional_3_Light} />
    <Path d="M38 122c6-3 11-2 14 2 3-4 8-5 14-2v17c-6-3-11-2-14 1-3-3-8-4-14-1Z" fill={Colors.Additional_3} />
    <Circle cx={246} cy={128} r={21} fill={Colors.Primary_200} />
    <Path d={heart} fill={Colors.Additional_1} transform="translate(246 130)" />
  </Svg>
);

/** The question that the system is about to ask, with its two answers. */
export const QuestionPicture = () => (
  <Svg width={212} height={119} viewBox="0 0 212 119" aria-hidden>
    <Rect x={18} y={8} width={176} height={103} rx={16} fill={Colors.White} />
    <Rect x={58} y={22} width={96} height={7} rx={3.5} fill={Colors.Secondary} />
    <Rect x={44} y={36} width={124} height={5} rx={2.5} fill={Colors.Gray_2} />
    <Rect x={32} y={52} width={148} height={22} rx={8} fill={Colors.Gray_3} />
    <Rect x={72} y={60} width={68} height={6} rx={3} fill={Colors.Gray_1} />
    <Rect x={32} y={80} width={148} height={22} rx={8} fill={Colors.Gray_3} />
    <Rect x={84} y={88} width={44} height={6} rx={3} fill={Colors.Gray_1} />
  </Svg>
);
