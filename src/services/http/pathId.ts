/**
 * An id as one part of a path. Ids also come from links and notifications, where "../" would turn a request into
 * another one; dots alone can't be encoded, and no record has them for its id.
 */
export const pathId = (id: string | number): string => {
  const part = encodeURIComponent(id);
  return part === '.' || part === '..' || part === '' ? '-' : part;
};
