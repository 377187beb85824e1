import type { CheckinConfig, Ritual } from '@/domain/home/ritual';
import { flushPersisted } from '@/platform/persistStorage';
import { checkinConfigService, ritualsService } from '@/services/home/rituals';
import { websocketService } from '@/services/socket/websocketService';
import { useRitualsStore } from '@/store/home/rituals';
import { followRituals } from './followRituals';
import { loadCheckinConfig, rituals, updateCheckinConfig, updateRitual } from './rituals';

jest.mock('@/services/home/rituals');
afterAll(flushPersisted);

test('what other devices and the assistant change in the rituals shows here', async () => {
  const follow = jest.spyOn(websocketService, 'onRitualsUpdate');
  followRituals();
  const hear = async (payload: object) => {
    follow.mock.lastCall?.[0]({ payload } as never, { fromSelf: false });
    await new Promise(setImmediate);
  };
  const ritual = { id: 7, title: 'Evening review' } as Ritual;
  await hear({ event: 'ritual_upserted', ritual });
  expect(rituals.find(7)).toMatchObject(ritual);
  await hear({ event: 'ritual_deleted', ritualId: 7 });
  expect(rituals.find(7)).toBeUndefined();
});

test.each([
  ['stays', ['07:00', '12:00'], ['07:00', '12:00', '20:00']],
  ['gives way where there is no more room', ['07:00', '12:00', '15:00'], ['07:00', '20:00']],
])('a time that another device has given a ritual while its form was open %s', async (_, held, expected) => {
  const update = jest.mocked(ritualsService.update).mockResolvedValue({ id: 7 } as Ritual);
  jest.mocked(ritualsService.get).mockResolvedValue({ id: 7, times: held, weekdays: [1] } as Ritual);
  await updateRitual(7, { times: ['07:00', '20:00'] }, { times: ['07:00'], weekdays: [1] });
  expect(update).toHaveBeenCalledWith(7, { times: expected });
});

test.each([
  ['stays', [9, 12], [9, 12, 20]],
  ['gives way where there is no more room', [9, 10, 11, 12, 13, 14], [9, 20]],
])(
  'an hour that another device has given the greetings while their form was open %s',
  async (_, held, hours) => {
    jest.mocked(checkinConfigService.get).mockResolvedValue({ hours: held } as CheckinConfig);
    await updateCheckinConfig({ hours: [9, 20] }, { hours: [9] });
    expect(checkinConfigService.update).toHaveBeenCalledWith({ hours });
  },
);

test('an hour whose answer was lost gives way to the one that is chosen after it in the same form', async () => {
  const { get, update } = jest.mocked(checkinConfigService);
  get.mockResolvedValueOnce({ hours: [9] } as CheckinConfig);
  update.mockRejectedValueOnce(new Error('Network Error'));
  await expect(updateCheckinConfig({ hours: [10] }, { hours: [9] })).rejects.toThrow();
  get.mockResolvedValueOnce({ hours: [10] } as CheckinConfig);
  await updateCheckinConfig({ hours: [11] }, { hours: [9] });
  expect(update).toHaveBeenLastCalledWith({ hours: [11] });
});

test('greetings that were changed while they were being loaded stay as changed', async () => {
  const config = (hour: number) => ({ enabled: true, hours: [hour] }) as CheckinConfig;
  let answer = (_: CheckinConfig) => {};
  jest.mocked(checkinConfigService.get).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  jest.mocked(checkinConfigService.update).mockResolvedValue(config(8));
  const load = loadCheckinConfig();
  await new Promise(setImmediate);
  await updateCheckinConfig({ hours: [8] });
  answer(config(21));
  await load;
  expect(useRitualsStore.getState().checkinConfig?.hours).toEqual([8]);
});
