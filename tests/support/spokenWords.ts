import type { Page } from 'playwright-core';
import { samplesOf } from '../../server/areas/voice/wavFile';
import { listen } from './listen';

/** What the page fetches to read aloud, sentence by sentence: the test's voice carries its text. */
export function spokenWords(page: Page) {
  const words: string[] = [];
  let wake = () => {};
  page.on('response', async (response) => {
    if (!/\/speech\/[^/]+$/.test(response.url())) return;
    // The service may have closed with the test.
    const sound = await fetch(response.url()).catch(() => null);
    if (!sound) return;
    const { onSound, heard } = listen();
    onSound(samplesOf(new Uint8Array(await sound.arrayBuffer())));
    words.push(heard());
    wake();
  });
  return {
    async until(text: RegExp): Promise<void> {
      while (!text.test(words.join(' '))) {
        await new Promise<void>((resolve) => {
          wake = resolve;
        });
      }
    },
  };
}
