/** News from the makers to every user. */
export interface SystemMessage {
  id: string;
  /** "BLOG", "CHANGELOG", "ANNOUNCEMENT" or "FEATURE"; any other is shown as a plain message. */
  type: string;
  title: string;
  /** Translations, each by the code of its language. */
  titleI18n: Record<string, string>;
  summary?: string;
  summaryI18n: Record<string, string>;
  /** Markdown. */
  content: string;
  contentI18n: Record<string, string>;
  /** A route of the app when it is "INTERNAL", an address on the web when it is "EXTERNAL". */
  linkUrl: string | null;
  linkType: 'INTERNAL' | 'EXTERNAL' | 'NONE';
  isRead: boolean;
  publishedAt: string;
  /** When it arrived over the live connection. */
  receivedAt?: string;
}
