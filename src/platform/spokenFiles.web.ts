/** A page has no files; the browser keeps the sounds by their addresses. */
const addresses = new Map<string, string>();

/** The address of a kept sound, or null. */
export const findSpokenFile = (name: string): string | null => addresses.get(name) ?? null;

export async function keepSpokenFile(name: string, url: string): Promise<string> {
  addresses.set(name, url);
  return url;
}

export const deleteSpokenFiles = (): void => addresses.clear();
