import { StyleSheet } from 'react-native';

/** The letters of the step or task that is on now; a roomy card has larger ones. */
export const cardType = (roomy: boolean) => (roomy ? large : normal);

/** Lets a box stand beside the first line of a text. */
export const besideLine = ({ lineHeight }: { lineHeight: number }) => ({ marginTop: (lineHeight - 22) / 2 });

const normal = StyleSheet.create({
  title: { fontSize: 20, lineHeight: 27, fontWeight: '600' },
  description: { fontSize: 17, lineHeight: 24 },
});

const large = StyleSheet.create({
  title: { fontSize: 23, lineHeight: 31, fontWeight: '600' },
  description: { fontSize: 18, lineHeight: 27, marginTop: 8 },
});
