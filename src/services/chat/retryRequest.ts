import { clock } from '@/platform/clock';

/** Repeats what failed, after a longer wait each time; the last failure passes through. */
export async function retryRequest<T>(operation: () => Promise<T>, tries = 3, delayMs = 1000): Promise<T> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await operation();
    } catch (error) {
      if (attempt >= tries) throw error;
      await new Promise<void>((resolve) => clock.setTimeout(resolve, attempt * delayMs));
    }
  }
}
