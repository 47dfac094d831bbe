import { expect, test } from 'vitest';
import { helpDeskFieldSettings } from './helpDeskFieldSettings';

const field = (name: string, post = name, type = 'dropdown') => ({
  name,
  type,
  label: { post },
  values: ['Open', '', 'Closed'],
});
const forms = [
  { fields: [field('urgency', 'First'), field('note', 'Note', 'input')] },
  {},
  { fields: [field('urgency', 'Second'), field('ticket_status')] },
];

test('each dropdown is offered once, with the values that can be counted', () => {
  expect(helpDeskFieldSettings(forms).availableOptions).toMatchObject([
    { name: 'urgency', label: 'First', options: ['Open', 'Closed'] },
    { name: 'ticket_status', options: ['Open', ''] },
  ]);
});

test.each([
  [undefined, ['ticket_status', 'urgency'], false],
  [[], [], false],
  [['urgency', 'note', 'ticket_status'], ['urgency', 'ticket_status'], true],
])('the choice %j counts %j', (chosen, customHelpDeskDashboardFields, hasUnknownNames) => {
  expect(helpDeskFieldSettings(forms, chosen)).toMatchObject({
    customHelpDeskDashboardFields,
    hasUnknownNames,
  });
});
