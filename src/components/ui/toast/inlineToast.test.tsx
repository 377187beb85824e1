import { act, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { InlineToast } from './InlineToast';
import { useInlineToast } from './useInlineToast';

let inline: ReturnType<typeof useInlineToast>;

function Screen() {
  inline = useInlineToast();
  return <InlineToast {...inline.toast} onClose={inline.hideToast} />;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a second text has what is left of the first one’s time', async () => {
  await renderInApp(<Screen />);
  act(() => inline.showToast('info', 'Steps', 'It has steps already'));
  act(() => jest.advanceTimersByTime(2000));
  act(() => inline.showToast('error', 'Steps', 'No steps'));
  act(() => jest.advanceTimersByTime(999));
  screen.getByText('No steps');
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('No steps')).toBeNull();
});
