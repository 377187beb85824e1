export default {
  network: {
    offline: 'Offline',
    no_internet: 'No internet',
  },
};
