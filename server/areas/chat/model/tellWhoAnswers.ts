import { CHAT_MODELS } from '../../../../src/domain/chat/chatModels';
import type { Service } from '../../../core/area';
import { OLLAMA } from '../../../core/settings';
import { modelRequests } from './modelRequests';
import { modelServer } from './modelServer';

/** A gateway has hundreds. */
const MOST_NAMES = 20;

/** Says at the start who answers in the chat, and what a language model still lacks for it. */
export async function tellWhoAnswers(
  service: Pick<Service, 'db' | 'settings'>,
  ollama = OLLAMA,
): Promise<void> {
  const { model, log, test } = service.settings;
  if (!model.url) {
    log('In the chat the built-in assistant answers.');
    const names = test ? null : await modelServer({ ...model, url: ollama }).names();
    const name = names?.find((one) => !/embed/.test(one));
    if (name) log(`Ollama runs on this computer: with MODEL=${name} it answers in the chat.`);
    return;
  }
  const { server, checkWindow } = modelRequests(service);
  log(`In the chat ${model.name || 'the model that its user chose'} answers, at ${server.host}.`);
  const names = await server.names();
  if (!names)
    return log(`✗ Nobody answers at ${server.host} yet, and until then the built-in assistant does.`);
  const wanted = model.name ? [model.name] : CHAT_MODELS.map(({ id }) => id);
  const missing = wanted.filter((one) => !names.some((name) => name === one || name === `${one}:latest`));
  if (names.length && missing.length) {
    const others = `${names.slice(0, MOST_NAMES).join(', ')}${names.length > MOST_NAMES ? ' …' : ''}`;
    return log(`✗ There is no ${missing.join(', ')} at ${server.host}; MODEL names another: ${others}`);
  }
  if (model.name) await checkWindow(model.name).catch(({ message }) => log(`✗ ${message}`));
}
