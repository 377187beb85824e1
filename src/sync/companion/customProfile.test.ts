import type { AxiosResponse } from 'axios';
import { apiClient } from '@/services/http/apiClient';
import { useCustomProfileStore } from '@/store/companion/customProfile';
import { loadCustomProfile, saveProfileField } from './customProfile';

const get = jest.spyOn(apiClient, 'get');
const put = jest.spyOn(apiClient, 'put');
const reply = (data: object) => ({ data: { success: true, data } }) as AxiosResponse;
const refusal = (status: number) => Object.assign(new Error(), { isAxiosError: true, response: { status } });
const texts = { whoAmI: 'A cook', lifestyle: 'Late nights', longTermGoals: '' };

test('a text is saved over the others as the service has them now, and not at all while it doesn’t say', async () => {
  useCustomProfileStore.setState({ profile: { ...texts, version: 1 } });
  get.mockRejectedValueOnce(refusal(500));
  await expect(saveProfileField('whoAmI', 'A baker')).rejects.toThrow();
  expect(put).not.toHaveBeenCalled();

  let answerLate = (_reply: AxiosResponse) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const load = loadCustomProfile();
  const fromElsewhere = { ...texts, lifestyle: 'Early mornings', version: 2 };
  get.mockResolvedValueOnce(reply({ ...texts, version: 1 })).mockResolvedValueOnce(reply(fromElsewhere));
  put.mockRejectedValueOnce(refusal(409)).mockResolvedValueOnce(reply({}));
  await saveProfileField('whoAmI', 'A baker');
  const saved = { ...fromElsewhere, whoAmI: 'A baker' };
  expect(put).toHaveBeenLastCalledWith('/api/auth/profile/custom', saved);
  answerLate(reply({ ...texts, version: 1 }));
  await load;
  expect(useCustomProfileStore.getState().profile).toEqual(saved);
});
