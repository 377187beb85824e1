/** A picked file has an address that only this page can read. */
export const readFileBytes = async (uri: string): Promise<ArrayBuffer> => (await fetch(uri)).arrayBuffer();
