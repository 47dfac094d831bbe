/*
 * Checks which end a recurring event gets from one rule, or from a second rule that follows the
 * first. Each row runs its rules through `endChoiceOf`, and `endOf` turns the last choice into the
 * `until` and `count` that are compared.
 */
import { dayjs } from 'app/_helpers/dayjs';
import { expect, test } from 'vitest';
import type { RecurringRule } from '../RecurringRule';
import { endChoiceOf, endOf } from './repeatEnd';

const start = dayjs('2024-03-04 23:30');

test.each<[rules: RecurringRule[], until: string | null, count: number | string | null]>([
  [[{ repeat: 'daily' }], '2024-04-03', null],
  [[{ repeat: 'weekly' }], '2024-06-03', null],
  [[{ repeat: 'yearly' }], '2029-03-04', null],
  [[{ repeat: 'daily', until: '2024-05-01', count: 20 }], null, 20],
  [
    [
      { repeat: 'daily', count: 20 },
      { repeat: 'daily', count: '' },
    ],
    null,
    '',
  ],
  [[{ repeat: 'weekly', count: '10' }, { repeat: 'weekly' }], null, '10'],
  [[{ repeat: 'weekly', count: '10' }, { repeat: 'monthly' }], null, 12],
  [[{ repeat: 'weekly', until: '2024-05-01' }, { repeat: 'monthly' }], '2025-03-04', null],
])('after %j the end is %s or %s occurrences', ([first = {}, second], until, count) => {
  // The first choice serves as `previous` for the second: a plain weekly rule keeps '10', monthly
  // takes 12.
  const choice = endChoiceOf(first, start);
  expect(endOf(second ? endChoiceOf(second, start, choice) : choice)).toEqual({ until, count });
});
