import { CHAT_MODELS } from '../../../../src/domain/chat/chatModels';
import type { Service } from '../../../core/area';
import { OLLAMA } from '../../../core/settings';
import { modelRequests } from './modelRequests';
import { modelServer } from './modelServer';

const MOST_NAMES = 20;

/** Says at the start who answers in the chat, and what a language model still lacks for it. */
export async function tellWhoAnswers(service: Pick<Service, 'db' | 'settings'>): Promise<void> {
  const { model, log, test } = service.settings;
  if (!model.url) {
    log('In the chat the built-in assistant answers.');
    const names = test ? [] : await modelServer({ ...model, url: OLLAMA }).names();
    const name = names.find((one) => !/embed/.test(one));
    if (name) log(`Ollama runs on this computer: start with MODEL=${name}, and it answers in the chat.`);
    return;
  }
  const { server, checkWindow } = modelRequests(service);
  log(`In the chat ${model.name || 'the model that its user chose'} answers, at ${server.host}.`);
  const names = await server.names();
  const wanted = model.name ? [model.name] : CHAT_MODELS.map(({ id }) => id);
  const missing = wanted.filter((one) => !names.some((name) => name === one || name === `${one}:latest`));
  if (names.length && missing.length)
    log(
      `✗ There is no ${missing.join(', ')} at ${server.host}. MODEL takes one of ${names.slice(0, MOST_NAMES).join(', ')}${names.length > MOST_NAMES ? ' …' : '.'}`,
    );
  else if (model.name) await checkWindow(model.name).catch(({ message }) => log(`✗ ${message}`));
}
