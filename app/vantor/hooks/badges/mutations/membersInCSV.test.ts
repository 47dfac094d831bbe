import { expect, test } from 'vitest';
import { membersInCSV } from './membersInCSV';

test.each([
  ['user_id\r\n12\r\n12\r\nx\r\n\r\n0\r\n12abc\r\n7', [], [12, 7]],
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

test('a file with unknown columns, or none, is rejected', () => {
  for (const text of ['Email\na', 'user_id \n1', 'email,\na,']) {
    expect(() => membersInCSV(text)).toThrow('Incorrect column names');
  }
  expect(() => membersInCSV('')).toThrow('Error parsing');
});
