import { config } from '@/platform/config';
import { candidateLines } from './candidateLines';

/** Whether an address leads to the service, on any of its lines, and to nobody else. */
export const isServiceAddress = (address: string): boolean =>
  [config.apiUrl, config.picturesUrl, ...candidateLines()].some(
    (own) => own !== '' && address.startsWith(`${own}/`),
  );
