import { expect, test } from 'vitest';
import { membersInCSV } from './membersInCSV';

test.each([
  ['user_id\r\n12\r\n12\r\n\r\n 7', [], [12, 7]],
  [
    'email,user_id\na@x.example,3\n"b@x.example"\nA@x.example,4\n',
    ['a@x.example', 'b@x.example', 'A@x.example'],
    [3, 4],
  ],
  ['email\n"Sam ""Sammy"", Lee <s@x.example>"', ['Sam "Sammy", Lee <s@x.example>'], []],
  ['email;user_id\r\n"a,b@x.example";3\r\n', ['a,b@x.example'], [3]],
  ['email', [], []],
])('extracts the members from %j', (text, emails, userIds) => {
  expect(membersInCSV(text)).toEqual({ emails, userIds });
});

test.each(['17x', 'x', '0', '-4', '1.5'])('a file with the user id "%s" is rejected', (cell) => {
  expect(() => membersInCSV(`user_id\n12\n${cell}`)).toThrow(`"${cell}" is not a user id`);
});

test('a file with unknown columns, or none, is rejected', () => {
  for (const text of ['Email\na', 'user_id \n1', 'email,\na,']) {
    expect(() => membersInCSV(text)).toThrow('Incorrect column names');
  }
  expect(() => membersInCSV('')).toThrow('Error parsing');
});
