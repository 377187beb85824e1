/**
 * Words a lost connection, once conversationally and once plainly.
 */
export default {
  network: {
    offline: "You're offline",
    no_internet: 'No internet connection',
  },
};
