import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { LOGIN_COLORS } from '../../src/components/account/loginPalette';

const LOGO = readFileSync(join(import.meta.dirname, '../../assets/images/logo_orange.svg'), 'utf8');

/** As the app's texts in a browser. */
const APP_FONT = "-apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif";

const palette = (colors: Record<string, string>) =>
  Object.entries(colors)
    .map(([name, color]) => `--${name}: ${color};`)
    .join(' ');

/** A small page of the service itself. It needs none of the app's code and looks like its sign-in. */
export function htmlPage(title: string, body: string, language = 'en'): string {
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} · Corvanta</title>
<link rel="icon" href="data:image/svg+xml,${encodeURIComponent(LOGO)}">
<style>
  :root { color-scheme: light dark; font: 16px/1.5 ${APP_FONT}; ${palette(LOGIN_COLORS.light)} }
  @media (prefers-color-scheme: dark) { :root { ${palette(LOGIN_COLORS.dark)} } }
  * { box-sizing: border-box; }
  body { max-width: 390px; margin: 0 auto; padding: 72px 24px; color: var(--textSecondary); background: var(--background); }
  header { display: flex; align-items: center; justify-content: center; gap: 12px; margin-bottom: 32px; }
  header svg { width: 48px; border-radius: 12px; }
  header b { font-size: 28px; color: var(--text); }
  h1 { margin: 0 0 12px; font-size: 22px; color: var(--text); }
  h1, p { text-align: center; text-wrap: balance; }
  form { display: grid; gap: 16px; margin-top: 24px; }
  form[hidden] { display: none; }
  label { display: grid; gap: 6px; font-size: 14px; font-weight: 600; color: var(--text); }
  input, button { min-height: 52px; padding: 8px 16px; border-radius: 12px; font: inherit; }
  input { font-size: 16px; font-weight: 400; border: 1px solid var(--inputBorder); color: var(--text); background: var(--inputBackground); }
  input:focus { outline: 2px solid var(--primary); outline-offset: -1px; }
  button { border: 0; font-weight: 600; color: var(--primaryText); background: var(--primary); cursor: pointer; }
  button:focus-visible { outline: 2px solid var(--text); outline-offset: 2px; }
  button[type=button] { color: var(--textSecondary); background: none; }
</style>
<header>${LOGO}<b>Corvanta</b></header>
<h1>${title}</h1>
${body}
</html>`;
}
