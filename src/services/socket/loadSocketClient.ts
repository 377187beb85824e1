/** The socket library's own bundle, which the first screen does without. */
export const loadSocketClient = () => import('socket.io-client');
