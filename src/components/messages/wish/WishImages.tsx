import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

export const MOST_WISH_IMAGES = 4;

interface Props {
  images: readonly string[];
  onAdd: () => void;
  onRemove: (uri: string) => void;
}

/** The pictures of a wish, and the place for one more. */
export function WishImages({ images, onAdd, onRemove }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      {images.map((uri) => (
        <View key={uri}>
          <Image
            source={uri}
            contentFit="cover"
            alt=""
            // A draft may outlive its pictures.
            onError={() => onRemove(uri)}
            style={styles.picture}
          />
          <Pressable
            role="button"
            aria-label={t('common.delete')}
            hitSlop={12}
            onPress={() => onRemove(uri)}
            style={styles.remove}
          >
            <Glyph name="times" size={11} color="#FFFFFF" />
          </Pressable>
        </View>
      ))}
      {images.length < MOST_WISH_IMAGES ? (
        <Pressable
          role="button"
          aria-label={t('profile.wish.add_image')}
          onPress={onAdd}
          style={({ pressed }) => [
            styles.picture,
            styles.add,
            { borderColor: colors.card.border },
            pressed && { opacity: 0.6 },
          ]}
        >
          <Glyph family="rounded" name="image-outline" size={22} color={colors.textSecondary} />
          <Text style={[styles.count, { color: colors.textSecondary }]}>
            {images.length}/{MOST_WISH_IMAGES}
          </Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.m, marginTop: SPACE.m },
  picture: { width: 72, height: 72, borderRadius: RADIUS.button },
  add: { alignItems: 'center', justifyContent: 'center', gap: 2, borderWidth: 1, borderStyle: 'dashed' },
  count: { fontSize: TEXT_SIZE.tiny },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
});
