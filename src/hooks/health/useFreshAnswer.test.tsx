import { act } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { useFreshAnswer } from './useFreshAnswer';

jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

let answer: ReturnType<typeof useFreshAnswer<string>>;
function Screen({ ask }: { ask: () => Promise<string> }) {
  answer = useFreshAnswer(ask);
  return null;
}

test('an answer that comes late never shows for a newer question, and a failed one leaves the last', async () => {
  const answers: ((text: string) => void)[] = [];
  const question = () => () => new Promise<string>((resolve) => answers.push(resolve));
  const [askWeek, askYear] = [question(), question()];
  const { rerender } = await renderInApp(<Screen ask={askWeek} />);
  await rerender(<Screen ask={askYear} />);
  await act(async () => answers[1]?.('a year'));
  await act(async () => answers[0]?.('a week'));
  expect(answer).toMatchObject({ value: 'a year', isOld: false, isLoading: false });

  let fail = () => {};
  const askOffline = () =>
    new Promise<string>((_, reject) => {
      fail = () => reject(new Error('offline'));
    });
  await rerender(<Screen ask={askOffline} />);
  await act(async () => fail());
  expect(answer).toMatchObject({ value: 'a year', isOld: true, isLoading: false });
});
