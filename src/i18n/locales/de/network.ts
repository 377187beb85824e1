/**
 * Gives the two German notices for a lost network connection.
 */
export default {
  network: {
    offline: 'Netzwerk getrennt',
    no_internet: 'Keine Internetverbindung',
  },
};
