import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { QuickReplies } from './QuickReplies';

test('a double tap sends one answer, though the second tap meets another button', async () => {
  const onPress = jest.fn();
  const replies = [
    { label: 'Yes', value: 'Yes' },
    { label: '2', value: 'No' },
  ];
  await renderInApp(<QuickReplies replies={replies} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  fireEvent.press(screen.getByRole('button', { name: 'No' }));
  expect(onPress.mock.calls).toEqual([['Yes']]);
});
