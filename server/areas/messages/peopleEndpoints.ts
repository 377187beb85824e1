import { z } from 'zod';
import type { Service } from '../../core/area';
import { type Endpoint, endpoint, gone } from '../../core/endpoint';

interface Person {
  id: string;
  nickname: string;
  email: string;
  avatarUrl: string | null;
}

/** How people find each other, and what they learn of each other. */
export function peopleEndpoints({ db }: Service): Endpoint[] {
  const search = db.prepare<[object], Person>(`
    SELECT id, name AS nickname, email, image AS avatarUrl FROM user
    WHERE id != @userId AND (mentions(name, @text) OR email = @address)
    ORDER BY email != @address, name, id LIMIT 20`);
  const find = db.prepare<[object], Omit<Person, 'email'>>(`
    SELECT id, name AS nickname, image AS avatarUrl FROM user
    WHERE id = @id AND EXISTS (
      SELECT 1 FROM direct_chats
      WHERE (user_id, other_id) IN (VALUES (@userId, @id), (@id, @userId)))`);
  return [
    endpoint({
      method: 'GET',
      path: '/api/users/search',
      query: z.object({ q: z.string().max(200) }),
      handle({ user, query }) {
        const text = query.q.trim();
        if (!text) return { users: [] };
        const found = search.all({ userId: user.id, text, address: text.toLowerCase() });
        return { users: found.map(({ email, ...person }) => ({ ...person, emailHint: hintOf(email) })) };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/api/users/:id',
      params: z.object({ id: z.string() }),
      handle({ user, params: { id } }) {
        // Who somebody is, only those learn who write with them.
        const person = find.get({ userId: user.id, id });
        if (!person) throw gone();
        return { user: person };
      },
    }),
  ];
}

/** Tells two people of one name apart for those who know the address. */
const hintOf = (email: string) => `${email[0]}…${email.slice(email.lastIndexOf('@'))}`;
