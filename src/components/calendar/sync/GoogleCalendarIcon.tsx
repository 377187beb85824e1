/*
 * Draws the calendar sign as vector shapes on a fixed 48 by 48 field, which `size` scales as a
 * whole.
 */
import Svg, { Path, Rect, Text } from 'react-native-svg';

/** The sign of Google's calendar, with its day. */
export function GoogleCalendarIcon({ size }: { size: number }) {
  // Later shapes cover earlier ones: the green and red corners must come after the blue top. The
  // 31 is part of the drawing, not today's date.
  return (
    <Svg width={size} height={size} viewBox="0 0 48 48">
      <Rect x={6} y={6} width={36} height={36} rx={5} fill="#FFFFFF" />
      <Path d="M11 6h26a5 5 0 0 1 5 5v12H6V11a5 5 0 0 1 5-5z" fill="#4285F4" />
      <Path d="M11 6h5v9H6v-4a5 5 0 0 1 5-5z" fill="#34A853" />
      <Path d="M32 6h5a5 5 0 0 1 5 5v4H32z" fill="#EA4335" />
      <Path d="M6 23h6v19h-1a5 5 0 0 1-5-5z" fill="#FBBC04" />
      <Path d="M36 23h6v14a5 5 0 0 1-5 5h-1z" fill="#4285F4" />
      <Text x={24} y={37} fontSize={16} fontWeight="700" textAnchor="middle" fill="#3C4043">
        31
      </Text>
    </Svg>
  );
}
