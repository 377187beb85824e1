export { arrowKeys } from './arrowKeys';
