import { fireEvent, screen } from '@testing-library/react';
import { history } from 'app/_helpers/history';
import { renderAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { SavedSearchItem } from './SavedSearchItem';

test('shows the saved filters and opens the search', async () => {
  const filters = { keyword: 'tins', selectedForm: 'Task', 'Sort by': 'Date' };
  await renderAs(
    'jun',
    <SavedSearchItem name="My tins" params="form_id_i=4&q=tins&" typeSpecificProps={filters} />,
  );
  fireEvent.click(await screen.findByRole('button', { name: 'My tins' }));
  expect(history.location).toMatchObject({ pathname: '/search', search: '?form_id_i=4&q=tins&' });
  expect(document.body.textContent).toMatch(/tins.*Task/);
  expect(document.body.textContent).not.toContain('Sort by');
});
