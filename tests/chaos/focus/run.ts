import { chatDevice } from '../../../server/areas/chat/chatDevice';
import { type FocusMode, TIMER_CONFIGS } from '../../../src/domain/focus/focusRecords';
import type { App } from '../buildApp';
import type { Device } from '../device';
import type { Link } from '../network';
import type { AutoStarts } from './focusTab';
import { type Aim, PlainTimer } from './plainTimer';
import { appOf, type FocusApp, type FocusWorld, servedSessions, withOpenApps } from './world';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
/** Clocks that learn of each other over a bad line are a little apart. */
const TOLERANCE_SEC = 8;
/** Close to its end nobody knows what comes first, the end or the finger. */
const EDGE_MS = 15 * SECOND;
/** From the end of a break until the next session begins by itself. */
const NEXT_AFTER_MS = 2500;

/** What the other device does while one is in use. */
type Fate = 'open' | 'asleep' | 'offline' | 'killed';

/**
 * Somebody spends a day with the focus timer of two devices, one after the other; the one that rests may have lost its
 * network, sleep or have been ended by its phone. What the history says in the end is compared with a plain timer.
 */
export const runFocusChaos = (seed: number, rounds = 6): Promise<{ complaints: string[]; diary: string[] }> =>
  withOpenApps(seed, (world) => new FocusDay(world).live(rounds));

class FocusDay {
  private readonly complaints: string[] = [];
  private readonly timer = new PlainTimer(() => this.world.time.now);
  private readonly tabs = new Map<App, ReturnType<FocusApp['openFocusTab']>>();
  private readonly auto: AutoStarts;
  /** Ends that came by themselves. */
  private ends = 0;
  private notes = 0;

  constructor(private readonly world: FocusWorld) {
    const { random } = world;
    // What begins by itself needs somebody awake, so such a day is a quiet one.
    const isQuiet = random.chance(0.3);
    this.auto = {
      autoStartBreaks: isQuiet && random.chance(0.7),
      autoStartFocus: isQuiet && random.chance(0.7),
    };
  }

  async live(rounds: number) {
    const { phone, browser, time, diary } = this.world;
    for (const title of ['Tea', 'Taxes']) appOf(phone).addTask({ title });
    await this.done(appOf(phone).createHabit({ title: 'Read' }));
    await time.pass(MINUTE);
    for (const device of [phone, browser]) {
      device.keepsClock = true;
      this.tabOf(device);
    }
    for (let round = 0; round < rounds && this.complaints.length === 0; round++) await this.liveRound(round);
    if (this.complaints.length === 0) await this.compareHistories();
    return { complaints: this.complaints, diary };
  }

  private get isQuiet(): boolean {
    return this.auto.autoStartBreaks || this.auto.autoStartFocus;
  }

  private async liveRound(round: number): Promise<void> {
    const { phone, browser, random, time } = this.world;
    const [used, other] = random.chance(0.5) ? [phone, browser] : [browser, phone];
    const link: Link = this.isQuiet ? 'good' : random.weighted({ good: 4, bad: 2, none: 3 });
    const fates: Partial<Record<Fate, number>> =
      link === 'good' ? { open: 4, asleep: 2, offline: 2, killed: 1 } : { asleep: 2, offline: 1 };
    const fate = this.isQuiet ? 'open' : random.weighted(fates);
    this.say(`--- round ${round}: ${used.name} is used, link ${link}; ${other.name} is ${fate}`);
    if (fate === 'killed') other.killApp(0, 0);
    else if (fate !== 'open') {
      other.connect('none');
      other.sleep();
    }
    used.connect(link);
    const shakes = this.shakes();
    const { ends } = this;
    let isSmooth = link === 'good' && fate === 'open';
    for (let deeds = 1 + random.below(4); deeds > 0 && this.complaints.length === 0; deeds--) {
      await this.act(used, link === 'good');
      await time.pass(2 * SECOND + random.below(random.chance(0.2) ? 35 * MINUTE : 6 * MINUTE));
      if (!this.isQuiet && random.chance(0.15)) {
        isSmooth = false;
        await this.disturb(used);
      }
    }

    used.connect('good');
    await time.pass(90 * SECOND);
    if (fate === 'asleep' || fate === 'offline') {
      other.wake();
      await time.pass(fate === 'asleep' ? 3 * SECOND : 100);
      other.connect('good');
    }
    if (!other.app) await time.pass(45 * SECOND);
    for (const device of [phone, browser]) this.tabOf(device);
    await time.pass(MINUTE);
    await this.settle();
    await this.compareClocks(`after round ${round}`);
    const heard = this.shakes().map((count, at) => count - (shakes[at] ?? 0));
    const rung = this.ends - ends;
    if (isSmooth && heard.some((count) => count !== rung)) {
      this.complaints.push(`${rung} ends were heard ${heard} times on phone and browser`);
    }
  }

