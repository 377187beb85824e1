/** French sets signs off by a space, at which a line must not break: « Title » ? */
export const holdSigns = (text: string) => text.replace(/(?<=«) | (?=[»?!:;])/g, '\u00a0');
