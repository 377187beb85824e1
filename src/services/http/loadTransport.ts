/** What carries requests; the first screen stands before anything is asked. */
export const loadTransport = () => import('./transport');
