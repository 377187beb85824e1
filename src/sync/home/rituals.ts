import type { CheckinConfig, Ritual, RitualInput, SupervisionConfig } from '@/domain/home/ritual';
import { sortedBy } from '@/domain/records/sortedBy';
import { checkinConfigService, ritualsService } from '@/services/home/rituals';
import { supervisionConfigService } from '@/services/home/supervision';
import { useRitualsStore } from '@/store/home/rituals';
import { whenReadBack } from '@/sync/readBack';
import { makeOnce } from '@/sync/sendOnce';
import { servedRecords } from '@/sync/servedRecords';
import { usersWork } from '@/sync/usersWork';

/** The rituals that the user wrote, the oldest first. Changes need the service: it alone knows whether there is room. */
export const rituals = servedRecords<Ritual>({
  storedAs: 'ritual-list-store',
  api: {
    async list() {
      const isStillThere = usersWork();
      const { rituals, quota } = await ritualsService.list();
      if (isStillThere()) useRitualsStore.setState({ mostRituals: quota.max });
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

export const updateRitual = (id: number, changes: Parameters<typeof ritualsService.update>[1]) =>
  keep(ritualsService.update(id, changes));

export async function deleteRitual(id: number): Promise<void> {
  const isStillThere = usersWork();
  await ritualsService.remove(id);
  if (isStillThere()) await rituals.takeIn([], [id]);
}

async function keep(request: Promise<Ritual>): Promise<void> {
  const isStillThere = usersWork();
  const ritual = await request;
  if (isStillThere()) await rituals.takeIn([ritual]);
}

type Configs = { checkinConfig: CheckinConfig; supervisionConfig: SupervisionConfig };

export const loadCheckinConfig = () => load('checkinConfig', checkinConfigService.get);
const loadSupervisionConfig = () => load('supervisionConfig', supervisionConfigService.get);

/** Brings everything that the list of rituals shows. */
export const loadRituals = (): Promise<unknown> =>
  Promise.all([rituals.load(), loadCheckinConfig(), loadSupervisionConfig()]);

export const updateCheckinConfig = (changes: Partial<CheckinConfig>) =>
  keepConfig('checkinConfig', checkinConfigService.update(changes));

export const updateSupervisionConfig = (changes: Partial<SupervisionConfig>) =>
  keepConfig('supervisionConfig', supervisionConfigService.update(changes));

/** An answer counts only while nothing newer has come since it was asked for. */
async function load<Name extends keyof Configs>(name: Name, ask: () => Promise<Configs[Name]>) {
  await whenReadBack(useRitualsStore);
  const held = useRitualsStore.getState()[name];
  const isStillThere = usersWork();
  const config = await ask();
  if (isStillThere() && useRitualsStore.getState()[name] === held)
    useRitualsStore.setState({ [name]: config });
}

async function keepConfig<Name extends keyof Configs>(name: Name, change: Promise<Configs[Name]>) {
  const isStillThere = usersWork();
  const config = await change;
  if (isStillThere()) useRitualsStore.setState({ [name]: config });
}
