test('a release asks the lines of the service, and nothing on the phone itself', () => {
  const global = globalThis as { __DEV__?: boolean };
  global.__DEV__ = false;
  const { config } = require('./config') as typeof import('./config');
  global.__DEV__ = true;
  expect(config).toMatchObject({ apiUrl: '', geoUrl: `${config.lines.primary}/geo` });
  expect(JSON.stringify(config)).not.toContain('localhost');
});
