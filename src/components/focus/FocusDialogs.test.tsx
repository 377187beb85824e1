import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { FocusDialogs, type FocusDialogsProps } from './FocusDialogs';

const dialogState = {
  showCompletionDialog: true,
  pepTalkText: '',
  supportText: '',
} as FocusDialogsProps['dialogState'];

test.each([
  [25, true],
  [10, false],
])('after %i minutes nobody is asked about another time', async (minutes, isAsked) => {
  const shown = { ...dialogState, completionSessionDuration: minutes * 60 };
  await renderInApp(<FocusDialogs isScreenFocused taskTitle="" dialogState={shown} handlers={{} as never} />);
  expect(screen.queryByPlaceholderText(/25 minutes/) !== null).toBe(isAsked);
});
