import { useRef, useState } from 'react';
import type { FocusMode } from '@/domain/focus/focusRecords';
import { clock } from '@/platform/clock';
import { impact, selectionTick } from '@/platform/haptics';
import type { ZenDialGestures } from '../props';
import { beginTurn, clampMinutes, type DialTurn, turnTo } from './dialRules';

interface Finger {
  x: number;
  y: number;
}

interface Setting extends Pick<DialTurn<FocusMode>, 'minutes' | 'mode'> {
  isByFinger: boolean;
}

interface DialSettingOptions
  extends Pick<ZenDialGestures, 'onPickDuration' | 'onStepDuration' | 'onPickMode'> {
  size: number;
  modes: readonly FocusMode[];
}

/** A length that is being set on the dial, by a finger or step by step; null at rest. */
export function useDialSetting(options: DialSettingOptions) {
  const { size, modes, onPickDuration, onStepDuration, onPickMode } = options;
  const [setting, setSetting] = useState<Setting | null>(null);
  // A finger can move more than once between two drawings.
  const turn = useRef<DialTurn<FocusMode> | null>(null);

  const pick = ({ minutes, mode }: Pick<Setting, 'minutes' | 'mode'>) => {
    if (mode) onPickMode?.(mode);
    else onPickDuration(minutes * 60);
  };
  const show = (next: DialTurn<FocusMode>) => {
    turn.current = next;
    setSetting({ ...next, isByFinger: true });
  };
  const leave = () => {
    turn.current = null;
    setSetting(null);
  };
  return {
    setting,
    leave,
    begin(finger: Finger) {
      show(beginTurn(finger, size, new Date(clock.now())));
      impact('medium');
    },
    move(finger: Finger) {
      const last = turn.current;
      if (!last) return;
      const next = turnTo(last, finger, size, modes);
      const isNewMode = next.mode !== null && next.mode !== last.mode;
      const isFullFive = next.minutes !== last.minutes && next.minutes % 5 === 0;
      if (isNewMode || isFullFive) selectionTick();
      show(next);
    },
    end(_finger: Finger, isWhole: boolean) {
      if (turn.current && isWhole) pick(turn.current);
    },
    step(by: number, from: number) {
      const minutes = clampMinutes((setting?.minutes ?? from) + by);
      setSetting({ minutes, mode: null, isByFinger: false });
      onStepDuration?.(minutes * 60);
    },
    /** Takes what was set step by step. */
    confirm() {
      if (setting) pick(setting);
      leave();
    },
  };
}
