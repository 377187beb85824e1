import { StyleSheet } from 'react-native';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE } from '@/components/ui/theme';

/** What the controls of the repeat editor share. */
export const styles = StyleSheet.create({
  control: { gap: 10 },
  label: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  week: { flexDirection: 'row', gap: 4 },
  weekday: { flex: 1, minWidth: 0, paddingHorizontal: 0 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  text: { fontSize: TEXT_SIZE.body },
  fault: { flexShrink: 1, fontSize: TEXT_SIZE.small },
  value: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 40,
    paddingHorizontal: SPACE.m,
    paddingVertical: 6,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  valueText: { flexShrink: 1, fontSize: TEXT_SIZE.body, fontWeight: '500' },
});
