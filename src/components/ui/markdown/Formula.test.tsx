import { waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInApp } from '../testing';
import { InlineFormula } from './Formula';

const mockDrawn = new Set<string>();
let mockAtOnce = 0;
let mockMost = 0;

jest.mock('@/domain/formulas/loadFormulas', () => ({
  loadFormulas: async () => ({
    typesetFormula(source: string) {
      if (mockAtOnce === 0) setTimeout(() => (mockAtOnce = 0));
      mockMost = Math.max(mockMost, ++mockAtOnce);
      mockDrawn.add(source);
      return [];
    },
  }),
}));

test('a screen full of formulas draws them a few at a time, before and after the typesetter is there', async () => {
  for (const name of ['x', 'y']) {
    const sources = Array.from({ length: 200 }, (_, at) => `${name}_${at}`);
    await renderInApp(
      <Text>
        {sources.map((source) => (
          <InlineFormula key={source} source={source} color="black" fontSize={16} />
        ))}
      </Text>,
    );
    await waitFor(() => expect([...mockDrawn].filter((source) => source.startsWith(name))).toHaveLength(200));
  }
  expect(mockMost).toBeLessThan(100);
});
