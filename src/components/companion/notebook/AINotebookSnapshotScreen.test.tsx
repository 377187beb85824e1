import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { apiClient } from '@/services/http/apiClient';
import { AINotebookSnapshotScreen } from './AINotebookSnapshotScreen';

jest.mock('@/hooks/shell/useGoBack', () => ({ useGoBack: () => () => {} }));

test('a link can’t choose which address the app asks the service for', async () => {
  const get = jest.spyOn(apiClient, 'get').mockRejectedValue(new Error('Offline'));
  await renderInApp(<AINotebookSnapshotScreen weekStart="../auth/profile" />);
  screen.getByText('Snapshot not found');
  expect(get).not.toHaveBeenCalled();
});