  private async act(device: Device, isOnline: boolean): Promise<void> {
    const { timer } = this;
    const { random, time } = this.world;
    const tab = this.tabOf(device);
    await time.pass(2 * SECOND);
    await this.settle();
    if (tab.asks()) {
      if (random.chance(0.6)) return this.note(device);
      this.say(`${device.name} says nothing of it`);
      tab.skip();
      await time.pass(SECOND);
      if (this.auto.autoStartBreaks && !timer.session)
        this.startAfterwards('shortBreak', time.now - SECOND / 2);
      return;
    }
    const { timerState } = appOf(device).timer();
    if (timerState !== this.state()) {
      this.complaints.push(`${device.name} shows ${timerState} before a step, true is ${this.state()}`);
      return;
    }
    if (random.chance(0.25)) return this.choose(device);
    const { session } = timer;
    if (!session) return this.start(device);
    const deed = random.weighted({
      toggle: 5,
      finish: 4,
      // It needs the service.
      reset: isOnline ? 2 : 0,
      chat: isOnline && session.mode === 'focus' ? 1 : 0,
    });
    if (deed === 'chat') return this.ask(session.since === null ? 'resume' : 'pause');
    this.say(`${device.name}: ${deed} (${session.mode})`);
    const { actions } = appOf(device).timer();
    if (deed === 'toggle') {
      void (session.since === null ? actions.startTimer() : actions.pauseTimer());
      timer.toggle();
    } else if (deed === 'reset') {
      await this.done(actions.resetTimer());
      timer.reset();
    } else {
      tab.end();
      const { mode } = session;
      timer.finish();
      if (mode === 'shortBreak' && this.auto.autoStartFocus) {
        this.startAfterwards('focus', time.now + NEXT_AFTER_MS);
        await time.pass(2 * NEXT_AFTER_MS);
      }
    }
  }

  private start(device: Device): void {
    const { random } = this.world;
    const mode = random.pick<FocusMode>(['focus', 'focus', 'countup', 'shortBreak']) as FocusMode;
    const chosen = mode === 'countup' ? 0 : (random.pick([0, 300, 900, 2400]) as number);
    const aim = this.aimOf(device);
    this.say(`${device.name} starts ${mode} ${chosen} for ${aim.task ?? aim.habit}`);
    this.tabOf(device).start(mode, chosen);
    const seconds = chosen || TIMER_CONFIGS[mode].duration;
    this.timer.start(mode, mode === 'countup' ? null : seconds * SECOND, aim);
  }

  private startAfterwards(mode: FocusMode, since: number): void {
    this.timer.start(mode, TIMER_CONFIGS[mode].duration * SECOND, this.aimOf(this.world.phone), since);
  }

  private async choose(device: Device): Promise<void> {
    const title = this.world.random.pick(['Tea', 'Taxes', 'Read', null]) ?? null;
    this.say(`${device.name} chooses ${title}`);
    const app = appOf(device);
    const { actions } = app.timer();
    const { habit } = this.aimOf(device);
    const named = <One extends { title: string }>(list: readonly One[]) =>
      list.find((one) => one.title === title) ?? null;
    const isHabit = title === 'Read';
    this.timer.aimAt(isHabit ? { task: null, habit: title } : { task: title, habit });
    await this.done(
      isHabit ? actions.selectHabit(named(app.habits())) : actions.selectTask(named(app.openTasks())),
    );
  }

  private async ask(command: 'pause' | 'resume'): Promise<void> {
    const { service } = this.world;
    this.say(`the assistant hears: ${command} the timer`);
    await (await chatDevice(service.running, service.account)).say(`${command} the timer`);
    this.timer.toggle();
  }

  private note(device: Device): void {
    const text = `note ${++this.notes}`;
    this.say(`${device.name} writes ${text}`);
    this.tabOf(device).answer(text);
    this.timer.note(text);
  }

  private async disturb(device: Device): Promise<void> {
    const { random, time } = this.world;
    const what = random.pick(['is ended', 'sleeps', 'gets another time']);
    this.say(`${device.name} ${what}`);
    if (what === 'is ended') {
      device.killApp(0, 0);
      await time.pass(45 * SECOND);
    } else if (what === 'sleeps') {
      device.sleep();
      await time.pass(random.below(20 * MINUTE));
      device.wake();
    } else {
      device.setClock(device.aheadMs - random.below(10) * MINUTE);
    }
    // Who wakes after an end asks the service for some seconds, before their own word counts.
    await time.pass((what === 'sleeps' ? 12 : 3) * SECOND);
  }

  /** Lets ends that are close come, and writes down those that have. */
  private async settle(): Promise<void> {
    const { timer } = this;
    const { time } = this.world;
    for (let end = timer.endsAt; end < time.now + EDGE_MS; end = timer.endsAt) {
      const passed = time.now - end;
      if (passed < EDGE_MS) await time.pass(EDGE_MS - passed);
      const mode = timer.session?.mode;
      this.say(`(the time of ${mode} was up at ${new Date(end).toISOString().slice(11, 19)})`);
      this.ends++;
      timer.finish(end);
      if (mode === 'shortBreak' && this.auto.autoStartFocus)
        this.startAfterwards('focus', end + NEXT_AFTER_MS);
    }
  }

