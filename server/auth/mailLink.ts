import type { ServiceSettings } from '../core/settings';

/**
 * A link for a mail. Nobody knows at which address it will be opened, and a click names no page that it came from:
 * so it leads on by a path alone, unless its page belongs to another site that the settings name.
 */
export function mailLink(url: string, settings: ServiceSettings, answer: Record<string, string>): string {
  const link = new URL(url);
  const page = new URL(link.searchParams.get('callbackURL') ?? '/', link);
  page.search = String(new URLSearchParams(answer));
  const isElsewhere = !page.protocol.startsWith('http') || settings.allowedOrigins.includes(page.origin);
  link.searchParams.set('callbackURL', isElsewhere ? page.href : page.pathname + page.search);
  return link.href;
}
