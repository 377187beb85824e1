import Feather from '@expo/vector-icons/Feather';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FontGlyph } from './fonts';

jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

test('a sign looks as the library of its font draws it', async () => {
  const lookOf = async (sign: ReactElement) => {
    const { children, style } = (await render(sign)).UNSAFE_getByType(Text).props;
    return [[children].flat()[0], StyleSheet.flatten(style)];
  };
  const sign = { name: 'check', size: 20, color: '#4A90E2', style: { flexShrink: 0 } } as const;
  expect(await lookOf(<FontGlyph family="line" {...sign} />)).toEqual(await lookOf(<Feather {...sign} />));
});
