import assert from 'node:assert/strict';
import { test } from 'node:test';
import { PCM_RATE, pcmChunks } from '../../../src/domain/voice/pcm';
import { createEar, toneVoice } from './tones';

const TEXT = 'Buy milk tomorrow at nine, 明天买牛奶';

/** The voice as a microphone of another rate hears it: begun somewhere in the middle of a piece, in a humming room. */
function chunksAt(rate: number): Int16Array[] {
  const voice = toneVoice(TEXT);
  const lead = 777;
  const room = Int16Array.from({ length: lead + (voice.length * rate) / PCM_RATE + rate / 5 }, (_, at) => {
    const said = voice[Math.floor(((at - lead) * PCM_RATE) / rate)] ?? 0;
    return said + 60 * Math.sin(at / 7);
  });
  const chunks: Int16Array[] = [];
  pcmChunks(rate, (chunk) =>
    chunks.push(new Int16Array(Uint8Array.from(Buffer.from(chunk, 'base64')).buffer)),
  )(room);
  return chunks;
}

const heard = (chunks: Int16Array[]) => {
  const ear = createEar();
  for (const chunk of chunks) ear.hear(chunk);
  return ear.text();
};

test('a voice in tones comes back word for word from any microphone, and a lost or swapped chunk shows', () => {
  for (const rate of [16_000, 44_100, 48_000]) assert.equal(heard(chunksAt(rate)), TEXT);
  const chunks = chunksAt(48_000);
  const [a, b, ...rest] = chunks.splice(8);
  assert(a && b);
  assert.notEqual(heard([...chunks, b, ...rest]), TEXT);
  assert.notEqual(heard([...chunks, b, a, ...rest]), TEXT);
});
