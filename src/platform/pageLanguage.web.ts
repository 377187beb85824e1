/** Screen readers choose their voice by it, and the browser where lines may end. */
export function setPageLanguage(locale: string): void {
  document.documentElement.lang = locale;
}
