/*
 * Serves the first steps of a new user: reading and saving progress, finishing, and creating a
 * first task, whole or broken into steps. Progress, tags and language live in the profiles table,
 * while the nickname goes through the account records. The statements are prepared once, when the
 * endpoints are built, and shared by the handlers. Finishing also delivers the makers' news as
 * read, and both ways of creating a task push an update that carries the task's id.
 */
import { z } from 'zod';
import { pushes } from '../../src/domain/socket/protocol';
import { clock } from '../../src/platform/clock';
import { accountRecords, LANGUAGE_IDS, LONGEST_NAME } from '../auth/accountRecord';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';
import type { ChatLanguage } from './chat/understanding/languageOf';
import { makersMessages } from './messages/makersMessages';
import { NEWS } from './messages/news';
import { breakDown } from './tasks/breakdown/breakDown';
import { breakdownLog } from './tasks/breakdown/breakdownLog';
import { breakdownMode } from './tasks/breakdownEndpoint';
import { newTask } from './tasks/taskInput';
import type { StoredTask } from './tasks/taskStore';
import { taskWriter } from './tasks/taskWriter';

/**
 * The step of somebody who has finished. It is also the highest one that can be saved, so step/5
 * is accepted and step/6 refused.
 */
const DONE = 5;

export const onboarding: Area = {
  name: 'onboarding',
  endpoints(service) {
    const { db } = service;
    const records = accountRecords(db);
    const { deliver } = makersMessages(service);
    const tasks = taskWriter({ db });
    const noteBreakdown = breakdownLog(db);
    const findTags = db.prepare<[string], { tags: string }>(
      'SELECT onboarding_tags AS tags FROM profiles WHERE user_id = ?',
    );
    const saveTags = db.prepare('UPDATE profiles SET onboarding_tags = ? WHERE user_id = ?');
    const saveStep = db.prepare('UPDATE profiles SET onboarding_step = ? WHERE user_id = ?');
    const touch = db.prepare('UPDATE user SET updatedAt = ? WHERE id = ?');
    // coalesce keeps a language that the profile already has; the one sent here fills only an
    // empty column.
    const complete = db.prepare(`
      UPDATE profiles SET onboarding_completed = 1, onboarding_step = ${DONE},
        preferred_language = coalesce(preferred_language, ?)
      WHERE user_id = ?`);

    return [
      endpoint({
        method: 'GET',
        path: '/api/onboarding/status',
        // A missing profile row and empty tags both read as '[]', so the app gets a list in either
        // case.
        handle({ user }) {
          const { onboardingCompleted, onboardingStep, nickname } = records.read(user.id);
          const onboardingTags = JSON.parse(findTags.get(user.id)?.tags ?? '[]');
          return { onboardingCompleted, currentStep: onboardingStep, onboardingTags, nickname };
        },
      }),
      endpoint({
        method: 'PUT',
        path: '/api/onboarding/step/:step',
        params: z.object({ step: z.coerce.number().int().min(0).max(DONE) }),
        body: z.object({
          nickname: z.string().trim().max(LONGEST_NAME).optional(),
          onboardingTags: z.array(z.string().max(50)).max(20).optional(),
        }),
        // A nickname that is empty after trimming is falsy and leaves the name alone, while an
        // empty list of tags is truthy and clears the saved ones. The name is read back, so the
        // answer holds what is stored and not what was sent.
        handle({ user, params, body }) {
          saveStep.run(params.step, user.id);
          if (body.nickname) records.rename(user.id, body.nickname);
          if (body.onboardingTags) saveTags.run(JSON.stringify(body.onboardingTags), user.id);
          touch.run(new Date(clock.now()).toISOString(), user.id);
          return { nickname: records.read(user.id).nickname };
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/onboarding/complete',
        body: z.object({
          preferredLanguage: z.string().optional(),
          skippedAtStep: z.number().int().optional(),
        }),
        handle({ user, body }) {
          records.read(user.id);
          // A missing or unknown language doesn't fail the request: safeParse then has no data,
          // null is passed, and coalesce leaves the column as it was.
          complete.run(z.enum(LANGUAGE_IDS).safeParse(body.preferredLanguage).data ?? null, user.id);
          // The newest stands on top, though all of them come now. None of them is new to who has just come, who has no
          // year to look back on either.
          for (const [place, news] of NEWS.entries())
            if (news.linkUrl !== '/year-review')
              deliver(user.id, news, { at: clock.now() - place, isRead: true });
          touch.run(new Date(clock.now()).toISOString(), user.id);
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/onboarding/task',
        body: newTask.pick({ title: true, description: true }),
        handle({ user, body, push }) {
          const { id, title } = tasks.create(user.id, body);
          push(pushes.taskUpdate, { payload: { event: 'created', taskId: id } });
          return { task: { id, title } };
        },
      }),
      endpoint({
        method: 'POST',
        path: '/api/onboarding/decompose-task',
        body: newTask
          .pick({ title: true })
          .extend({ language: z.enum(LANGUAGE_IDS).catch('en'), mode: breakdownMode }),
        // The parent is created first because each step needs its id as parentId. The steps are
        // created in the order breakDown gave them, and the answer keeps that order. A single push
        // names the parent alone, however many steps there are. An unknown language has already
        // become 'en' in the schema.
        handle({ user, body: { title, language, mode }, push }) {
          const { steps, tip, message } = breakDown(title, mode, language as ChatLanguage);
          const task = tasks.create(user.id, { title });
          const made = steps.map((step) => tasks.create(user.id, { title: step, parentId: task.id }));
          noteBreakdown(user.id);
          push(pushes.taskUpdate, { payload: { event: 'created', taskId: task.id } });
          return { parentTask: shown(task), subtasks: made.map(shown), coachTip: tip, chatMessage: message };
        },
      }),
    ];
  },
};

/**
 * Cuts a stored task down to four fields, so a further field of StoredTask isn't sent until it is
 * named here.
 */
const shown = ({ id, title, description, status }: StoredTask) => ({ id, title, description, status });
