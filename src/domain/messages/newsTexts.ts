import type { SystemMessage } from './systemMessage';

type Texts = 'title' | 'summary' | 'content';

/** A text of a message in the user's language, else in English, else as its makers wrote it. */
export const newsText = (message: SystemMessage, text: Texts, locale: string): string => {
  const translated = message[`${text}I18n`];
  return translated?.[locale] || translated?.en || message[text] || '';
};

const BLOG_POST = /^(.*?)\/blog\/([^/?#]+)/;

/** The picture of a blog post, which lies beside it on the makers' website. */
export function coverOf({ type, linkUrl }: SystemMessage): string | null {
  const [, site, slug] = (type === 'BLOG' && BLOG_POST.exec(linkUrl ?? '')) || [];
  return slug ? `${site}/images/blog/${slug}/cover.webp` : null;
}

/** Where a post is read that opens outside the app, in the reader's language. */
export function postAddress({ type, linkUrl, linkType }: SystemMessage, locale: string): string | null {
  if (type !== 'BLOG' || linkType !== 'EXTERNAL' || !linkUrl) return null;
  return linkUrl.replace('/blog/', `/${locale}/blog/`);
}

/** The languages of the makers' guide, besides English. */
const GUIDE_LANGUAGES = ['zh', 'zh-TW', 'ja', 'ko', 'de', 'fr', 'es', 'it'];

export const guideAddress = (website: string, locale: string): string =>
  `${website}${GUIDE_LANGUAGES.includes(locale) ? `/${locale}` : ''}/docs`;
