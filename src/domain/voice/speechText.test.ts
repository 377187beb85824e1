/*
 * Checks which words of a message are spoken and which voice speaks them.
 */
import { stripForSpeech } from './stripForSpeech';
import { resolveTtsVoice } from './ttsVoice';

// Stars with blanks inside them and underscores within a word are no emphasis, so the sum and the
// snake_case name stay whole.
test.each([
  ['Pick one:\n[quick-replies]\nYes|yes\n[/quick-replies]', 'Pick one:'],
  ['[reply_mode=warm] Hello\n[Important] All *is* well\n[tool:read] a.ts', 'Hello [Important] All is well'],
  ['## Plan\n\n1. **Buy** _oat milk_ 🥛\n- call `Mum` ~~today~~', 'Plan Buy oat milk call Mum today'],
  [
    'See ![a cat](c.png) and [the page](https://a.b/c_d_e):\n```js\nx *= 2\n```\ndone',
    'See and the page: done',
  ],
  ['2 * 3 * 4 and snake_case_name', '2 * 3 * 4 and snake_case_name'],
  ['👩‍💻 ❤️', ''],
])('%j is read as %j', (text, said) => {
  expect(stripForSpeech(text)).toBe(said);
});

// A voice is kept if its family fits the locale: "cedar" and "de" both fall under "openai", while
// "zh_a" gives way to the English default for "en-US".
test.each([
  [undefined, 'zh-TW', 'zh_female_xiaohe_uranus_bigtts'],
  [undefined, 'zh-HK', 'zh_female_xiaohe_uranus_bigtts'],
  [undefined, 'zh-Hant-MO', 'zh_female_xiaohe_uranus_bigtts'],
  ['marin', 'zh-CN', 'zh_female_vv_uranus_bigtts'],
  ['saturn_zh_a', 'zh', 'saturn_zh_a'],
  ['zh_a', 'en-US', 'en_female_dacey_uranus_bigtts'],
  ['cedar', 'de', 'cedar'],
  ['', undefined, 'marin'],
])('the voice %s speaks %s as %s', (voice, locale, resolved) => {
  expect(resolveTtsVoice(voice, locale)).toBe(resolved);
});
