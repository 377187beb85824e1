import Svg, { Ellipse, Path } from 'react-native-svg';

/** Stands beside the title around Halloween. */
export function Pumpkin({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 44 44">
      <Path d="M21 12C20 8 22 4 26 3L28 6C25 7 24 9 24 12Z" fill="#5E7D4A" />
      <Ellipse cx={12} cy={26} rx={9} ry={12} fill="#DE7420" />
      <Ellipse cx={32} cy={26} rx={9} ry={12} fill="#DE7420" />
      <Ellipse cx={22} cy={26} rx={11} ry={14} fill="#F08A2C" />
      <Path d="M13 22L17 16L20 22ZM24 22L27 16L31 22Z" fill="#4A2A12" />
      <Path d="M10 27C16 31 28 31 34 27C32 35 27 37 22 37C17 37 12 35 10 27Z" fill="#4A2A12" />
      <Path d="M17 29.4H20V32.4H17ZM25 29.2H28V32H25Z" fill="#F08A2C" />
    </Svg>
  );
}
