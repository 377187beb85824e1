import { headerTitleSize } from './headerTitleSize';

test.each([
  ['Aufgaben', 18],
  ['Seguridad de Contraseña', 16],
  ['繰り返しタスクテンプレート', 17],
  ['Vorlage wiederkehrender Aufgaben', 14],
])('On a narrow phone, "%s" is written in size %i', (title, size) => {
  expect(headerTitleSize(title, 224)).toBe(size);
});
