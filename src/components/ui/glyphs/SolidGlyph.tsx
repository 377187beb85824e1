import FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import type { ColorValue, StyleProp, TextStyle } from 'react-native';

interface SolidGlyphProps {
  /** Of Font Awesome 5, whose names reports carry; for an unknown one nothing is drawn. */
  name: string;
  size: number;
  color?: ColorValue;
  style?: StyleProp<TextStyle>;
}

/** Stands apart from `Glyph`, and not in this folder's index: its font comes with the first screen that needs it. */
export function SolidGlyph(props: SolidGlyphProps) {
  if (!FontAwesome5.hasIcon(props.name, 'solid')) return null;
  return <FontAwesome5 {...props} solid allowFontScaling={false} accessible={false} aria-hidden />;
}
