import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MOTION_DURATION, MOTION_EASING } from '@/components/ui/motion';
import type { Size } from '@/domain/photo/crop';
import { clamp, clampPinch, DOUBLE_TAP_SCALE, doubleTapShift, MIN_SCALE } from '@/domain/photo/zoom';
import { TAP_SLACK } from '../tapSlack';

interface ZoomOptions {
  /** Of the page, which the picture fills. */
  size: Size;
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  onSingleTap: () => void;
}

const ZOOM_TIMING = { duration: MOTION_DURATION.enter, easing: MOTION_EASING.enter };

/** Pinch, double tap and drag on one picture. Only whether it is zoomed leaves the second thread. */
export function useZoom({ size, isZoomed, onZoomChange, onSingleTap }: ZoomOptions) {
  const { width, height } = size;
  const scale = useSharedValue(1);
  const savedScale = useSharedValue(1);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);
  const savedTranslateX = useSharedValue(0);
  const savedTranslateY = useSharedValue(0);
  const hasTwoFingers = useSharedValue(false);

  const zoomTo = (zoom: number, x: number, y: number) => {
    'worklet';
    scale.set(withTiming(zoom, ZOOM_TIMING));
    translateX.set(withTiming(x, ZOOM_TIMING));
    translateY.set(withTiming(y, ZOOM_TIMING));
    scheduleOnRN(onZoomChange, zoom > MIN_SCALE);
  };
  const resetZoom = () => {
    'worklet';
    zoomTo(MIN_SCALE, 0, 0);
  };

  const pinch = Gesture.Pinch()
    .onTouchesDown(({ numberOfTouches }) => {
      if (numberOfTouches !== 2) return;
      hasTwoFingers.set(true);
      // The pages must not turn under fingers that draw apart sideways.
      scheduleOnRN(onZoomChange, true);
    })
    .onStart(() => savedScale.set(scale.get()))
    .onUpdate((event) => scale.set(clampPinch(savedScale.get() * event.scale)))
    .onFinalize(() => {
      if (!hasTwoFingers.get()) return;
      hasTwoFingers.set(false);
      const zoom = scale.get();
      if (zoom <= MIN_SCALE) resetZoom();
      else zoomTo(zoom, clamp(translateX.get(), zoom, width), clamp(translateY.get(), zoom, height));
    });
  const pan = Gesture.Pan()
    .enabled(isZoomed)
    .onStart(() => {
      savedTranslateX.set(translateX.get());
      savedTranslateY.set(translateY.get());
    })
    .onUpdate(({ translationX, translationY }) => {
      translateX.set(clamp(savedTranslateX.get() + translationX, scale.get(), width));
      translateY.set(clamp(savedTranslateY.get() + translationY, scale.get(), height));
    });
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(TAP_SLACK)
    .onEnd((tap) => {
      if (scale.get() > MIN_SCALE) return resetZoom();
      const shift = doubleTapShift(tap, size);
      zoomTo(DOUBLE_TAP_SCALE, shift.x, shift.y);
    });
  const singleTap = Gesture.Tap()
    .maxDistance(TAP_SLACK)
    .onEnd(() => scheduleOnRN(onSingleTap));

  return {
    gesture: Gesture.Simultaneous(pinch, pan, Gesture.Exclusive(doubleTap, singleTap)),
    pictureStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: translateX.get() }, { translateY: translateY.get() }, { scale: scale.get() }],
    })),
  };
}
