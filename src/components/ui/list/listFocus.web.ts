import { answerFocus, watchFocus } from '@/browser/focusPlace.web';
import { clock } from '@/platform/clock';
import { sortRows } from './sortRows.web';

const SETTLED_AFTER_MS = 200;
const ROW = '[data-index]';
const CONTROLS = '[tabindex]:not([tabindex="-1"]), input, textarea';

interface Place {
  control: HTMLElement;
  /** Of the record in whose row it stands. */
  key: string | undefined;
  index: number;
  /** Which of the row's controls it is. */
  position: number;
}

/**
 * Keeps the keyboard's focus at its place in a list. When its row has gone, or moved out of sight, the focus goes to
 * the row that came in its place, and the list doesn't scroll after it. A dialog that closes gives the focus back to
 * an element that may belong to another record by then.
 */
export class ListFocus {
  keyAt: (index: number) => string | undefined = () => undefined;

  private list: HTMLElement | null = null;
  private last: Place | null = null;
  private scrolledTo = 0;
  private isMovedByUser = false;
  private isInDialog = false;
  private timer: ReturnType<typeof clock.setTimeout> | null = null;
  private stopAnswering = () => {};

  /** Nothing, once the list is gone. */
  watch(list: HTMLElement | undefined): void {
    this.stopWatching();
    if (!list) return;
    this.list = list;
    this.scrolledTo = list.scrollTop;
    list.addEventListener('scroll', this.noteScroll, { passive: true });
    list.addEventListener('focusin', this.followFocus);
    document.addEventListener('focusin', this.noteDialog);
    document.addEventListener('keydown', this.noteUser, true);
    document.addEventListener('mousedown', this.noteUser, true);
    this.stopAnswering = answerFocus('list', this.inPlaceOfGone);
  }

  private stopWatching(): void {
    clock.clearTimeout(this.timer);
    this.stopAnswering();
    this.list?.removeEventListener('scroll', this.noteScroll);
    this.list?.removeEventListener('focusin', this.followFocus);
    document.removeEventListener('focusin', this.noteDialog);
    document.removeEventListener('keydown', this.noteUser, true);
    document.removeEventListener('mousedown', this.noteUser, true);
    this.list = null;
  }

  private readonly noteScroll = () => {
    this.scrolledTo = this.list?.scrollTop ?? 0;
  };

  /** The browser moves the focus right after these, before anything else runs. */
  private readonly noteUser = (event: Event) => {
    if (event instanceof KeyboardEvent && event.key !== 'Tab' && !event.key.startsWith('Arrow')) return;
    this.isMovedByUser = true;
    clock.setTimeout(() => {
      this.isMovedByUser = false;
    }, 0);
  };

  /** Hears of the focus after the list has. */
  private readonly noteDialog = ({ target }: FocusEvent) => {
    this.isInDialog = (target as Element).closest('[aria-modal=true]') !== null;
    // Behind another screen it waits for its user's return: its record may be deleted there.
    if (!this.isInDialog && this.list?.checkVisibility() && !this.list.contains(target as Element))
      this.last = null;
  };

  private readonly followFocus = (event: FocusEvent) => {
    const control = event.target as HTMLElement;
    // A screen reader moves the focus without a key. A dialog gives it back to what had it when the dialog began to
    // open, and the focus may have moved on with its task since.
    if (this.isMovedByUser || !this.isInDialog || !this.last) this.last = this.placeOf(control);
    // Whoever moves the focus scrolls after it as well, only then.
    else {
      queueMicrotask(() => {
        if (this.list) this.list.scrollTop = this.scrolledTo;
        this.keepPlace();
      });
    }
  };

  /** After every change of the rows. */
  readonly settleLater = () => {
    clock.clearTimeout(this.timer);
    this.timer = clock.setTimeout(() => this.settle(), SETTLED_AFTER_MS);
  };

  private settle(): void {
    this.timer = null;
    if (!this.list) return;
    sortRows(this.list);
    if (this.list.contains(document.activeElement)) this.keepPlace();
    else watchFocus();
  }

  private readonly inPlaceOfGone = () => {
    if (!this.last || this.last.control.isConnected || !this.list?.checkVisibility()) return;
    return this.timer ? null : this.controlInPlace();
  };

  private keepPlace(): void {
    const focused = this.placeOf(document.activeElement as HTMLElement);
    if (focused && focused.key === this.last?.key && this.isSeen(focused.control)) this.last = focused;
    else this.controlInPlace()?.focus({ preventScroll: true });
  }

  private controlInPlace(): HTMLElement | undefined {
    const { list, last } = this;
    if (!list || !last) return;
    const rows = [...list.querySelectorAll<HTMLElement>(ROW)].filter((row) => this.isSeen(row));
    const same = rows.find((row) => this.keyOf(row) === last.key);
    const distance = (row: HTMLElement) => Math.abs(Number(row.dataset.index) - last.index);
    const row = same ?? rows.sort((a, b) => distance(a) - distance(b))[0];
    const controls = row?.querySelectorAll<HTMLElement>(CONTROLS) ?? [];
    const control = controls[Math.min(last.position, controls.length - 1)];
    this.last = control ? this.placeOf(control) : null;
    return control;
  }

  private placeOf(control: HTMLElement | null): Place | null {
    const row = control?.closest<HTMLElement>(ROW);
    if (!control || !row || !this.list?.contains(row)) return null;
    const position = [...row.querySelectorAll(CONTROLS)].indexOf(control);
    return { control, key: this.keyOf(row), index: Number(row.dataset.index), position };
  }

  private keyOf(row: HTMLElement): string | undefined {
    return this.keyAt(Number(row.dataset.index));
  }

  private isSeen(element: HTMLElement): boolean {
    const box = element.getBoundingClientRect();
    const frame = this.list?.getBoundingClientRect();
    return frame !== undefined && box.bottom > frame.top && box.top < frame.bottom && box.height > 0;
  }
}
