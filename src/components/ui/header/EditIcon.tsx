import type { StyleProp, TextStyle } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';

interface EditIconProps {
  size?: number;
  color: string;
  style?: StyleProp<TextStyle>;
}

export function EditIcon({ size = 20, color, style }: EditIconProps) {
  return <Glyph family="line" name="edit-3" size={size} color={color} style={style} />;
}
