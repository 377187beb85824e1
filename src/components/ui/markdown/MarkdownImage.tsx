import { useState } from 'react';
import { type ColorValue, Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Image } from '@/components/ui/image';
import { hostname } from '@/domain/network/endpointChoice';
import { isServiceAddress } from '@/services/http/isServiceAddress';
import { Glyph } from '../glyphs';
import { useThemeContext } from '../theme';
import { FAINT_GREY } from './markdownStyles';

const IN_THE_TEXT = /^data:image\/(png|gif|jpeg);base64/;

interface Props {
  source: string;
  alt: string;
  /** Of the words around it. */
  color: ColorValue | undefined;
}

/**
 * A picture in a text, as wide as the text and as high as that makes it; one that is gone leaves its description. One
 * from elsewhere would tell its host who reads the text and when, so it waits for a tap.
 */
export function MarkdownImage({ source, alt, color }: Props) {
  const isWhole = IN_THE_TEXT.test(source) || /^https?:\/\//.test(source);
  const uri = isWhole ? source : `https://${source}`;
  const [isWanted, setIsWanted] = useState(
    IN_THE_TEXT.test(uri) || isServiceAddress(uri) || knownRatios.has(uri),
  );
  const [aspectRatio, setAspectRatio] = useState(knownRatios.get(uri) ?? 16 / 9);
  const [isGone, setIsGone] = useState(false);
  const { colors } = useThemeContext();
  if (!isWanted) {
    return <WaitingImage host={hostname(uri)} alt={alt} color={color} onPress={() => setIsWanted(true)} />;
  }
  if (isGone) return <Text style={[styles.description, { color: colors.textSecondary }]}>{alt}</Text>;
  return (
    <Image
      source={uri}
      alt={alt}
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

interface WaitingProps extends Omit<Props, 'source'> {
  host: string;
  onPress: () => void;
}

function WaitingImage({ host, alt, color, onPress }: WaitingProps) {
  const { t } = useLocalization();
  const action = t('chat.ux.show_picture', { host });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={alt ? `${alt}, ${action}` : action}
      onPress={(event) => {
        // It may stand in a link, which a browser would follow.
        event.preventDefault();
        onPress();
      }}
      style={styles.waiting}
    >
      <Glyph family="rounded" name="image-outline" size={22} color={color} />
      <View style={styles.words}>
        {alt !== '' && <Text style={[styles.alt, { color }]}>{alt}</Text>}
        <Text style={[styles.action, { color }]}>{action}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: 14, fontStyle: 'italic' },
  image: { width: '100%', borderRadius: 12, marginVertical: 4, backgroundColor: FAINT_GREY },
  waiting: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 4,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: FAINT_GREY,
  },
  words: { flexShrink: 1, gap: 2 },
  alt: { fontSize: 15, lineHeight: 20 },
  action: { fontSize: 13, lineHeight: 18, fontWeight: '500', opacity: 0.75 },
});
