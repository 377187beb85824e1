import { filterTasksOffline, paginateTasksOffline, sortTasksOffline } from './offlineTasks';
import type { Task } from './task';
import { makeTask } from './taskFixture';
import { buildFilterCacheKey, getTaskFilterType, normalizeStatuses, type TaskQuery } from './taskQuery';

const now = new Date(2024, 4, 10, 12);
const week = {
  isDueToday: false,
  wasCompletedToday: false,
  isDueThisWeek: true,
  wasCompletedThisWeek: false,
};

const TASKS: Task[] = [
  makeTask({ id: 1, title: 'Buy milk', dueAtLocal: '2024-05-10 23:59:59', priority: 'HIGH' }),
  makeTask({ id: 2, description: 'MILK again', dueAtLocal: '2024-05-09 09:00:00' }),
  makeTask({ id: 3, dueAtLocal: '2024-05-09 09:00:00', status: 'COMPLETED' }),
  makeTask({ id: 4, status: 'COMPLETED', completedAtLocal: '2024-05-10 00:00:00' }),
  makeTask({ id: 5, parentId: 1 }),
  makeTask({ id: 6, timeCategory: week }),
  makeTask({ id: 7, startAtLocal: '2024-04-20 09:00:00' }),
];

test.each<[TaskQuery, number[]]>([
  [{}, [1, 2, 3, 4, 5, 6, 7]],
  [{ parentId: null, status: ' pending ,CANCELLED' }, [1, 2, 6, 7]],
  [{ parentId: 1 }, [5]],
  [{ search: 'milk' }, [1, 2]],
  [{ search: 'milk ' }, [2]],
  [{ priority: 'HIGH' }, [1]],
  [{ dueAt: '2024-05-09' }, [2, 3]],
  [{ dueAt: 'soon' }, []],
  [{ dueAtRange: '2024-05-10,2024-05-10' }, [1]],
  [{ dueAtRange: '2024-05-10,soon' }, [1, 2, 3, 4, 5, 6, 7]],
  [{ todayDate: '2024-05-10' }, [1, 2, 4]],
  [{ timeRange: 'this_week' }, [1, 2, 3, 4]],
  [{ timeRange: 'recent_7_days' }, [1, 2, 3, 4]],
  [{ timeRange: 'recent_30_days' }, [1, 2, 3, 4, 7]],
  [{ timeRange: 'this_month', status: 'COMPLETED' }, [3, 4]],
])('offline, %j finds %j', (query, ids) => {
  expect(filterTasksOffline(TASKS, query, now).map(({ id }) => id)).toEqual(ids);
});

test('undated tasks come last ascending, first descending, and keep their order', () => {
  const ids = (order?: 'asc' | 'desc') => sortTasksOffline(TASKS, 'dueAt', order).map(({ id }) => id);
  expect(ids()).toEqual([2, 3, 1, 4, 5, 6, 7]);
  expect(ids('desc')).toEqual([4, 5, 6, 7, 1, 2, 3]);
  expect(sortTasksOffline(TASKS, 'priority', 'desc')[0]?.id).toBe(1);
  expect(sortTasksOffline(TASKS)).toBe(TASKS);
});

test('pages', () => {
  const tasks = Array.from({ length: 45 }, (_, index) => makeTask({ id: index + 1 }));
  const page = (number: number) => {
    const { pageItems, hasMore } = paginateTasksOffline(tasks, number, 20);
    return [pageItems[0]?.id, pageItems.length, hasMore];
  };
  expect([page(0), page(2), page(3), page(4)]).toEqual([
    [1, 20, true],
    [21, 20, true],
    [41, 5, false],
    [undefined, 0, false],
  ]);
});

test.each<[TaskQuery, string, string | null]>([
  [{ status: 'COMPLETED,CANCELLED' }, 'COMPLETED', 'status_COMPLETED_CANCELLED'],
  [{ status: 'CANCELLED' }, 'CANCELLED', 'status_CANCELLED'],
  [{ status: 'pending,in_progress' }, 'ALL', 'status_PENDING_IN_PROGRESS'],
  [{ status: 'PENDING,COMPLETED' }, 'ALL', 'status_PENDING_COMPLETED'],
  [{ status: '' }, 'ALL', null],
  [{ isRecurring: true, todayDate: '2024-05-01' }, 'RECURRING', 'today_2024-05-01_default'],
  [{ todayDate: '2024-05-01', todayTimezone: 'Asia/Tokyo' }, 'TODAY', 'today_2024-05-01_Asia_Tokyo'],
  [{ timeRange: 'this_week' }, 'THIS_WEEK', 'time_this_week_default'],
  [{ timeRange: 'this_month' }, 'ALL', 'time_this_month_default'],
  [{ parentId: 7, status: 'PENDING' }, 'PENDING', null],
])('the query %j is of type %s and kept as %s', (query, type, key) => {
  expect([getTaskFilterType(query), buildFilterCacheKey(query)]).toEqual([type, key]);
});

test('statuses are read leniently', () => {
  expect(normalizeStatuses('pending, Completed ,foo,PENDING')).toEqual(['PENDING', 'COMPLETED']);
});
