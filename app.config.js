/** The app's configuration; the bench builds an empty app beside it, with the same settings and other routes. */
module.exports = ({ config }) => {
  const routes = process.env.CORVANTA_ROUTES;
  if (!routes) return config;
  const plugins = config.plugins.map((plugin) =>
    plugin[0] === 'expo-router' ? ['expo-router', { ...plugin[1], root: routes }] : plugin,
  );
  return { ...config, plugins };
};
