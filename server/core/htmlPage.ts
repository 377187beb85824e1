/** A plain page of the service itself, which needs none of the app's code. */
export function htmlPage(title: string, body: string): string {
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  :root { color-scheme: light dark; font: 16px/1.5 system-ui; }
  body { max-width: 320px; margin: 48px auto; padding: 0 16px; }
  form, label { display: grid; gap: 4px; }
  form { gap: 16px; }
  form[hidden] { display: none; }
  input, button { font: inherit; padding: 12px; border-radius: 10px; border: 1px solid #8888; }
</style>
<h1>${title}</h1>
${body}
</html>`;
}
