import Svg, { Path } from 'react-native-svg';
import { type PersonName, type PersonShape, people } from '../../assets/people';

/** Who is sponsored: a drawing in place of a photograph. */
export const PersonPicture = ({ name, size }: { name: PersonName; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 120 120" aria-hidden>
    {people[name].map(({ d, fill, pen, transform }: PersonShape) => (
      <Path
        key={`${transform}${fill}${d}`}
        d={d}
        transform={transform}
        fill={fill ?? 'none'}
        stroke={pen}
        strokeWidth={pen ? 2.4 : undefined}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ))}
  </Svg>
);
