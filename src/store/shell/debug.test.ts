import { debugLog, diagnoseWith, useDebugStore } from './debug';

const store = () => useDebugStore.getState();

test('the log is written only in debug mode, bounded, and gone with it', () => {
  const diagnose = jest.fn(async () => {});
  diagnoseWith(diagnose);
  debugLog('Network', 'before');
  expect(store().logs).toEqual([]);

  store().enable();
  expect(diagnose).toHaveBeenCalledTimes(1);
  for (let count = 1; count <= 200; count++) debugLog('Network', `check ${count}`);
  expect(store().logs).toHaveLength(200);
  expect(store().logs[0]).toMatchObject({ id: '201', tag: 'Network', message: 'check 200' });

  store().disable();
  expect(store().logs).toEqual([]);
  store().enable();
  expect(store().logs).toMatchObject([{ id: '202', tag: 'System', message: 'Debug mode enabled' }]);
});
