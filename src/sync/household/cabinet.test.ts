import { AxiosError, type AxiosResponse } from 'axios';
import type { AppUser } from '@/domain/account/appUser';
import type { CabinetCategory, CabinetItem } from '@/domain/household/cabinetItem';
import { apiClient } from '@/services/http/apiClient';
import { useAuthStore } from '@/store/account/auth';
import { namedRequest } from '@/sync/writeHandlers';
import { cabinetCategories, cabinetCategoryWrite, mergeCabinet } from './cabinet';

const taken = new AxiosError('No', '400', undefined, undefined, { status: 400, data: {} } as AxiosResponse);
const bath = { id: 8, name: 'bath', type: 'other', sortOrder: 8 } as CabinetCategory;

beforeEach(() => {
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  jest.spyOn(apiClient, 'get').mockResolvedValue({ data: { success: true, data: [bath] } } as AxiosResponse);
});

test('a drawer that joined one of its name is still known by its own id after the next load', async () => {
  const post = jest.spyOn(apiClient, 'post').mockRejectedValue(taken);
  const data = { name: 'Bath', type: 'other', icon: null, color: null };
  const clientUpdatedAt = '2026-05-10T09:00:00Z';
  const write = { action: 'create', id: -5, clientId: '5_a', data, clientUpdatedAt } as const;
  await cabinetCategoryWrite.send(write, namedRequest('w1'));
  await cabinetCategories.load();
  expect(cabinetCategories.sentId(-5)).toBe(8);
  expect(post.mock.calls[0]?.[1]).not.toHaveProperty('icon');
});

test('what another device puts into a new drawer brings that drawer along', async () => {
  cabinetCategories.useStore.setState({ served: [] });
  await mergeCabinet([{ id: 1, name: 'Soap', categoryId: 8 } as CabinetItem], []);
  expect(cabinetCategories.find(8)?.name).toBe('bath');
});
