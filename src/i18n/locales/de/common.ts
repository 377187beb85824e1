/**
 * German words shared across screens; `etc` starts with a blank so that it can follow a list
 * directly, as in "Milch, Brot usw."
 */
export default {
  common: {
    etc: ' usw.',
    ok: 'OK',
    processing: 'Wird verarbeitet...',
    loading: 'Laden...',
    untitled_item: 'Unbenannter Artikel',
    items_count: '{{count}} Artikel',
  },
};
