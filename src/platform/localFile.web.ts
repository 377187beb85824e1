import type { LocalFile } from './localFile';

/** Puts a picked file into a form; its address can only be read by this page. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, name, type }: LocalFile,
): Promise<void> {
  const content = await (await fetch(uri)).arrayBuffer();
  form.append(field, new Blob([content], { type }), name);
}

/** A picked file goes with its page. */
export const isFileThere = (uri: string): Promise<boolean> =>
  fetch(uri).then(
    () => true,
    () => false,
  );

/** To be called when a picked file is shown no more: the page would hold it until it is closed. */
export const releaseFile = (uri: string): void => URL.revokeObjectURL(uri);
