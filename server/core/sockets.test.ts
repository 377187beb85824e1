import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SOCKET_PATH } from '../../src/domain/socket/protocol';
import { testServer } from '../testServer';

test('a stranger’s connection ends with whatever is more than a short greeting', async (t) => {
  const server = await testServer();
  t.after(() => server.close());
  const answerTo = async (packets: string) => {
    const address = `${server.url}${SOCKET_PATH}/?EIO=4&transport=polling`;
    const { sid } = JSON.parse((await (await fetch(address)).text()).slice(1));
    await fetch(`${address}&sid=${sid}`, { method: 'POST', body: packets });
    return (await fetch(`${address}&sid=${sid}`)).text();
  };
  assert.match(await answerTo('40{}'), /^44.*auth_required/);
  for (const packets of [`40{"a":"${'x'.repeat(20_000)}"}`, '40{}\x1e40{}']) {
    assert.equal(await answerTo(packets), CLOSED);
  }
});

/** In the transport's own signs: nothing, and that it ends. */
const CLOSED = '6\x1e1';
