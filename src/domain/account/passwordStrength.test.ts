import { getPasswordStrength } from './passwordStrength';

test.each([
  ['', 'none'],
  ['a', 'weak'],
  ['abcdefgh', 'weak'],
  ['Abcdefg1', 'medium'],
  ['Abcde1!', 'medium'],
  ['abcdefgé', 'medium'],
  ['line\nbreak', 'medium'],
  ['Abcdefghij1!', 'strong'],
])('"%s" is rated %s', (password, label) => {
  expect(getPasswordStrength(password).label).toBe(label);
});
