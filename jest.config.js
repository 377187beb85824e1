const { watchPlugins, ...preset } = require('jest-expo/android/jest-preset');

const app = {
  ...preset,
  displayName: 'app',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  setupFiles: [...(preset.setupFiles ?? []), './jest.setup.js'],
  resolver: 'react-native-worklets/jest/resolver',
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transform: { ...preset.transform, '\\.mjs$': 'babel-jest' },
  moduleFileExtensions: [...(preset.moduleFileExtensions ?? []), 'mjs'],
  transformIgnorePatterns: [
    preset.transformIgnorePatterns[0].replace(
      '(.pnpm|',
      '(.pnpm|better-auth|@better-auth|@better-fetch|better-call|nanostores|@nanostores|nitro-core|markdown-it-cjk-friendly|get-east-asian-width|@mathjax|',
    ),
    ...preset.transformIgnorePatterns.slice(1),
  ],
};

// Wherever the tests run. Where the clocks change, days that are counted in hours are found out.
process.env.TZ = 'Europe/Berlin';

// The first test of a file also loads its components, which takes a busy machine a while.
module.exports = { projects: [app], testTimeout: 60_000 };
