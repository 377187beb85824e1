import { act, render, screen } from '@testing-library/react-native';
import type { ViewStyle } from 'react-native';
import Animated, { getAnimatedStyle, makeMutable } from 'react-native-reanimated';
import {
  useBlockExplosionAnimation,
  useCardAnimation,
  useCardSlideAnimation,
  useDominoScrollStyle,
  useHeatmapDominoAnimation,
  useKeywordScatterAnimation,
  useMedalAnimation,
  useRotateScrollStyle,
  useScatterScrollStyle,
} from '..';

function Element({ useStyle }: { useStyle: () => ViewStyle }) {
  return <Animated.View testID="element" style={useStyle()} />;
}

/** What can be seen of the element: its opacity, and all its moves in one record. */
function pose() {
  const { opacity, transform } = getAnimatedStyle(screen.getByTestId('element')) as ViewStyle;
  const moves = Object.assign({}, ...((transform as object[]) ?? []));
  for (const [name, value] of Object.entries(moves)) {
    if (typeof value === 'number') moves[name] = Math.round(100 * value) / 100 + 0;
  }
  return { opacity, ...moves };
}

const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a heat map’s last cell', 920, (on: boolean) => useHeatmapDominoAnimation(on, 9, 10), { scale: 1 }],
  [
    'a keyword',
    500,
    (on: boolean) => useKeywordScatterAnimation(on, 2, true),
    { translateX: 0, translateY: 0, scale: 1 },
  ],
  ['a medal', 200, (on: boolean) => useMedalAnimation(on), { rotate: '360deg', scale: 1 }],
  [
    'the last block',
    700,
    (on: boolean) => useBlockExplosionAnimation(on, 8),
    { translateX: 2, translateY: 2, scale: 1.05 },
  ],
  [
    'a card from above',
    500,
    (on: boolean) => useCardSlideAnimation(on, 3, 'top'),
    { translateY: 0, scale: 1 },
  ],
  [
    'a second line',
    300,
    (on: boolean) => useCardAnimation({ isActive: on, delay: 300 }).secondaryStyle,
    { translateY: 0 },
  ],
])(
  '%s waits unseen, comes after %i ms, and starts over once it was away',
  async (_, delay, useStyle, rest) => {
    const isOn = (on: boolean) => <Element key="element" useStyle={() => useStyle(on) as ViewStyle} />;
    render(isOn(false));
    await pass(1000);
    expect(pose().opacity).toBe(0);
    for (let time = 0; time < 2; time++) {
      screen.rerender(isOn(true));
      await pass(delay - 50);
      expect(pose().opacity).toBe(0);
      await pass(150);
      expect(pose().opacity).toBeGreaterThan(0);
      await pass(6000);
      expect(pose()).toEqual({ opacity: 1, ...rest });
      screen.rerender(isOn(false));
      await pass(50);
      expect(pose().opacity).toBe(0);
    }
  },
);

test.each([
  [
    'scattered',
    0.6,
    (y: Offset) => useScatterScrollStyle(y, 2, 800, SCATTER),
    { translateX: 40, opacity: 0 },
  ],
  [
    'scattered',
    0.85,
    (y: Offset) => useScatterScrollStyle(y, 2, 800, SCATTER),
    { translateX: 20, scale: 1.1 },
  ],
  [
    'the seventh of twelve',
    0.2,
    (y: Offset) => useDominoScrollStyle(y, 2, 800, 6, 12),
    { opacity: 0.2, scale: 0.3 },
  ],
  [
    'the seventh of twelve',
    0.6,
    (y: Offset) => useDominoScrollStyle(y, 2, 800, 6, 12),
    { opacity: 1, scale: 1 },
  ],
  [
    'a quarter turn',
    1,
    (y: Offset) => useRotateScrollStyle(y, 2, 800, { maxRotation: 90 }),
    { rotate: '90deg' },
  ],
])(
  '%s, its card %d in view, stands where the scroll has brought it',
  async (_, share, useStyle, expected) => {
    const scrollY = makeMutable(800 * (1 + share));
    render(<Element useStyle={() => useStyle(scrollY) as ViewStyle} />);
    await pass(50);
    expect(pose()).toMatchObject(expected);
  },
);

type Offset = ReturnType<typeof makeMutable<number>>;
const SCATTER = { scatterX: 40, scatterY: 0, scatterRotate: 0, delay: 0.7 };
