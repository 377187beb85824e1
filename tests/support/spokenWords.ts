import type { Page } from 'playwright-core';
import { samplesOf } from '../../server/areas/voice/wavFile';
import { listen } from './listen';
import { until } from './patience';

/** What the page fetches to read aloud, sentence by sentence: the test's voice carries its text. */
export function spokenWords(page: Page) {
  const words: string[] = [];
  page.on('response', async (response) => {
    if (!/\/speech\/[^/]+$/.test(response.url())) return;
    // The service may have closed with the test.
    const sound = await fetch(response.url()).catch(() => null);
    if (!sound) return;
    const { onSound, heard } = listen();
    onSound(samplesOf(new Uint8Array(await sound.arrayBuffer())));
    words.push(heard());
  });
  return { until: (text: RegExp) => until(`${text} to be heard`, () => text.test(words.join(' '))) };
}
