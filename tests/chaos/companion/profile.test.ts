import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  type CustomProfile,
  PROFILE_FIELDS,
  type ProfileField,
} from '../../../src/domain/companion/knowledge';
import type { Device } from '../device';
import { heal } from '../run';
import { withTwoDevices } from '../twoDevices';

const { SEED } = process.env;
const WRITES = 80;
const ENTRY = new URL('./app.ts', import.meta.url);

/** A text that stands in an editor until the service has taken it. */
interface Editor {
  device: Device;
  text: string;
  isSaving: boolean;
}

for (const seed of SEED ? [Number(SEED)] : [1, 2, 3]) {
  test(`the last version of each text about oneself stays, whatever the lines do (seed ${seed})`, () =>
    withTwoDevices({ seed, entry: ENTRY }, async ({ devices, time, random, service, diary, note, open }) => {
      open();
      await time.pass(5000);
      const editors = new Map<ProfileField, Editor>();
      const written: Partial<Record<ProfileField, string>> = {};

      const save = (field: ProfileField, editor: Editor) => {
        const app = editor.device.app as typeof import('./app') | null;
        if (editor.isSaving || !app) return;
        editor.isSaving = true;
        app.saveProfileField(field, editor.text).then(
          () => {
            note(`${field} is “${editor.text}”`);
            written[field] = editor.text;
            editors.delete(field);
          },
          () => {
            editor.isSaving = false;
          },
        );
      };
      for (let writes = 0; writes < WRITES; ) {
        await time.pass(random.below(4000));
        for (const device of devices) {
          // An app that dies takes its screens with it, so this test leaves them alive.
          device.stayAlive();
          if (random.chance(0.2)) device.connect(random.pick(['good', 'bad', 'none'] as const) ?? 'good');
        }
        if (random.chance(0.02)) await restart();
        if (service.isUp) await compare();
        const field = random.pick(PROFILE_FIELDS) ?? 'whoAmI';
        const device = random.pick(devices) as Device;
        // Each text is changed by one device after the other, and different ones at the same time.
        if (!editors.has(field))
          editors.set(field, { device, text: `${device.name} ${++writes}`, isSaving: false });
        for (const [name, editor] of editors) if (random.chance(0.5)) save(name, editor);
      }
      await heal(devices, service, time);
      for (let tries = 0; tries < 10 && editors.size > 0; tries++) {
        for (const [name, editor] of editors) save(name, editor);
        await time.pass(10_000);
      }

      // One seed alone tells all that happened.
      if (SEED) console.log(diary.join('\n'));
      assert.equal(editors.size, 0, 'every text was taken in the end');
      await compare();

      /** What nobody is writing at the moment is as it was written last. */
      async function compare() {
        const held = await service.read<CustomProfile | null>('/api/auth/profile/custom');
        for (const field of PROFILE_FIELDS)
          if (!editors.has(field)) assert.equal(held?.[field] || undefined, written[field], field);
      }

      async function restart() {
        await service.goDown();
        time.after(random.below(20_000), () => service.comeBack());
      }
    }));
}
