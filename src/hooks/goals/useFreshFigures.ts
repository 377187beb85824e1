import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { taskEventEmitter } from '@/domain/tasks/taskEvents';
import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';

/** By then the service has heard of the change. */
const TOLD_MS = 1500;

/**
 * Asks again after tasks were ticked, added or deleted, here or elsewhere: how far their goals and projects are then, only
 * the service knows. Until there is a network, the figures stay as they were.
 */
export function useFreshFigures(fetch: () => Promise<unknown>): void {
  useFocusEffect(
    useCallback(() => {
      let timer: ReturnType<typeof clock.setTimeout> | null = null;
      const askSoon = () => {
        clock.clearTimeout(timer);
        timer = clock.setTimeout(() => void fetch(), TOLD_MS);
      };
      const endings = [
        taskEventEmitter.on('task:status', askSoon),
        taskEventEmitter.on('task:created', askSoon),
        taskEventEmitter.on('task:deleted', askSoon),
        websocketService.onTaskUpdate(askSoon),
      ];
      return () => {
        for (const end of endings) end();
        clock.clearTimeout(timer);
      };
    }, [fetch]),
  );
}
