import type { Platform } from './buildApp';

/** The address of a picture on the device. */
export const PICTURE_URI = 'blob:picture';
/** One black pixel. */
export const PICTURE = Buffer.from('R0lGODlhAQABAIAAAAAAAP///ywAAAAAAQABAAACAUwAOw==', 'base64');

type Fetch = (address: string | URL, request?: object) => Promise<object>;

/** How a device reads its pictures: a browser by their address, a phone when it sends the form that names them. */
export function picturesOf(platform: Platform) {
  return {
    fetchBeside:
      (fetch: Fetch): Fetch =>
      (address, request) =>
        address === PICTURE_URI
          ? Promise.resolve({ arrayBuffer: async () => PICTURE })
          : fetch(address, request),
    Form: platform === 'browser' ? FormData : PhoneForm,
  };
}

class PhoneForm extends FormData {
  override append(field: string, value: unknown, fileName?: string): void {
    if (typeof value === 'string') super.append(field, value);
    else super.append(field, new Blob([PICTURE]), fileName ?? (value as { name: string }).name);
  }
}
