import { getWirecall } from 'app/_helpers/wirecall';
import { useTranslate } from 'app/_translate';
import { useState } from 'react';
import { refused, useRestAction, useSupportMessage } from '../useRestAction';

type UserType = 'unclaimedUser' | 'ssoUser' | 'localUser';

/** Looks up which kind of account an employee id or email address belongs to. */
export function useVerifyJoinNow() {
  const notRegistered = useTranslate({ id: 'account_not_registered' });
  const [userType, setUserType] = useState<UserType | null>(null);
  const [verifyJoinNow, state] = useRestAction<{ username: string }, { userType: UserType }>(
    async ({ username }) => {
      const { userClaimed } = await getWirecall().get<{ userClaimed: UserType | 'userNotFound' }>(
        '/verifyjoinnow.json',
        { params: { usernameInput: username } },
      );
      if (userClaimed === 'userNotFound') return refused(notRegistered);
      setUserType(userClaimed);
      return { success: true, userType: userClaimed };
    },
    useSupportMessage('failed_joining'),
  );
  return { verifyJoinNow, userType, ...state };
}
