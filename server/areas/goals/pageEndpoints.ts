import { z } from 'zod';
import { DESCRIPTION_LENGTH, TITLE_LENGTH } from '../../../src/domain/goals/goal';
import { PAGE_LENGTH } from '../../../src/domain/goals/page';
import { CHANGED_ELSEWHERE, type Endpoint, endpoint, refuse } from '../../core/endpoint';
import { listOf, recordId } from '../../core/input';
import { unknownRecord } from '../../core/simpleRecords';
import type { PageActions } from './pageActions';

const params = z.object({ id: recordId });
const PATH = '/api/pages';

const patch = z.object({
  title: z.string().trim().min(1).max(TITLE_LENGTH).optional(),
  content: z.string().max(PAGE_LENGTH).optional(),
  status: z.enum(['DRAFT', 'ACTIVE', 'COMPLETED', 'ARCHIVED']).optional(),
  tracked: z.boolean().optional(),
  tasks: listOf(
    z.object({
      id: z.string().min(1).max(50),
      title: z.string().trim().min(1).max(DESCRIPTION_LENGTH).optional(),
      isDone: z.boolean().optional(),
      isRemoved: z.literal(true).optional(),
    }),
  ).optional(),
  expectedVersion: z.int().optional(),
});

export function pageEndpoints(actions: PageActions): Endpoint[] {
  const find = (userId: string, id: number) => actions.find(userId, id) ?? unknownRecord();
  return [
    endpoint({
      method: 'GET',
      path: PATH,
      query: z.object({ includeArchived: z.enum(['true', 'false']).default('false') }),
      handle: ({ user, query }) => actions.list(user.id, query.includeArchived === 'true'),
    }),
    endpoint({
      method: 'GET',
      path: `${PATH}/:id`,
      params,
      handle: ({ user, params }) => find(user.id, params.id),
    }),
    endpoint({
      method: 'PATCH',
      path: `${PATH}/:id`,
      params,
      body: patch,
      handle({ user, params, body: { expectedVersion, ...changes } }) {
        const page = find(user.id, params.id);
        if (expectedVersion !== undefined && expectedVersion !== page.version) {
          throw refuse(409, CHANGED_ELSEWHERE);
        }
        return actions.change(user.id, page, changes);
      },
    }),
    endpoint({
      method: 'DELETE',
      path: `${PATH}/:id`,
      params,
      handle({ user, params }) {
        find(user.id, params.id);
        actions.remove(user.id, params.id);
      },
    }),
  ];
}
