import { type StyleProp, Text, type TextStyle } from 'react-native';
import { boldPieces } from '@/domain/messages/changelog';

interface Props {
  text: string;
  style: StyleProp<TextStyle>;
  boldStyle: StyleProp<TextStyle>;
}

/** One text with bold parts. */
export function InlineText({ text, style, boldStyle }: Props) {
  return (
    <Text style={style}>
      {boldPieces(text).map((piece, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no other name
        <Text key={at} style={at % 2 === 1 && boldStyle}>
          {piece}
        </Text>
      ))}
    </Text>
  );
}
