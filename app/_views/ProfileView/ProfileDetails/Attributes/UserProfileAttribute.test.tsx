import { faTag } from '@fortawesome/free-solid-svg-icons';
import { screen } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { UserProfileAttribute } from './UserProfileAttribute';

const cases: [type: string, value: unknown, shown: string][] = [
  ['input', 'Tea &amp; cake', 'Tea & cake'],
  ['input', 42, '42'],
  ['checkbox', true, ''],
  ['date', new Date(2024, 0, 31, 12).getTime() / 1000, '01/31/2024'],
  ['dataset_select', [{ name: 'Assam', value: 'assam' }], 'assam'],
  [
    'mention',
    [
      { user_id: 1, alias: 'ada' },
      { group_id: 2, group_name: 'Shop' },
    ],
    '@adaShop',
  ],
  ['images', [{ id: 1 }], 'Profile Attribute not supported'],
  ['textarea', '&lt;b onclick="steal()"&gt;Hi&lt;/b&gt;&lt;script&gt;steal()&lt;/script&gt;', 'Hi'],
  ['textarea', '<p>Jun &lt;jun@tarn-thistle.example&gt;</p>', 'Jun <jun@tarn-thistle.example>'],
  ['textarea', 'Ada &lt;ada@tarn-thistle.example&gt;', 'Ada <ada@tarn-thistle.example>'],
  // Any member may write this one.
  ['textarea', '&lt;htmlcode&gt;Hello', 'Hello'],
];

test('shows each type of value, and sanitises markup that was stored escaped', async () => {
  await renderAs(
    'jun',
    <ul>
      {cases.map(([type, value, shown]) => (
        <li key={shown}>
          <UserProfileAttribute icon={faTag} label="" type={type} value={value} />
        </li>
      ))}
    </ul>,
  );
  await screen.findByText('Hi');
  const rows = screen.getAllByRole('listitem');
  expect(rows.map(({ textContent }) => textContent)).toEqual(cases.map(([, , shown]) => shown));
  expect(document.body.innerHTML).not.toContain('steal');
});
