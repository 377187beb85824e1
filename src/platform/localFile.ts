import { File } from 'expo-file-system';

export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** Puts a file of the device into a form; the phone reads it only when the form is sent. */
export async function appendFile(form: FormData, field: string, file: LocalFile): Promise<void> {
  form.append(field, file as unknown as Blob);
}

export const isFileThere = async (uri: string): Promise<boolean> => new File(uri).exists;

/** To be called when a picked file is shown no more. A phone tidies up by itself. */
export function releaseFile(_uri: string): void {}
