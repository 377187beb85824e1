import assert from 'node:assert/strict';
import { test } from 'node:test';
import { robotVoice } from './robotVoice';

test('a robot reads every language aloud that it knows, whatever the text looks like', async (t) => {
  const secondsOf = async (...speech: [string, Parameters<typeof robotVoice>[1]]) => {
    const file = await robotVoice(...speech, undefined);
    return file && file.readUInt32LE(40) / file.readUInt32LE(28);
  };
  const first = await secondsOf('Buy milk', 'en');
  if (first === null) return t.skip('the optional package is not installed');
  const [option, chinese, japanese] = await Promise.all([
    secondsOf('--help', 'de'),
    secondsOf('明天买牛奶', 'zh'),
    secondsOf('明日', 'ja'),
  ]);
  assert.ok(first > 0.4 && Number(option) > 0.2 && Number(chinese) > 0.5, `${[first, option, chinese]}`);
  assert.equal(japanese, null, 'it would read out how the signs are called');
});
