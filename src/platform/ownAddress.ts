/** Whether the app wrote the address at which it starts: a browser can load its page anew. */
export const isOwnAddress = (): boolean => false;
