import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Svg, { Circle, Path } from 'react-native-svg';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { adjustable } from '@/components/ui/keyboard';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { FocusMode } from '@/domain/focus/focusRecords';
import { arcPath, FACE_CENTRE, FACE_SIZE, minutesAt, RING_RADIUS } from './durationRules';

interface Props {
  mode: FocusMode;
  minutes: number;
  onChange: (minutes: number) => void;
}

/** A clock's face on which a finger sets the length of a session, by a tap or a drag around it. */
export function DurationFace({ mode, minutes, onChange }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  /** Below 1 where a narrow screen leaves the face less than its full size. */
  const [scale, setScale] = useState(1);
  const ring = mode.toLowerCase().includes('break') ? '#8FB287' : '#B5533C';
  const isOpen = mode === 'countup';

  // Made by a call, because a function that stands here itself would be readied for the second thread.
  const touch = () => (finger: { x: number; y: number }) => {
    const touched = minutesAt(finger.x / scale, finger.y / scale);
    if (touched !== null) onChange(touched);
  };
  const drag = Gesture.Pan().runOnJS(true).onBegin(touch()).onUpdate(touch()).onEnd(touch());
  const tap = Gesture.Tap().runOnJS(true).onEnd(touch());
  const step = (by: number) => onChange(Math.min(60, Math.max(1, minutes + by)));

  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)}>
      <View
        collapsable={false}
        onLayout={({ nativeEvent }) => setScale(nativeEvent.layout.width / FACE_SIZE)}
        style={styles.face}
        {...adjustable({ label: t('focus.select_duration'), value: minutes, onStep: step })}
      >
        <Svg width="100%" height="100%" viewBox={`0 0 ${FACE_SIZE} ${FACE_SIZE}`}>
          <Circle
            cx={FACE_CENTRE}
            cy={FACE_CENTRE}
            r={115}
            fill={currentTheme === 'dark' ? '#2E2822' : '#EFE4D0'}
          />
          <Path d={arcPath(minutes)} stroke={ring} strokeWidth={14} strokeLinecap="round" fill="none" />
          <Circle
            cx={FACE_CENTRE}
            cy={FACE_CENTRE}
            r={RING_RADIUS}
            stroke={withAlpha(ring, 0x25)}
            strokeWidth={14}
            fill="none"
          />
        </Svg>
        <View style={styles.centre}>
          <Text
            allowFontScaling={false}
            style={isOpen ? [styles.endless, { color: ring }] : [styles.minutes, { color: colors.text }]}
          >
            {isOpen ? '∞' : minutes}
          </Text>
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  face: {
    width: '100%',
    maxWidth: FACE_SIZE,
    aspectRatio: 1,
    alignSelf: 'center',
    borderRadius: FACE_SIZE / 2,
    userSelect: 'none',
    ...FOCUS_INSIDE,
  },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  minutes: { fontSize: 48, fontWeight: '700', fontVariant: ['tabular-nums'] },
  endless: { fontSize: 72, lineHeight: 84, fontWeight: '200' },
});
