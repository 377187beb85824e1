import axios, { CanceledError } from 'axios';
import { i18n } from '@/i18n';
import { readFileBytes } from '@/platform/readFileBytes';
import { apiClient } from '@/services/http/apiClient';
import { signedInUserId } from '@/store/account/auth';

export interface Upload {
  /** The local file. */
  uri: string;
  filename: string;
  contentType: string;
  /** Told the share that has been sent, 0 to 1. */
  onProgress?: (share: number) => void;
}

/** Puts a local file into the service's storage and answers the address under which everybody can read it. */
export async function uploadToStorage({ uri, filename, contentType, onProgress }: Upload): Promise<string> {
  const owner = signedInUserId();
  const place = await apiClient.post<{ signedUrl?: string; publicUrl?: string }>(
    '/api/storage/generate-upload-url',
    { filename, contentType },
  );
  const { signedUrl, publicUrl } = place.data;
  if (!signedUrl || !publicUrl) throw new Error(i18n.t('errors.upload_url_failed'));

  // The storage is no part of the service: it must not see the session.
  const { status, headers } = await axios.put(signedUrl, await readFileBytes(uri), {
    headers: { 'Content-Type': contentType },
    withCredentials: false,
    validateStatus: () => true,
    onUploadProgress: ({ progress }) => onProgress?.(progress ?? 0),
  });
  // A hotel's sign-in answers every request with success.
  if (/html/.test(String(headers['content-type']))) throw new Error('Network Error');
  if (status < 200 || status > 299) throw new Error(`Upload to storage failed: ${status}`);
  // Whoever uploads writes the address into a record next, which must not be another user's.
  if (signedInUserId() !== owner) throw new CanceledError();
  return publicUrl;
}
