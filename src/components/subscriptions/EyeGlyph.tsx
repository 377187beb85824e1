import Svg, { Circle, Path } from 'react-native-svg';

interface Props {
  closed: boolean;
  size?: number;
  color: string;
  /** The light in the open eye: the colour behind it. */
  glint: string;
}

/** An eye, open while amounts show. */
export function EyeGlyph({ closed, size = 18, color, glint }: Props) {
  const line = {
    stroke: color,
    strokeWidth: 2,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    fill: 'none',
  } as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {closed ? (
        <Path
          {...line}
          d="M3 10.5C5.4 13.6 8.4 15.2 12 15.2S18.6 13.6 21 10.5M12 15.2V18.6M6.6 13.9 4.9 16.8M17.4 13.9 19.1 16.8"
        />
      ) : (
        <>
          <Path
            {...line}
            d="M2.5 12C5 7.8 8.2 5.7 12 5.7S19 7.8 21.5 12C19 16.2 15.8 18.3 12 18.3S5 16.2 2.5 12Z"
          />
          <Circle cx={12} cy={12} r={3.6} fill={color} />
          <Circle cx={13.3} cy={10.7} r={1.1} fill={glint} />
        </>
      )}
    </Svg>
  );
}
