import Svg, { Line } from 'react-native-svg';
import { Colors } from '../../theme/colors';
import { Box } from '../../theme/kit';

// The same element every time: a long list draws it once for each row.
const line = (
  <Box paddingHorizontal="l" aria-hidden>
    <Svg width="100%" height={1}>
      <Line x1={0} x2="100%" y1={0.5} y2={0.5} stroke={Colors.Gray_1} strokeDasharray={[2, 2]} />
    </Svg>
  </Box>
);

export const DashedLine = () => line;
