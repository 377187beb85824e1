import { StyleSheet } from 'react-native';
import { RADIUS, SPACE, TEXT_SIZE } from '@/components/ui/theme';

/** The cards of a habit's page. */
export const habitDetailStyles = StyleSheet.create({
  card: { borderRadius: RADIUS.paper, padding: SPACE.l, gap: SPACE.m },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 32, gap: SPACE.s },
  title: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '700' },
});
