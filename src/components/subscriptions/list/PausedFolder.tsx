/*
 * Draws one pressable row that stands for a group of bills: up to four overlapping logos, a label,
 * the number of bills and a chevron. Whether the folder is open is decided by the parent; a press
 * only calls onToggle, and the new expanded value comes back as a prop. That prop sets the
 * accessibility state and the bottom margin at once, while the chevron follows through a
 * Reanimated shared value.
 */
import { memo, useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import { ServiceLogo } from '../ServiceLogo';

interface Props {
  /**
   * The count shows the full length, though only the first four logos are drawn: seven items give
   * four logos and a 7.
   */
  items: readonly TrackedSubscription[];
  expanded: boolean;
  onToggle: () => void;
}

/** Holds the cancelled bills below the others. */
export const PausedFolder = memo(function PausedFolder({ items, expanded, onToggle }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Starts at the end that fits the first render, so a folder mounted open shows its chevron
  // already turned.
  const turn = useSharedValue(expanded ? 1 : 0);
  useEffect(() => {
    // The chevron takes 200 ms to turn, and a change midway starts from the angle reached so far.
    turn.set(withTiming(expanded ? 1 : 0, { duration: 200 }));
  }, [expanded, turn]);
  // Maps 0 to 1 onto 0 to 90 degrees: halfway, at 0.5, the chevron stands at 45 degrees. Closed it
  // points forward, open it points down.
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${90 * turn.get()}deg` }] }));
  const label = t('subscription.section.paused');
  return (
    <Pressable
      role="button"
      aria-expanded={expanded}
      aria-label={`${label} ${items.length}`}
      onPress={onToggle}
      style={({ pressed }) => [
        styles.folder,
        { backgroundColor: colors.card.background },
        expanded && { marginBottom: SPACE.l },
        pressed && { opacity: 0.6 },
      ]}
    >
      <View style={styles.logos}>
        {items.slice(0, 4).map(({ id, clientId, name, logoUrl }, place) => (
          <View
            key={clientId ?? id}
            style={[
              styles.logo,
              { zIndex: 4 - place, borderColor: colors.card.background },
              place > 0 && { marginLeft: -10 },
            ]}
          >
            <ServiceLogo name={name} logoUrl={logoUrl} size={28} />
          </View>
        ))}
      </View>
      <Glyph family="rounded" name="pause" size={14} color={colors.textSecondary} />
      <Text numberOfLines={1} style={[styles.label, { color: colors.textSecondary }]}>
        {label}
      </Text>
      <Text style={[styles.count, { color: colors.text }]}>{items.length}</Text>
      <Animated.View style={turned}>
        <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
      </Animated.View>
    </Pressable>
  );
});

/**
 * Each logo of 28 gets a border of 2 on both sides, so it takes 32 and a radius of 16 makes it
 * round. The overlap of 10 leaves 22 for each further logo, so four take 32 + 3 * 22 = 98. The
 * border has the card's colour and parts the logos, and the falling zIndex keeps the earlier one
 * on top.
 */
const styles = StyleSheet.create({
  folder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 56,
    marginTop: SPACE.l,
    paddingHorizontal: SPACE.l,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.paper,
    ...FOCUS_INSIDE,
  },
  logos: { flexDirection: 'row', marginRight: SPACE.xs, opacity: 0.55 },
  logo: { borderWidth: 2, borderRadius: 16 },
  label: { flex: 1, fontSize: TEXT_SIZE.body, fontWeight: '500' },
  count: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
