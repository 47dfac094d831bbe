/*
 * Offers the categories of the fetched menu in a select and hands the chosen id to `closeAction`.
 * The choice is local until then. The confirm button is rendered only while `categoryId` is
 * truthy, so confirming passes an id, whereas cancelling calls the same callback without one.
 */
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { categoriesToIgnore } from 'app/vantor/hooks/menu/MyMenu';
import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { useState } from 'react';
import { Action, Actions, CancelAction, QuestionBody } from './actions';

interface SelectMenuCategoryProps {
  /** Gets no id on cancel. It must close the dialog itself. */
  closeAction: (categoryId?: string) => void;
}

/** Asks which category of the menu a room goes into. */
export default function SelectMenuCategoryModalBody({ closeAction }: SelectMenuCategoryProps) {
  const { data: menu } = useMenu();
  const [categoryId, setCategoryId] = useState('');
  // Before the menu has loaded this gives an empty list. Items of another type and the ids in
  // `categoriesToIgnore` are left out.
  const options = Object.values(menu?.menuItems ?? {})
    .filter(({ __typename, id }) => __typename === 'Category' && !categoriesToIgnore.includes(id))
    .map(({ id, value }) => ({ value: id, label: value }));
  return (
    <QuestionBody>
      <Select
        padded
        label={<Translate id="menu_category" />}
        options={options}
        value={categoryId}
        onChange={({ target }) => setCategoryId(String(target.value))}
      />
      <Actions>
        <CancelAction onClick={() => closeAction()} />
        {categoryId && (
          <Action text={<Translate id="confirm" />} onClick={() => closeAction(categoryId)} />
        )}
      </Actions>
    </QuestionBody>
  );
}
