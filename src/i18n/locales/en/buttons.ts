/**
 * Holds general button captions that aren't tied to one screen.
 */
export default {
  buttons: {
    ok: 'OK',
    cancel: 'Cancel',
    reset: 'Reset',
    go_settings: 'Open Settings',
  },
};
