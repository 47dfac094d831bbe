import { dayjs } from 'app/_helpers/dayjs';
import { expect, test } from 'vitest';
import { presetTimes } from './presetTimes';

test.each([
  ['Sunday', '2025-03-02T23:59', ['03-03 08:00', '03-03 13:00', '03-03 08:00']],
  ['Monday', '2025-03-03T06:00', ['03-04 08:00', '03-04 13:00', '03-10 08:00']],
  ['Wednesday', '2025-12-31T12:00', ['01-01 08:00', '01-01 13:00', '01-05 08:00']],
])('the presets on a %s', (_, now, times) => {
  expect(presetTimes(dayjs(now)).map(({ time }) => time.format('MM-DD HH:mm'))).toEqual(times);
});
