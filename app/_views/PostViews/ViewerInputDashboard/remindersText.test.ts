import { expect, test } from 'vitest';
import { remindersText } from './remindersText';

test.each([
  [[0], 'a few seconds'],
  [[-1, '120'], '2 hours'],
  [[1440, 60, 15], 'a day,an hour and 15 minutes'],
  [[-1], ''],
  [undefined, ''],
])('reminders %j', (reminders, list) => {
  expect(remindersText(reminders)).toBe(
    list && `Reminders will be sent to attendees ${list} before the event`,
  );
});
