import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyPart } from './lazyPart';

const Sign = ({ name }: { name: string }) => <Text>{`Sign ${name}`}</Text>;
const Place = () => <Text>Its place</Text>;

test('a part whose code could not be had keeps its place, and stands there once the code is fetched ahead', async () => {
  const fetch = jest.fn().mockRejectedValueOnce(new Error('No network')).mockResolvedValue(Sign);
  const Part = lazyPart<{ name: string }>(fetch, Place);
  render(<Part name="a" />);
  await act(async () => {});
  screen.getByText('Its place');
  await act(async () => void (await Part.load()));
  screen.getByText('Sign a');

  render(<Part name="b" />);
  screen.getByText('Sign b');
  expect(fetch).toHaveBeenCalledTimes(2);
});
