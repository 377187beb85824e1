import { Dimensions, StyleSheet } from 'react-native';
import { FOCUS_INSIDE, RADIUS, type ThemeName } from '@/components/ui/theme';

export const DRAWER_WIDTH = Math.min(Dimensions.get('window').width * 0.85, 320);

/** Behind the row of what is open, and behind one that is pressed. */
export const HIGHLIGHT: Record<ThemeName, string> = {
  light: 'rgba(0,0,0,0.045)',
  dark: 'rgba(255,255,255,0.08)',
};

/** What the rows of the drawer and the headings between them share. */
export const conversationDrawerStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    marginHorizontal: 10,
    paddingHorizontal: 10,
    borderRadius: RADIUS.button + 2,
    userSelect: 'none',
    ...FOCUS_INSIDE,
  },
  icon: { width: 22, alignItems: 'center' },
  label: { flex: 1, fontSize: 16 },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
    marginTop: 14,
    marginBottom: 2,
    paddingHorizontal: 20,
  },
  heading: { flexShrink: 1, fontSize: 13, fontWeight: '600' },
});
