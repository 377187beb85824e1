// `strayClicks.web` does it for the whole page.
export const useLayer = (_isOpen: boolean) => {};
export const strayTaps = {};
