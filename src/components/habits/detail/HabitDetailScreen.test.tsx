import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { apiClient } from '@/services/http/apiClient';
import { HabitDetailScreen } from './HabitDetailScreen';

test('an address that names no habit says so, and asks the service for nothing', async () => {
  const get = jest.spyOn(apiClient, 'get').mockRejectedValue(new Error('No'));
  await renderInApp(<HabitDetailScreen id="abc" />);
  screen.getByText('Not found');
  expect(get).not.toHaveBeenCalled();
});
