import { StyleSheet, View } from 'react-native';

/** Takes a little of the white from a page, as paper does. */
export const Grain = () => <View style={styles.grain} />;

const styles = StyleSheet.create({
  grain: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(160, 140, 120, 0.015)', pointerEvents: 'none' },
});
