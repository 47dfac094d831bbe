import type { Form } from 'app/vantor/hooks/forms/query/Form';
import { expect, test } from 'vitest';
import { getConsideredForms, getFieldLabels, getFields, getFormOptions } from './searchForms';

const form = (id: number, more: object = {}) =>
  ({ id, name: `Form ${id}`, type: 'discussion', searchable: true, ...more }) as Form;

test('offers the allowed and the system forms, if they are searchable', () => {
  const forms = [
    form(1),
    form(2),
    form(3, { type: 'profile' }),
    form(4, { type: 'loop', searchable: false }),
    form(5, { name: 'Private Post' }),
  ];
  const options = getFormOptions(getConsideredForms(forms, [{ id: 2 }]), 'All');
  expect(options.map(({ value }) => value)).toEqual([0, 2, 3, 5]);
});

test('a profile form ends with the option for disabled members, and fixed labels win', () => {
  const fields = [
    { id: 1, name: 'phone', searchType: 'none', label: { search: 'Phone' } },
    { id: 2, name: 'adv_start', searchType: 'string', label: { search: 'Joined' } },
  ];
  const searchable = getFields(form(1, { type: 'profile', fields }), 'Disabled');
  expect(searchable.map(({ name }) => name)).toEqual(['adv_start', 'adv_search_disabled']);
  const labels = getFieldLabels(searchable, (id) => id);
  expect(labels.get('adv_search_disabled')).toBe('Disabled');
  expect(labels.get('adv_start')).toBe('start_date');
});
