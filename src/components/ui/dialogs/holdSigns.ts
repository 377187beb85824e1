/** French sets signs off by a space, at which a line must not break: « Title » ? */
export const holdSigns = (text: string) => text.replace(/(?<=«) | (?=[»?!:;])/g, '\u00a0');

/** Some titles begin with a sign of their own, which would be one picture too many under a drawing. */
export const withoutPicture = (title: string) => title.replace(/^\p{So}\ufe0f?\s*/u, '');
