import { StyleSheet } from 'react-native';
import { RADIUS, SCREEN_EDGE, SPACE } from '@/components/ui/theme';

/** The blocks of the profile, one below the other. */
export const profileScreenStyles = StyleSheet.create({
  content: { paddingTop: SPACE.s, gap: SPACE.m },
  account: { marginHorizontal: SCREEN_EDGE, paddingVertical: SPACE.s },
  card: { marginHorizontal: SCREEN_EDGE, padding: SPACE.l, borderRadius: RADIUS.card },
  loading: { marginVertical: 30 },
});
