/**
 * Words two separate connectivity states in Italian: no network, and no internet access.
 */
export default {
  network: {
    offline: 'Nessuna connessione di rete',
    no_internet: 'Nessuna connessione a Internet',
  },
};
