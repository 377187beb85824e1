/**
 * Spanish texts that tell a missing network apart from missing internet access.
 */
export default {
  network: {
    offline: 'Sin conexión a la red',
    no_internet: 'Sin conexión a internet',
  },
};
