import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { Translate } from 'app/_translate';
import { Button } from 'lib/ui';
import { useRef } from 'react';
import { FormLabel } from '../FormLabel';
import { useGroupModalContext } from '../GroupModalContext';
import { newRule, type UserAttributeRule } from '../groupState';
import { UserAttribute } from './UserAttribute';
import { useAvailableProfileAttributes } from './useAvailableProfileAttributes';

/** The rules that select an attribute group's members. */
export function UserAttributesForm() {
  const { state, setState } = useGroupModalContext();
  const { availableAttributes } = useAvailableProfileAttributes();
  const form = useRef<HTMLDivElement>(null);
  const rules = state.userAttributes;
  const changeRules = (change: (latest: UserAttributeRule[]) => UserAttributeRule[]) =>
    setState((latest) => ({ ...latest, userAttributes: change(latest.userAttributes) }));

  const edit = (edited: UserAttributeRule, change: Partial<UserAttributeRule>) =>
    changeRules((latest) =>
      latest.map((rule) => (rule.id === edited.id ? { ...rule, ...change } : rule)),
    );
  const remove = ({ id }: UserAttributeRule) => {
    changeRules((latest) => latest.filter((rule) => rule.id !== id));
    form.current?.focus();
  };
  return (
    <div ref={form} tabIndex={-1} style={{ outline: 0 }}>
      {rules.length > 0 && (
        <>
          <FormLabel id="user_attributes" />
          {rules.map((rule, index) => (
            <UserAttribute
              key={rule.id}
              userAttribute={rule}
              position={index + 1}
              onChange={(change) => edit(rule, change)}
              onRemove={rules.length > 1 ? () => remove(rule) : undefined}
            />
          ))}
          <HorizontalLine />
        </>
      )}
      {availableAttributes.length > 0 && (
        <Button
          secondary
          center
          onClick={() => changeRules((latest) => [...latest, newRule()])}
          text={<Translate id="add_attribute" />}
        />
      )}
    </div>
  );
}
