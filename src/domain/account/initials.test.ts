import { getInitials, initialsColor } from './initials';

test.each([
  ['John Smith', 'JS', '#45B7D1'],
  ['User', 'U', '#4ECDC4'],
  [' ann  marie lee', 'AM', '#4ECDC4'],
  ['李小龙', '李', '#F8C471'],
  ['😀 b', '😀B', '#4ECDC4'],
  ['', '', '#FF6B6B'],
])('%j has the initials %s on %s', (name, initials, color) => {
  expect([getInitials(name), initialsColor(name)]).toEqual([initials, color]);
});
