import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { FirstVersionSaved } from 'app/_helpers/unsavedWork/FirstVersionSaved';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { useLazySearchForMemberByEmail } from 'app/vantor/hooks/search/query/useLazySearchForMemberByEmail';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useSendErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useSendUserInvites } from 'app/vantor/hooks/user/mutations/useSendUserInvites';
import { createContext, type ReactNode, use, useState } from 'react';
import { type Invitee, invitationOf, isPending, isValid, newInvitee } from './invitees';

interface Invitation {
  users: Invitee[];
  rooms: SearchEntity[];
  groups: SearchEntity[];
}

const isWritten = ({ users }: Invitation) => users.some(({ email }) => email.trim());

function useInvitation() {
  const [empty] = useState<Invitation>(() => ({ users: [newInvitee()], rooms: [], groups: [] }));
  const [{ users, rooms, groups }, change] = useUnsavedState('invitation', empty, isWritten);
  const setUsers = (update: (users: Invitee[]) => Invitee[]) =>
    change((latest) => ({ ...latest, users: update(latest.users) }));
  const [isSending, setIsSending] = useState(false);
  const { searchForMemberByEmail } = useLazySearchForMemberByEmail('network-only');
  const { sendUserInvites } = useSendUserInvites();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const errorText = useSendErrorText();
  const { translate } = useTranslation();
  const drawer = useDrawerContext();
  const isMounted = useIsMounted();

  const changeUser = (id: string, patch: Partial<Invitee>) =>
    setUsers((all) => all.map((user) => (user.id === id ? { ...user, ...patch } : user)));

  /** Asks whether the address belongs to a member. If that fails, the server decides on sending. */
  const lookUpUser = async (user: Invitee): Promise<Invitee> => {
    const { id, email } = user;
    const isMember = await searchForMemberByEmail(email).then(
      (data) => Boolean(data?.searchForMemberByEmail),
      (error) => {
        markHandled(error);
        return false;
      },
    );
    const lookUp = { email, isMember };
    // The text may have changed since, and then has a look-up of its own.
    setUsers((all) =>
      all.map((one) => (one.id === id && one.email === email ? { ...one, lookUp } : one)),
    );
    return { ...user, lookUp };
  };

  const send = async () => {
    const checked = await Promise.all(
      users.map((user) => (isPending(user) ? lookUpUser(user) : user)),
    );
    const { data } = await sendUserInvites(invitationOf(checked, rooms, groups));
    if (!data?.sendUserInvites) return enqueueError(translate('action_failed'));
    enqueueSnackbar(`${translate('invite_four')} ${translate('invite_cont_four')}`);
    const left = checked.filter((user) => user.email && !isValid(user));
    if (left.length) return setUsers(() => left);
    // The drawer may show something else by now.
    if (isMounted()) void leaveFreely(() => drawer?.toggleRightDrawer({ open: false })());
  };

  const sendInvites = useSingleFlight(async () => {
    setIsSending(true);
    try {
      await send();
    } catch (error) {
      markHandled(error);
      enqueueError(errorText(error));
      // Who was invited is a member by now.
      if (error instanceof FirstVersionSaved)
        await Promise.all(users.filter(isValid).map(lookUpUser));
    } finally {
      setIsSending(false);
    }
  });

  return {
    users,
    addUser: () => setUsers((all) => [...all, newInvitee()]),
    removeUser: (id: string) => setUsers((all) => all.filter((user) => user.id !== id)),
    changeUser,
    lookUpUser,
    rooms,
    setRooms: (rooms: SearchEntity[]) => change((latest) => ({ ...latest, rooms })),
    groups,
    setGroups: (groups: SearchEntity[]) => change((latest) => ({ ...latest, groups })),
    hasValidEmails: users.some(isValid),
    sendInvites,
    isSending,
  };
}

const InviteUsersContext = createContext<ReturnType<typeof useInvitation> | null>(null);

/** Holds the invitation that is being written, and sends it. */
export function InviteUsersContextProvider({ children }: { children: ReactNode }) {
  return <InviteUsersContext value={useInvitation()}>{children}</InviteUsersContext>;
}

export function useInviteUsersContext() {
  const invitation = use(InviteUsersContext);
  if (!invitation) throw new Error('InviteUsersContextProvider is missing');
  return invitation;
}
