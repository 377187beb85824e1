/**
 * Holds two French connectivity messages, one for a dropped connection and one for no internet.
 */
export default {
  network: {
    offline: 'Connexion interrompue',
    no_internet: 'Aucune connexion Internet',
  },
};
