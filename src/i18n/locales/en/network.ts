export default {
  network: {
    offline: "You're offline. Your changes are kept.",
    no_internet: 'No internet connection right now',
  },
};
