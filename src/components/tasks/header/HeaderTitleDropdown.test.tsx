import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { renderInApp } from '@/components/ui/testing';
import { HeaderTitleDropdown } from './HeaderTitleDropdown';

const OPTIONS = [
  { id: 'tasks', title: 'Tasks', icon: 'checkbox-outline' },
  { id: 'projects', title: 'Projects', icon: 'folder-outline' },
] as const;

let change: (view: 'tasks' | 'projects') => void;

function Title() {
  const [view, setView] = useState<'tasks' | 'projects'>('projects');
  change = setView;
  return <HeaderTitleDropdown currentView={view} onViewChange={setView} options={OPTIONS} />;
}

/** How much of a title is white, as it is to be on the indicator. */
function whiteShare(title: string) {
  const [label] = screen.getAllByText(title).slice(-1);
  if (StyleSheet.flatten(label?.props.style).color !== '#FFFFFF') return 0;
  for (let one = label ?? null; one; one = one.parent) {
    const { opacity } = getAnimatedStyle(one) as ViewStyle;
    if (opacity !== undefined) return Math.round(100 * Number(opacity)) / 100;
  }
  return 1;
}

const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));

afterEach(() => jest.useRealTimers());

test('the view that is shown stands on the indicator, however it came to be shown', async () => {
  jest.useFakeTimers();
  await renderInApp(<Title />);
  const shares = () => OPTIONS.map(({ title }) => whiteShare(title));
  expect(shares()).toEqual([0, 1]);
  await pass(3000);
  expect(shares()).toEqual([0, 1]);
  fireEvent.press(screen.getByRole('tab', { name: 'Tasks' }));
  await pass(3000);
  expect(shares()).toEqual([1, 0]);
  // As by a link into the other view
  await act(async () => change('projects'));
  await pass(3000);
  expect(shares()).toEqual([0, 1]);
});
