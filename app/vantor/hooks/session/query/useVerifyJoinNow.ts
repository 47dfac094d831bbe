import { getWirecall } from 'app/_helpers/wirecall';
import { useState } from 'react';
import { refused, supportMessage, useRestAction } from '../useRestAction';

type UserType = 'unclaimedUser' | 'ssoUser' | 'localUser';

/** Looks up which kind of account an employee id or email address belongs to. */
export function useVerifyJoinNow() {
  const [userType, setUserType] = useState<UserType | null>(null);
  const [verifyJoinNow, state] = useRestAction<{ username: string }, { userType: UserType }>(
    async ({ username }) => {
      const { userClaimed } = await getWirecall().get<{ userClaimed: UserType | 'userNotFound' }>(
        '/verifyjoinnow.json',
        { params: { usernameInput: username } },
      );
      if (userClaimed === 'userNotFound') return refused('Employee ID or Email not registered.');
      setUserType(userClaimed);
      return { success: true, userType: userClaimed };
    },
    supportMessage('joining'),
  );
  return { verifyJoinNow, userType, ...state };
}
