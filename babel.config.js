module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { 'react-compiler': { sources: (file) => file.includes('/src/') } }]],
  };
};
