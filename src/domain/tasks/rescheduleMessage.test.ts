import { i18n } from '@/i18n';
import { rescheduleMessage } from './rescheduleMessage';
import { makeTask } from './taskFixture';

test('the assistant hears of each overdue task, until when it was due and how much it matters', () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 17, 10) });
  const tasks = [
    makeTask({ title: 'Pay the rent', dueAtLocal: '2024-05-16 18:00:00', priority: 'URGENT' }),
    makeTask({ title: 'Rest', priority: 'HIGH' }),
  ];
  expect(rescheduleMessage(tasks, i18n.t.bind(i18n)).split('\n')).toEqual([
    expect.stringContaining('2 overdue tasks'),
    '',
    '• Pay the rent (5/16 18:00, Urgent)',
    '• Rest (, High Priority)',
  ]);
});
