/** For browsers, whose pages have a language; a phone knows the app's. */
export function setPageLanguage(_locale: string): void {}
