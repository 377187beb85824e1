import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Image } from '@/components/ui/image';
import { useThemeContext } from '@/components/ui/theme';
import { monogramColor } from '@/domain/subscriptions/monogram';

interface Props {
  name: string;
  logoUrl?: string;
  /** The diameter. */
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A bill's round picture, or else the first letter of its name on a colour that the name always gets. */
export function ServiceLogo({ name, logoUrl, size, style }: Props) {
  const { colors } = useThemeContext();
  const [failedUrl, setFailedUrl] = useState<string>();
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (logoUrl && logoUrl !== failedUrl) {
    return (
      <View style={[styles.frame, round, { backgroundColor: colors.card.background }, style]}>
        <Image
          alt=""
          source={{ uri: logoUrl }}
          contentFit="cover"
          transition={150}
          onError={() => setFailedUrl(logoUrl)}
          style={StyleSheet.absoluteFill}
        />
      </View>
    );
  }
  const [letter = '?'] = name.trim();
  return (
    <View aria-hidden style={[styles.frame, round, { backgroundColor: monogramColor(name) }, style]}>
      <Text allowFontScaling={false} style={[styles.letter, { fontSize: Math.round(size * 0.42) }]}>
        {letter.toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 0, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  letter: { color: '#FFFFFF', fontWeight: '700' },
});
