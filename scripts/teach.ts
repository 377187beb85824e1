import { warmUp } from '../server/areas/chat/warmUp';

/** Lets the assistant learn all languages now; it keeps them, so that no later start has to. */
void warmUp();
