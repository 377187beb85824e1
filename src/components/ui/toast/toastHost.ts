import { createStore } from 'zustand';
import { clock } from '@/platform/clock';
import type { ToastType } from './toastLook';

export interface ToastCalls {
  showSuccess: (title: string, message?: string) => void;
  showError: (title: string, message?: string) => void;
  showInfo: (title: string, message?: string) => void;
  showWarning: (title: string, message?: string) => void;
}

/** What covers the screens. */
interface Layer {
  name: symbol;
  turn: number;
}

const NOTHING = {
  visible: false,
  type: 'info' as ToastType,
  title: '',
  message: '',
  shownAt: 0,
  arrivedAt: 0,
  turn: 0,
};

type Shown = typeof NOTHING;

export type ToastHost = ReturnType<typeof createToastHost>;

/**
 * The app's toast and what it stands on. It is no state of the provider: with each toast React would look through all
 * open screens for whoever reads it.
 */
export function createToastHost() {
  const store = createStore(() => ({ shown: NOTHING, lower: 0, layers: [] as readonly Layer[] }));
  const change = (changed: (last: Shown) => Shown) =>
    store.setState(({ shown }) => ({ shown: changed(shown) }));
  const show = (type: ToastType) => (title: string, message?: string) => {
    const shownAt = clock.now();
    const turn = nextTurn();
    change(({ visible, arrivedAt }) => ({
      visible: true,
      type,
      title,
      message: message ?? '',
      shownAt,
      arrivedAt: visible ? arrivedAt : shownAt,
      turn,
    }));
  };
  const calls: ToastCalls = {
    showSuccess: show('success'),
    showError: show('error'),
    showInfo: show('info'),
    showWarning: show('warning'),
  };
  return {
    store,
    calls,
    close: () => change((last) => ({ ...last, visible: false })),
    /** News may hold words of the user who leaves; that their account is deleted they are to read. */
    closeNews: () => change((last) => (last.type === 'info' ? { ...last, visible: false } : last)),
    /** Returns what takes it away again. */
    addLayer(name: symbol) {
      const layer = { name, turn: nextTurn() };
      store.setState(({ layers }) => ({ layers: [...layers, layer] }));
      change((last) => (covers(layer, last) ? { ...last, visible: false } : last));
      return () => store.setState(({ layers }) => ({ layers: layers.filter((other) => other !== layer) }));
    },
    /** Returns what undoes it. */
    lower(height: number) {
      store.setState(({ lower }) => ({ lower: lower + height }));
      return () => store.setState(({ lower }) => ({ lower: lower - height }));
    },
  };
}

/** A complaint comes up over everything; what went well is not worth standing in front of a dialog that opened since. */
const covers = (layer: Layer, { type, turn }: Shown): boolean =>
  type !== 'error' && type !== 'warning' && layer.turn > turn;

/** Tells what came first: toasts and layers, which may come within the same millisecond. */
const nextTurn = () => ++turns;
let turns = 0;
