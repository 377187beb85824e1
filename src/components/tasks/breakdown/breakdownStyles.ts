import { StyleSheet } from 'react-native';
import { SPACE } from '@/components/ui/theme';

/** What the parts of the page have in common. */
export const taskBreakdownStyles = StyleSheet.create({
  page: { flex: 1 },
  edge: { paddingHorizontal: 20 },
  paper: {
    padding: 20,
    borderRadius: 24,
    boxShadow: '0 4px 16px rgba(46, 39, 34, 0.06)',
  },
  label: { fontSize: 13, lineHeight: 19, fontWeight: '600', letterSpacing: 0.6 },
  message: { marginTop: SPACE.m, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
