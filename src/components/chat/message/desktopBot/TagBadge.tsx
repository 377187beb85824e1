import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { TAG_COLORS } from '@/domain/chat/quillbeamTagTable';
import { getTagConfig, getTagDetail } from '@/domain/chat/quillbeamTagText';

interface TagBadgeProps {
  tagKey: string;
  detail: string;
}

export function TagBadge({ tagKey, detail }: TagBadgeProps) {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const { label, color } = getTagConfig(tagKey, t);
  const { background, border, text } = TAG_COLORS[currentTheme][color];
  return (
    <View style={[styles.badge, { backgroundColor: background, borderColor: border }]}>
      <Text style={[styles.label, { color: text }]}>{label}</Text>
      {detail ? (
        <Text numberOfLines={1} style={[styles.detail, { color: text }]}>
          {getTagDetail(tagKey, detail, t)}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 6,
    borderWidth: 1,
    borderRadius: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
  label: { fontSize: 12, fontWeight: '600' },
  detail: { flexShrink: 1, maxWidth: 220, fontSize: 12, fontWeight: '400' },
});
