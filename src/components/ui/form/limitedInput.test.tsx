import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { LimitedInput } from './LimitedInput';

test('a field says that it is full when a text reaches its end', async () => {
  await renderInApp(<LimitedInput aria-label="Name" value="ab" maxLength={5} />);
  fireEvent.changeText(screen.getByLabelText('Name'), 'abcd');
  expect(screen.queryByText('No more fits in here')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Name'), 'abcde');
  screen.getByText('No more fits in here');
});
