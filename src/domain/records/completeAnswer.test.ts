import { listAfterAnswer } from './completeAnswer';

const record = (
  id: number,
  stored: number,
  fields: { _isOptimistic?: boolean; clientUpdatedAt?: string } = {},
) => ({
  id,
  serverUpdatedAt: `2024-05-10T10:00:${stored}.000Z`,
  ...fields,
});
const mine = { _isOptimistic: true, clientUpdatedAt: '2024-05-10T11:00:00.000Z' };

test.each([
  [
    'what the service no longer has goes, also when it was stored last',
    [record(1, 10)],
    [record(1, 10), record(2, 20)],
    'same',
    [1],
  ],
  ['an empty answer empties the list', [], [record(1, 10)], 'same', []],
  [
    'what came by a pull since then stays',
    [record(1, 10)],
    [record(1, 10)],
    [record(1, 10), record(2, 20)],
    [2, 1],
  ],
  ['what was changed by a pull since then stays', [], [record(1, 10)], [record(1, 20)], [1]],
  ['what is not sent yet stays', [], [record(-5, 10, mine), record(1, 10, mine)], 'same', [-5, 1]],
  ['what was sent since then stays', [], [record(1, 10, mine)], [record(1, 20)], [1]],
  [
    'what went since then stays away',
    [record(1, 10), record(2, 10)],
    [record(1, 10), record(2, 10)],
    [record(1, 10)],
    [1],
  ],
  ['what went and was changed elsewhere comes back', [record(1, 20)], [record(1, 10)], [], [1]],
] as const)('%s', (_name, answer, whenAsked, now, expected) => {
  const held = now === 'same' ? whenAsked : now;
  const list = listAfterAnswer<ReturnType<typeof record>>(answer, whenAsked, held, (_, served) => served);
  expect(list.map(({ id }) => id)).toEqual(expected);
});

test('an answer that is older than the held record does not undo it', () => {
  const merge = jest.fn();
  expect(listAfterAnswer([record(1, 10)], [record(1, 10)], [record(1, 20)], merge)).toEqual([record(1, 20)]);
  expect(merge).not.toHaveBeenCalled();
});
