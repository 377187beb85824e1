import { useEffect, useState } from 'react';
import type { QuillbeamHealth } from '@/domain/quillbeam/queueItem';
import { timeAfter } from '@/domain/quillbeam/quillbeamMessages';
import { areSameDirectory, normalizeDirectory } from '@/domain/quillbeam/workDirectory';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';
import { quillbeamApi } from '@/services/quillbeam/quillbeamApi';
import { onServiceRecovered } from '@/services/reachability';
import { useQuillbeamStore } from '@/store/quillbeam/quillbeam';

const UNREACHED: QuillbeamHealth = { online: false, directories: [], currentDir: null };

/** Whether the desktop is there, and in which of its directories the bot is to work. */
export function useWorkDirectory(isLinked: boolean) {
  const selected = useQuillbeamStore((state) => state.selectedWorkDir);
  const [health, setHealth] = useState<QuillbeamHealth | null>(null);
  useEffect(() => {
    if (!isLinked) return;
    let isOver = false;
    const take = (answer: QuillbeamHealth) => {
      if (!isOver) setHealth(answer);
    };
    const ask = () => quillbeamApi.checkHealth().then(take, () => take(UNREACHED));
    void ask();
    const stopWaiting = onServiceRecovered(() => void ask());
    return () => {
      isOver = true;
      stopWaiting();
      setHealth(null);
    };
  }, [isLinked]);

  const desktopCurrent = normalizeDirectory(health?.currentDir);
  const effective = selected ?? desktopCurrent;
  const change = (chosen: string | null) => {
    useQuillbeamStore.getState().saveWorkDir(chosen);
    const next = chosen ?? desktopCurrent;
    if (next && !areSameDirectory(next, effective)) noteSwitch(next);
  };
  return {
    isOffline: health?.online === false,
    available: [...new Set([selected, ...(health?.directories ?? [])])].flatMap((path) => path || []),
    selected,
    desktopCurrent,
    effective,
    /** An empty path follows the desktop. */
    choose: (path: string | null) => change(normalizeDirectory(path)),
  };
}

/** Only this device knows of it. */
function noteSwitch(directory: string): void {
  const { messages, messagesOf, addMessage } = useQuillbeamStore.getState();
  addMessage({
    id: `quillbeam-dir-${clock.now()}-${randomBase36(6)}`,
    ...(messagesOf && { conversationId: messagesOf }),
    content: i18n.t('quillbeam.directory_switched_notice', { directory }),
    isUser: false,
    timestamp: timeAfter(messages),
    metadata: { actionType: 'QUILLBEAM_DIRECTORY_SWITCH', systemNotice: true, directory },
  });
}
