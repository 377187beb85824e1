/*
 * Changes synced settings on a phone and a browser in virtual time and checks that both devices
 * and the service end up with the same values. The first test mixes random changes with
 * disturbances under a seed; the other two walk through the settings one by one in fixed, awkward
 * orders. They rely on agreed, which reads the service and holds both running apps against it, so
 * enough time has to pass before it is called. The second test leaves its last values in place,
 * and checkInAtNight builds on them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { AppUser } from '../../src/domain/account/appUser';
import type { AppSettings, FocusSettings, SyncedAppSettings } from '../../src/domain/settings/appSettings';
import { zoneClock } from '../../src/domain/time/zoneClock';
import type { Device } from './device';
import { appOf, type FocusWorld, withOpenApps } from './focus/world';
import { disturb, heal } from './run';

const MINUTE = 60_000;

/**
 * The mapped type demands a list for every synced setting, so a new one cannot be forgotten here.
 * Order matters: the first two values serve as the earlier and the later choice, and the last day
 * start, 330, is what checkInAtNight expects to find.
 */
const VALUES: { [Name in keyof SyncedAppSettings]-?: SyncedAppSettings[Name][] } = {
  preferredLanguage: ['en', 'de', 'ja', 'system'],
  timezone: ['Europe/Berlin', 'Asia/Tokyo', 'America/Denver'],
  dayStartMinute: [0, 180, 330],
  launchTab: ['home', 'chat', 'focus'],
  ttsVoice: ['coral', 'sage', 'verse'],
  autoStartBreaks: [true, false],
  autoStartFocus: [true, false],
  soundEnabled: [true, false],
  vibrationEnabled: [true, false],
};
const NAMES = Object.keys(VALUES) as (keyof SyncedAppSettings)[];

const set = (device: Device, change: Partial<AppSettings>) =>
  void appOf(device).settings().updateSyncedSettings(change);

/** What the service has a value for; both devices have to have the same. */
async function agreed({ phone, browser, service }: FocusWorld): Promise<Partial<SyncedAppSettings>> {
  const profile = await service.read<AppUser>('/api/auth/profile');
  const { settings } = await service.read<{ settings: FocusSettings }>('/api/focus/stats/today');
  const all: Partial<Record<string, unknown>> = { ...profile, ...settings };
  // Names that are null on the service are left out, so what a device holds for them is not
  // compared.
  const names = NAMES.filter((name) => all[name] !== null);
  const known = Object.fromEntries(names.map((name) => [name, all[name]]));
  for (const device of [phone, browser]) {
    assert.ok(device.app, `${device.name} runs`);
    const { settings: held, dirtySyncedKeys } = appOf(device).settings();
    assert.deepEqual(Object.fromEntries(names.map((name) => [name, held[name]])), known, device.name);
    assert.deepEqual(dirtySyncedKeys, {}, device.name);
  }
  return known;
}

const { SEED } = process.env;

for (const seed of SEED ? [Number(SEED)] : [1, 2, 3]) {
  test(`every setting is the same everywhere in the end, whatever goes wrong (seed ${seed})`, () =>
    withOpenApps(seed, async (world) => {
      const { phone, browser, random, time, service, diary } = world;
      // Counts only the settings that were made; rounds with a disturbance, or with a device that
      // is closed or unsettled, come on top of the 150.
      for (let changes = 0; changes < 150; ) {
        await time.pass(random.below(random.chance(0.8) ? 800 : MINUTE));
        const device = random.pick([phone, browser]) as Device;
        if (random.chance(0.25)) await disturb(device, service, time, random);
        else if (device.app && device.isSettled) {
          const name = random.pick(NAMES) ?? 'timezone';
          const change = { [name]: random.pick<unknown>(VALUES[name]) };
          diary.push(
            `${new Date(time.now).toISOString().slice(5, 23)} ${device.name} sets ${JSON.stringify(change)}`,
          );
          set(device, change);
          changes++;
        }
      }
      await heal([phone, browser], service, time);
      // One seed alone tells all that happened.
      if (SEED) console.log(diary.join('\n'));
      await agreed(world);
    }));
}

test('a setting that was changed offline, or while the other device was closed, arrives there', () =>
  withOpenApps(1, async (world) => {
    const { phone, browser, time } = world;
    for (const name of NAMES) {
      for (const [place, value] of VALUES[name].entries()) {
        // Phone and browser take turns by value: places 0 and 2 are set on the phone, place 1 on
        // the browser.
        const [here, elsewhere] = place % 2 ? [browser, phone] : [phone, browser];
        here.connect('none');
        elsewhere.killApp(0, 0);
        await time.pass(3000);
        set(here, { [name]: value });
        await time.pass(3000);
        // Closing before the connection returns means that the change has to outlive the app and
        // be sent after the next start.
        here.killApp(0, 0);
        await time.pass(1);
        here.connect('good');
        here.stayAlive();
        await time.pass(10_000);
        elsewhere.stayAlive();
        await time.pass(10_000);
        assert.equal((await agreed(world))[name], value, name);
      }
    }
    await checkInAtNight(world);
  }));

test('of two choices the later one counts everywhere, though the earlier one arrives last', () =>
  withOpenApps(1, async (world) => {
    const { phone, browser, time } = world;
    for (const name of NAMES) {
      const [earlier, later] = VALUES[name];
      phone.connect('none');
      set(phone, { [name]: earlier });
      // The phone's choice is a minute older but can reach the service only after the browser's,
      // so going by arrival would let the wrong one win.
      await time.pass(MINUTE);
      set(browser, { [name]: later });
      await time.pass(3000);
      phone.connect('good');
      await time.pass(30_000);
      assert.equal((await agreed(world))[name], later, name);
    }
  }));

/** With the day beginning at half past five, two o'clock belongs to the day before, on whichever device. */
async function checkInAtNight({ phone, browser, time }: FocusWorld): Promise<void> {
  const { timezone, dayStartMinute } = appOf(phone).settings().settings;
  assert.equal(dayStartMinute, 330);
  const night = zoneClock(time.now, timezone);
  const evening = night.toISOString().slice(0, 10);
  // Hour 26 rolls over to two o'clock of the next date; from 20:00 local time that is six hours
  // ahead.
  night.setUTCHours(26, 0, 0, 0);
  await time.pass(night.getTime() - zoneClock(time.now, timezone).getTime());
  for (const device of [phone, browser]) {
    device.stayAlive();
    device.setClock(0);
  }
  void appOf(phone).createHabit({ title: 'Read' });
  await time.pass(5000);
  void appOf(phone).logHabit(appOf(phone).habits()[0]?.id ?? 0);
  await time.pass(5000);
  for (const device of [phone, browser]) {
    void appOf(device).getHabits();
    await time.pass(5000);
    // 02:00 is minute 120, before 330, so the day key is still the date taken before the
    // roll-over.
    assert.equal(appOf(device).getCurrentHabitDayKey(), evening, device.name);
    assert.equal(appOf(device).habits()[0]?.recentDays?.[evening], 1, device.name);
  }
}
