import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { playSpeechClip, stopSpeaking } from '@/services/voice/speech';
import { FocusPepTalkStage, type FocusPepTalkStageProps } from './FocusPepTalkStage';

jest.mock('@/services/voice/speech', () => ({ playSpeechClip: jest.fn(), stopSpeaking: jest.fn() }));

const [onStart, onCancel] = [jest.fn(), jest.fn()];
const stage = (props: Partial<FocusPepTalkStageProps>) => (
  <FocusPepTalkStage
    visible
    taskTitle="Taxes"
    pepTalk="One. Two."
    audioUrl="/speech/1"
    isLoading={false}
    accentColor="#000000"
    onStart={onStart}
    onCancel={onCancel}
    {...props}
  />
);
const wait = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the words come when they are there, line by line, and once more after a touch', async () => {
  const { rerender } = await renderInApp(stage({ isLoading: true, pepTalk: '', audioUrl: null }));
  press('Ready to Focus');
  expect(playSpeechClip).not.toHaveBeenCalled();
  rerender(stage({}));
  screen.getByText('One.');
  expect(playSpeechClip).toHaveBeenCalledTimes(1);
  await wait(1800);
  screen.getByText('Two.');
  await wait(60_000);
  screen.getByText('Two.');
  press('Ready to Focus');
  screen.getByText('One.');
  expect(playSpeechClip).toHaveBeenCalledTimes(2);
});

test.each([
  ['Start Focusing!', onStart, 0],
  ['Cancel', onCancel, 1],
])('"%s" leaves the stage; only who starts goes on listening', async (button, done, silenced) => {
  const { rerender } = await renderInApp(stage({}));
  press(button);
  expect(done).toHaveBeenCalledTimes(1);
  rerender(stage({ visible: false }));
  await wait(500);
  expect(Math.min(1, jest.mocked(stopSpeaking).mock.calls.length)).toBe(silenced);
});
