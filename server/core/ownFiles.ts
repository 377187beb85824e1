import type { Context } from 'hono';
import type { ServiceSettings } from './settings';

/**
 * The address of a file that the service keeps, as it stands in JSON. The name that the service made up tells it from
 * a link that a user noted.
 */
const ADDRESS = /"https?:\/\/[^"/\\]+(\/files\/(?:[\w-]+\/)?[\da-f-]{36}\.[a-z]{3,4})"/g;

/** Where this client reaches the service: the beginning of addresses made for it. */
export const serviceUrlOf = (c: Context, { publicUrl }: ServiceSettings): string =>
  publicUrl || new URL(c.req.url).origin;

/**
 * Lets the addresses of files begin with the name by which their reader knows the service. Whoever stored a picture
 * knew it by another, or made one up to learn who looks at it.
 */
export const withFilesAt = (serviceUrl: string, json: string): string =>
  json.includes('/files/') ? json.replace(ADDRESS, (_, path) => `"${serviceUrl}${path}"`) : json;
