import type { Page } from 'playwright-core';
import { createEar } from '../../server/areas/voice/tones';
import { samplesOf } from '../../server/areas/voice/wavFile';

/** What the page has fetched to read aloud, sentence by sentence: the test's voice carries its text. */
export function spokenWords(page: Page): string[] {
  const words: string[] = [];
  page.on('response', async (response) => {
    if (!response.url().includes('/speech/')) return;
    const ear = createEar();
    // A page that has closed has no answers any more.
    const sound = await (await fetch(response.url())).arrayBuffer().catch(() => null);
    if (sound) ear.hear(samplesOf(new Uint8Array(sound)));
    words.push(ear.text());
  });
  return words;
}
