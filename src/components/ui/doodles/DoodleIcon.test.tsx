import { render } from '@testing-library/react-native';
import { Path, Rect } from 'react-native-svg';
import { DoodleIcon, type DoodleName, doodleLevelColor } from '.';
import { DoodleBattery } from './DoodleBattery';

test.each([
  [60, '#6E9A6A'],
  [59.9, '#D89A3E'],
  [30, '#D89A3E'],
  [29.9, '#C96A50'],
  [Number.NaN, '#C96A50'],
])('a level of %s is %s', (level, color) => {
  expect(doodleLevelColor(level)).toBe(color);
});

test('what the first screens do without is drawn as well', async () => {
  const view = await render(<DoodleIcon name="milk" />);
  expect(view.UNSAFE_queryAllByType(Path)).not.toHaveLength(0);
});

test.each(['Star', 'constructor', ''])('the unknown name "%s" draws an empty square', async (name) => {
  const view = await render(<DoodleIcon name={name as DoodleName} size={20} />);
  expect(view.UNSAFE_queryAllByType(Path)).toHaveLength(0);
});

test.each([
  [undefined, undefined],
  [-5, undefined],
  [45, 8.55],
  [130, 19],
])('at level %s the lying battery has a bar of %s', async (level, width) => {
  const view = await render(<DoodleIcon name="battery" level={level} />);
  expect(view.UNSAFE_queryByType(Rect)?.props.width).toBe(width);
});

test.each([
  [null, 'transparent', undefined],
  [0, '#C96A50', undefined],
  [50, '#D89A3E', 34],
  [130, '#6E9A6A', 68],
])('at level %s the gauge is tinted %s with a bar of %s', async (level, color, height) => {
  const view = await render(<DoodleBattery level={level} />);
  const [tint, bar] = view.UNSAFE_getAllByType(Rect).filter((rect) => rect.props.fill);
  expect([tint?.props.fill, bar?.props.height]).toEqual([color, height]);
});
