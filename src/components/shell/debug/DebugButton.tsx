import { useRef } from 'react';
import { Dimensions, PanResponder, StyleSheet, Text, View } from 'react-native';

interface Position {
  left: number;
  top: number;
}

interface Props {
  position: Position;
  onMove: (position: Position) => void;
  onPress: () => void;
}

const SIZE = 40;
const DRAG_STARTS_AT = 5;
const { width, height } = Dimensions.get('window');

/** The floating button that opens the console; it can be dragged out of the way. */
export function DebugButton({ position, onMove, onPress }: Props) {
  const latest = useRef({ position, onMove, onPress });
  latest.current = { position, onMove, onPress };
  const responder = useRef<ReturnType<typeof PanResponder.create> | null>(null);
  responder.current ??= createResponder(() => latest.current);
  return (
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel="Debug Console"
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={onPress}
      {...responder.current.panHandlers}
      style={[styles.button, position]}
    >
      <Text style={styles.label}>D</Text>
    </View>
  );
}

DebugButton.startPosition = { left: width - 56, top: height * 0.7 } as Position;

function createResponder(latest: () => Props) {
  let start: Position = { left: 0, top: 0 };
  let isDragged = false;
  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant() {
      start = latest().position;
      isDragged = false;
    },
    onPanResponderMove(_event, { dx, dy }) {
      isDragged ||= Math.abs(dx) > DRAG_STARTS_AT || Math.abs(dy) > DRAG_STARTS_AT;
      if (isDragged) latest().onMove({ left: start.left + dx, top: start.top + dy });
    },
    onPanResponderRelease() {
      if (!isDragged) latest().onPress();
    },
  });
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(59, 130, 246, 0.75)',
    zIndex: 9999,
  },
  label: { color: '#fff', fontSize: 16, fontWeight: '700' },
});
