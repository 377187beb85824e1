/** The page of the desktop bot on Corvanta's website. */
export const QUILLBEAM_DESKTOP_PATH = '/quillbeam-desktop';
