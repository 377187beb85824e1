import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import {
  type CropRect,
  clampScale,
  clampTranslation,
  cropRect,
  fitFactor,
  type Size,
} from '@/domain/photo/crop';
import { CROP_SIZE } from './cropFrame';
import { TAP_SLACK } from './tapSlack';

const SETTLE = { damping: 20 };

/** Moves and zooms a picture under the frame, which it always fills. */
export function useCropView(picture: Size) {
  const factor = fitFactor(picture, CROP_SIZE);
  const display = { width: picture.width * factor, height: picture.height * factor };
  const scale = useSharedValue(1);
  const savedScale = useSharedValue(1);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  const savedTranslateX = useSharedValue(0);
  const savedTranslateY = useSharedValue(0);

  const clamped = (x: number, y: number) => {
    'worklet';
    return clampTranslation({ x, y }, scale.get(), display, CROP_SIZE);
  };
  const moveTo = (x: number, y: number) => {
    'worklet';
    const shift = clamped(x, y);
    translateX.set(shift.x);
    translateY.set(shift.y);
  };
  const zoomTo = (zoom: number) => {
    'worklet';
    scale.set(clampScale(zoom));
    moveTo(translateX.get(), translateY.get());
  };
  const settle = () => {
    'worklet';
    const shift = clamped(translateX.get(), translateY.get());
    translateX.set(withSpring(shift.x, SETTLE));
    translateY.set(withSpring(shift.y, SETTLE));
  };

  const drag = Gesture.Pan()
    .onStart(() => {
      savedTranslateX.set(translateX.get());
      savedTranslateY.set(translateY.get());
    })
    .onUpdate(({ translationX, translationY }) =>
      moveTo(savedTranslateX.get() + translationX, savedTranslateY.get() + translationY),
    )
    .onEnd(settle);
  const pinch = Gesture.Pinch()
    .onStart(() => savedScale.set(scale.get()))
    .onUpdate((event) => zoomTo(savedScale.get() * event.scale))
    .onEnd(settle);
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(TAP_SLACK)
    .onEnd(() => {
      if (scale.get() <= 1.5) return scale.set(withSpring(2));
      scale.set(withSpring(1));
      translateX.set(withSpring(0));
      translateY.set(withSpring(0));
    });

  const pictureStyle = useAnimatedStyle(() => {
    // Zoom and shift may spring at the same time; held here, no moment of it shows a gap.
    const shift = clamped(translateX.get(), translateY.get());
    return { transform: [{ translateX: shift.x }, { translateY: shift.y }, { scale: scale.get() }] };
  });

  return {
    display,
    gesture: Gesture.Simultaneous(drag, pinch, doubleTap),
    pictureStyle,
    moveBy: (x: number, y: number) => moveTo(translateX.get() + x, translateY.get() + y),
    zoomBy: (by: number) => zoomTo(scale.get() * by),
    /** What the frame shows at this moment. */
    readCrop: (): CropRect =>
      cropRect(picture, CROP_SIZE, scale.get(), { x: translateX.get(), y: translateY.get() }),
  };
}
