import { StyleSheet } from 'react-native';

/** The letters of the step or task that is on now. */
export const CARD_TYPE = StyleSheet.create({
  title: { fontSize: 23, lineHeight: 31, fontWeight: '600' },
  description: { fontSize: 18, lineHeight: 27, marginTop: 8 },
});

/** Lets a box stand beside the first line of a text. */
export const besideLine = ({ lineHeight }: { lineHeight: number }) => ({ marginTop: (lineHeight - 22) / 2 });
