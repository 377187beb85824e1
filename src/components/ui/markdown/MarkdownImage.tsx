import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useThemeContext } from '../theme';
import { FAINT_GREY } from './markdownStyles';

const SHOWN_AS_THEY_ARE = /^(data:image\/(png|gif|jpeg);base64|https?:\/\/)/;

/** A picture in a text, as wide as the text and as high as that makes it; one that is gone leaves its description. */
export function MarkdownImage({ source, alt }: { source: string; alt: string }) {
  const uri = SHOWN_AS_THEY_ARE.test(source) ? source : `https://${source}`;
  const [aspectRatio, setAspectRatio] = useState(knownRatios.get(uri) ?? 16 / 9);
  const [isGone, setIsGone] = useState(false);
  const { colors } = useThemeContext();
  if (isGone) return <Text style={[styles.description, { color: colors.textSecondary }]}>{alt}</Text>;
  return (
    <Image
      source={uri}
      accessibilityLabel={alt}
      contentFit="contain"
      onError={() => setIsGone(true)}
      onLoad={({ source: { width, height } }) => {
        if (!width || !height) return;
        knownRatios.set(uri, width / height);
        setAspectRatio(width / height);
      }}
      style={[styles.image, { aspectRatio }]}
    />
  );
}

/** What was seen before takes its place at once. */
const knownRatios = new Map<string, number>();

const styles = StyleSheet.create({
  description: { fontSize: 14, fontStyle: 'italic' },
  image: { width: '100%', borderRadius: 12, marginVertical: 4, backgroundColor: FAINT_GREY },
});
