import isEqual from 'fast-deep-equal';
import {
  type CheckinConfig,
  MOST_CHECKIN_HOURS,
  MOST_RITUAL_TIMES,
  type Ritual,
  type RitualInput,
  type SupervisionConfig,
} from '@/domain/home/ritual';
import { editOver } from '@/domain/records/listEdits';
import { sortedBy } from '@/domain/records/sortedBy';
import { checkinConfigService, ritualsService } from '@/services/home/rituals';
import { supervisionConfigService } from '@/services/home/supervision';
import { useRitualsStore } from '@/store/home/rituals';
import { whenReadBack } from '@/sync/readBack';
import { makeOnce } from '@/sync/sendOnce';
import { servedRecords } from '@/sync/servedRecords';

/** The rituals that the user wrote, the oldest first. Changes need the service: it alone knows whether there is room. */
export const rituals = servedRecords<Ritual>({
  storedAs: 'ritual-list-store',
  api: {
    async list() {
      const { rituals, quota } = await ritualsService.list();
      useRitualsStore.setState({ mostRituals: quota.max });
      return rituals;
    },
    get: ritualsService.get,
  },
  sort: (list) => sortedBy(list, () => []),
});

export const createRitual = (input: RitualInput, clientId: string): Promise<void> =>
  makeOnce('ritual', input, clientId, {
    create: ritualsService.create,
    onMade: (ritual) => rituals.takeIn([ritual]),
    update: updateRitual,
  });

type RitualChanges = Parameters<typeof ritualsService.update>[1];

/** `opened` is what the ritual's form was filled with. */
export const updateRitual = (id: number, changes: RitualChanges, opened?: RitualChanges) =>
  keep(overNewest(id, changes, opened).then((edit) => ritualsService.update(id, edit)));

/** Another device may have changed its times and days meanwhile; as long as there is room for all of them, all count. */
async function overNewest(id: number, changes: RitualChanges, opened?: RitualChanges) {
  if (!opened || !(changes.times || changes.weekdays)) return changes;
  const { times, weekdays } = await ritualsService.get(id);
  const served = { times, weekdays };
  const edit = editOver(changes, isSent(id, served) ? served : opened, served);
  if ((edit.times?.length ?? 0) > MOST_RITUAL_TIMES) edit.times = changes.times;
  sent.set(id, { ...served, ...edit });
  return edit;
}

/** What was sent last of a ritual, or of the check-ins: the service may have it although no answer came. */
const sent = new Map<number | 'checkins', object>();

const isSent = (id: number | 'checkins', served: object): boolean =>
  isEqual({ ...sent.get(id), ...served }, sent.get(id));

export async function deleteRitual(id: number): Promise<void> {
  await ritualsService.remove(id);
  await rituals.takeIn([], [id]);
}

async function keep(request: Promise<Ritual>): Promise<void> {
  await rituals.takeIn([await request]);
}

type Configs = { checkinConfig: CheckinConfig; supervisionConfig: SupervisionConfig };

export const loadCheckinConfig = () => load('checkinConfig', checkinConfigService.get);
const loadSupervisionConfig = () => load('supervisionConfig', supervisionConfigService.get);

/** Brings everything that the list of rituals shows. */
export const loadRituals = (): Promise<unknown> =>
  Promise.all([rituals.load(), loadCheckinConfig(), loadSupervisionConfig()]);

/** `opened` is what the form was filled with: another device may have changed the hours since. */
export const updateCheckinConfig = (changes: Partial<CheckinConfig>, opened?: Partial<CheckinConfig>) =>
  keepConfig('checkinConfig', hoursOverNewest(changes, opened).then(checkinConfigService.update));

async function hoursOverNewest(changes: Partial<CheckinConfig>, opened?: Partial<CheckinConfig>) {
  if (!opened || !changes.hours) return changes;
  const { hours } = await checkinConfigService.get();
  const over = editOver(changes, isSent('checkins', { hours }) ? { hours } : opened, { hours });
  const edit = (over.hours?.length ?? 0) > MOST_CHECKIN_HOURS ? changes : over;
  sent.set('checkins', edit);
  return edit;
}

export const updateSupervisionConfig = (changes: Partial<SupervisionConfig>) =>
  keepConfig('supervisionConfig', supervisionConfigService.update(changes));

/** An answer counts only while nothing newer has come since it was asked for. */
async function load<Name extends keyof Configs>(name: Name, ask: () => Promise<Configs[Name]>) {
  await whenReadBack(useRitualsStore);
  const held = useRitualsStore.getState()[name];
  const config = await ask();
  if (useRitualsStore.getState()[name] === held) useRitualsStore.setState({ [name]: config });
}

async function keepConfig<Name extends keyof Configs>(name: Name, change: Promise<Configs[Name]>) {
  useRitualsStore.setState({ [name]: await change });
}
