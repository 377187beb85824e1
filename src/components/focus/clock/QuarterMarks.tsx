import { View } from 'react-native';
import type { ClockMeasures } from './clockLook';
import { pointAt } from './clockShapes';

/** The marks at 12, 3, 6 and 9 o'clock; they lie on the ring. */
export function QuarterMarks({
  measures: { centre, face },
  color,
}: {
  measures: ClockMeasures;
  color: string;
}) {
  return [0, 90, 180, 270].map((angle) => {
    const middle = pointAt(centre, face - 6.75, angle);
    const [width, height] = angle % 180 ? [LENGTH, WIDTH] : [WIDTH, LENGTH];
    const place = { left: middle.x - width / 2, top: middle.y - height / 2, width, height };
    return (
      <View
        key={angle}
        style={{ position: 'absolute', borderRadius: WIDTH / 2, backgroundColor: color, ...place }}
      />
    );
  });
}

const WIDTH = 3;
/** With its round ends. */
const LENGTH = 13.5;
