import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { styled, T5 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useRef } from 'react';
import { ExpandedInviteUser } from './ExpandedInviteUser';
import { useInviteUsersContext } from './InviteUsersContext';

/** One row per address, and the button that adds another. */
export function ManageInviteUsers() {
  const { users, addUser, removeUser } = useInviteUsersContext();
  const addButton = useRef<HTMLButtonElement>(null);
  const remove = (id: string) => {
    // The focused button disappears with its row.
    addButton.current?.focus();
    removeUser(id);
  };
  return (
    <>
      <Heading>
        <Translate id="enter_email_address" />
      </Heading>
      {users.map((user) => (
        <ExpandedInviteUser key={user.id} inviteUser={user} onRemove={() => remove(user.id)} />
      ))}
      <Button
        ref={addButton}
        secondary
        text={<Translate id="add_more" />}
        rightIcon={faPlus}
        onClick={addUser}
      />
    </>
  );
}

const Heading = styled(T5.withComponent('h3'))`
  margin: 0 0 0.5rem;
`;
