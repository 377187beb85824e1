/** @jest-environment node */
import { runInNewContext } from 'node:vm';

const { serializer } = jest.requireActual('../../metro.config');

test('each module is found by its id, also when another bundle has taken some of the ids', async () => {
  const ids = [3, 6, 9, 17, 18, 40];
  const module = (id: number) => ({
    path: `/${id}`,
    dependencies: new Map(),
    output: [{ type: 'js/module', data: { code: `__d(function(){},${id});`, lineCount: 1, map: [] } }],
    getSource: () => Buffer.from(''),
  });
  const bundle = await serializer.customSerializer(
    '/3',
    [],
    {
      dependencies: new Map(ids.map((id) => [`/${id}`, module(id)])),
      transformOptions: { platform: 'android', dev: false },
    },
    {
      createModuleId: (path: string) => Number(path.slice(1)),
      processModuleFilter: () => true,
      shouldAddToIgnoreList: () => false,
      runBeforeMainModule: [],
      projectRoot: '/',
      serverRoot: '/',
    },
  );
  const found = new Set<number>();
  const lateModules: (() => void)[] = [];
  runInNewContext(bundle.code, { lateModules, __d: (_: unknown, id: number) => found.add(id) });
  for (const id of ids) {
    if (!found.has(id)) lateModules[id >> 3]?.();
    expect(found).toContain(id);
  }
});
