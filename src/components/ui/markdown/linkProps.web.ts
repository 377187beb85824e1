/** Makes a text a link of the page, which opens beside it and can't reach back. */
export const linkProps = (address: string | undefined) =>
  address ? { href: address, hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } } : {};
