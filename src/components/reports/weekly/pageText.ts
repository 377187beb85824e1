import { StyleSheet } from 'react-native';
import { SERIF_FONT } from '@/components/ui/theme';

const serif = { fontFamily: SERIF_FONT };

/** The letters of a week's page, which is set like a magazine. */
export const pageText = StyleSheet.create({
  kicker: { ...serif, fontSize: 12, letterSpacing: 2, textTransform: 'uppercase' },
  lede: { ...serif, fontSize: 22, lineHeight: 32, fontWeight: '700' },
  prose: { ...serif, fontSize: 17, lineHeight: 29 },
  bold: { fontWeight: '700' },
  aside: { ...serif, fontSize: 14, lineHeight: 23, fontStyle: 'italic' },
  line: { ...serif, fontSize: 15, lineHeight: 24 },
  section: { ...serif, fontSize: 12, letterSpacing: 2.5, textTransform: 'uppercase' },
  subsection: { ...serif, fontSize: 12, letterSpacing: 1.5, textTransform: 'uppercase' },
  figure: { ...serif, fontSize: 20, fontWeight: '700', textAlign: 'center' },
  caption: { ...serif, fontSize: 11, letterSpacing: 0.5, textAlign: 'center', textTransform: 'uppercase' },
  day: { ...serif, fontSize: 14, fontWeight: '700' },
  mood: { ...serif, fontSize: 12, fontStyle: 'italic' },
  recap: { ...serif, fontSize: 16, lineHeight: 27 },
  small: { ...serif, fontSize: 12 },
});
