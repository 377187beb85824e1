import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { fadeIn, springs, useEntering } from './useEntering';

interface CardAnimation {
  isActive: boolean;
  delay?: number;
}

/** Moves the elements of a card into their places, each in the manner of what it is there. */
export function useCardAnimation({ isActive, delay = 0 }: CardAnimation) {
  const progress = useEntering(isActive, { start: 0, rest: 1, delay, by: springs.default });
  const values = {
    progress,
    opacity: useEntering(isActive, { start: 0, rest: 1, delay, by: fadeIn }),
    translateY: useEntering(isActive, { start: 100, rest: 0, delay, by: springs.default }),
    translateX: useEntering(isActive, { start: 0, rest: 0, delay, by: springs.default }),
    scale: useEntering(isActive, { start: 0.8, rest: 1, delay, by: springs.bouncy }),
    rotate: useEntering(isActive, { start: 0, rest: 0, delay, by: springs.gentle }),
  };

  // These follow the spring past its end.
  const titleStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.5, 1], [0, 0.8, 1]),
    transform: [{ translateY: interpolate(progress.get(), [0, 1], [-20, 0]) }],
  }));
  const mainStatStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.3, 1], [0, 0.5, 1]),
    transform: [
      { translateY: interpolate(progress.get(), [0, 0.7, 1], [80, -10, 0]) },
      { scale: interpolate(progress.get(), [0, 0.7, 1], [0.5, 1.05, 1]) },
    ],
  }));
  const visualStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.4, 1], [0, 0.6, 1]),
    transform: [{ scale: interpolate(progress.get(), [0, 1], [0.3, 1]) }],
  }));
  const secondaryStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.5, 1], [0, 0.3, 1]),
    transform: [{ translateY: interpolate(progress.get(), [0, 1], [50, 0]) }],
  }));
  const footnoteStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.7, 1], [0, 0, 1]),
  }));

  return {
    values,
    createAnimatedStyle: useStyleFrom.bind(null, progress),
    titleStyle,
    mainStatStyle,
    visualStyle,
    secondaryStyle,
    footnoteStyle,
  };
}

interface StartPose {
  initialTranslateY?: number;
  initialTranslateX?: number;
  initialScale?: number;
  initialRotate?: number;
}

/** For an element of its own kind, which never passes its place. */
function useStyleFrom(
  progress: SharedValue<number>,
  { initialTranslateY = 100, initialTranslateX = 0, initialScale = 0.8, initialRotate = 0 }: StartPose = {},
) {
  return useAnimatedStyle(() => {
    const from = (start: number, rest: number) =>
      interpolate(progress.get(), [0, 1], [start, rest], Extrapolation.CLAMP);
    return {
      opacity: interpolate(progress.get(), [0, 0.3, 1], [0, 0.5, 1], Extrapolation.CLAMP),
      transform: [
        { translateY: from(initialTranslateY, 0) },
        { translateX: from(initialTranslateX, 0) },
        { scale: from(initialScale, 1) },
        { rotate: `${from(initialRotate, 0)}deg` },
      ],
    };
  });
}