  private state(): string {
    const { session } = this.timer;
    if (!session) return 'idle';
    return session.since === null ? 'paused' : 'running';
  }

  private aimOf(device: Device): Aim {
    const { currentTask, currentHabit } = appOf(device).timer();
    return { task: currentTask?.title ?? null, habit: currentHabit?.title ?? null };
  }

  private async compareClocks(when: string): Promise<void> {
    const { session, ranMs, unanswered } = this.timer;
    const { phone, browser, service } = this.world;
    const expected = this.state();
    const complain = (text: string) => this.complaints.push(`${when}: ${text}`);
    for (const device of [phone, browser]) {
      const { timerState, timeLeft, activeSessionConflictAt } = appOf(device).timer();
      if (this.isQuiet && activeSessionConflictAt) complain(`${device.name} warns of its own session`);
      if (timerState !== expected) complain(`${device.name} shows ${timerState}, true is ${expected}`);
      else if (session) {
        const shown = (session.plannedMs === null ? ranMs : session.plannedMs - ranMs) / SECOND;
        if (Math.abs(shown - timeLeft) > TOLERANCE_SEC)
          complain(`${device.name} shows ${timeLeft} s, not ${shown}`);
        const { task } = this.aimOf(device);
        if (task !== session.task) complain(`${device.name} works on ${task}, true is ${session.task}`);
      }
      if (this.tabOf(device).asks() && !unanswered) complain(`${device.name} still asks what was done`);
    }
    const told = await service.read<{ session: { status: string } | null }>('/api/focus/context');
    const status = (told.session?.status ?? 'idle').toLowerCase();
    if (status !== expected) complain(`the service has ${status}, true is ${expected}`);
  }

  private async compareHistories(): Promise<void> {
    const { phone, browser, service, time } = this.world;
    for (const device of [phone, browser]) {
      void appOf(device).pullSessions();
      await time.pass(5 * SECOND);
    }
    const served = (await servedSessions(service)).sort((a, b) =>
      (a.finishedAt ?? '').localeCompare(b.finishedAt ?? ''),
    );
    const found = served.map((one) => ({
      sec: one.elapsedSec,
      end: Date.parse(one.finishedAt ?? ''),
      text: [one.taskTitle ?? one.habitTitle, one.summary].join(': '),
    }));
    const wanted = this.timer.history
      .filter(({ ms }) => ms >= SECOND)
      .map(({ ms, end, task, habit, note }) => ({
        sec: ms / SECOND,
        end,
        text: [task ?? habit, note].join(': '),
      }));
    const isRight = found.every(({ sec, end, text }, at) => {
      const truth = wanted[at];
      const isClose = (one: number, other = 0) => Math.abs(one - other) <= TOLERANCE_SEC;
      return text === truth?.text && isClose(sec, truth.sec) && isClose(end / SECOND, truth.end / SECOND);
    });
    if (!isRight || found.length !== wanted.length) {
      const tell = (list: typeof found) =>
        list.map(
          ({ sec, end, text }) => `  ${Math.round(sec)} s until ${new Date(end).toISOString()}, ${text}`,
        );
      this.complaints.push(['The history says', ...tell(found), 'true is', ...tell(wanted)].join('\n'));
    }
    const lineOf = ({
      id,
      elapsedSec,
      summary,
    }: {
      id: number;
      elapsedSec: number;
      summary?: string | null;
    }) => `${id}: ${elapsedSec} s, ${summary}`;
    const told = served.map(lineOf).sort().join();
    for (const device of [phone, browser]) {
      const held = appOf(device).history().map(lineOf).sort().join();
      if (held !== told) this.complaints.push(`${device.name} holds ${held}, the service ${told}`);
    }
  }

  private tabOf(device: Device): ReturnType<FocusApp['openFocusTab']> {
    const app = device.app as App;
    const tab = this.tabs.get(app) ?? appOf(device).openFocusTab(this.auto);
    this.tabs.set(app, tab);
    return tab;
  }

  private shakes(): number[] {
    const { diary } = this.world;
    return ['phone', 'browser'].map(
      (name) => diary.filter((line) => line.endsWith(`${name}: shakes`)).length,
    );
  }

  /** Its disk and its network take some time. */
  private async done(work: Promise<unknown>): Promise<void> {
    const { time } = this.world;
    let isOver = false;
    const end = () => {
      isOver = true;
    };
    work.then(end, end);
    for (let waits = 0; !isOver && waits < 3000; waits++) await time.pass(100);
    if (!isOver) this.complaints.push('it never ends');
  }

  private say(text: string): void {
    this.world.note(`*** ${text}`);
  }
}
