/*
 * Lists the rules of an attribute group and lets the user add, change and remove them. Every
 * change is a function from the latest rules to new ones, passed to the shared dialog state by
 * changeRules. Adding and removing also move the keyboard focus, since both change which controls
 * exist.
 */
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { focusLastGroup } from 'app/_helpers/focusLastGroup';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';
import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { FormLabel } from '../FormLabel';
import { useGroupModalContext } from '../GroupModalContext';
import { type GroupState, rules } from '../groupState';
import { UserAttribute } from './UserAttribute';
import { useAvailableProfileAttributes } from './useAvailableProfileAttributes';

/** The rules that select an attribute group's members. */
export function UserAttributesForm() {
  const { state, setState } = useGroupModalContext();
  const { availableAttributes } = useAvailableProfileAttributes();
  const form = useRef<HTMLDivElement>(null);
  const { userAttributes } = state;
  // The updater returns the userAttributes field alone and relies on setState to merge it into the
  // rest of the state.
  const changeRules = (change: (latest: GroupState['userAttributes']) => typeof latest) =>
    setState((latest) => ({ userAttributes: change(latest.userAttributes) }));

  const add = () => {
    // flushSync puts the new rule into the DOM before the next line looks for the last group.
    // Without it the render could come later, and the focus would miss the new rule.
    flushSync(() => changeRules((latest) => [...latest, rules.added({ name: '', value: '' })]));
    focusLastGroup(form.current);
  };
  const remove = (removed: string) => {
    // Removes by key, not by position, because positions shift as soon as an earlier rule goes.
    changeRules((latest) => latest.filter(({ key }) => key !== removed));
    // The pressed button disappears with its rule, so the focus moves to the container, which
    // tabIndex -1 makes focusable from code.
    form.current?.focus();
  };
  // The add button shows only while at least one profile field is unused.
  return (
    <div ref={form} tabIndex={-1} style={{ outline: 0 }}>
      {userAttributes.length > 0 && (
        <>
          <FormLabel id="user_attributes" />
          {userAttributes.map(({ key, ...rule }, index) => (
            <UserAttribute
              key={key}
              userAttribute={rule}
              position={index + 1}
              onChange={(change) => changeRules((latest) => rules.updated(latest, key, change))}
              onRemove={userAttributes.length > 1 ? () => remove(key) : undefined}
            />
          ))}
          <HorizontalLine />
        </>
      )}
      {availableAttributes.length > 0 && (
        <Button secondary center onClick={add} text={<Translate id="add_attribute" />} />
      )}
    </div>
  );
}
