import { getWirecall } from 'app/_helpers/wirecall';
import { refused, useRestAction, useSupportMessage } from '../useRestAction';

export interface ClaimInput {
  /** The employee id. */
  username: string;
  /** As a date input reports it: YYYY-MM-DD. */
  dateOfBirth: string;
  email: string;
  phoneNumber: string;
  password: string;
  confirmPassword: string;
}

/** Reorders the text: parsing it as a `Date` would shift the day in some time zones. */
const monthFirst = (day: string) => day.replace(/^(\d+)-(\d+)-(\d+)$/, '$2/$3/$1');

/** Sets the password of an account that the organisation has prepared. */
export function useClaimAccount() {
  const [claimAccount, state] = useRestAction(async (input: ClaimInput) => {
    const { verifyError } = await getWirecall().post<{ verifyError?: string }>(
      '/verifyjoinnow.json',
      {
        employee_id: input.username,
        date_of_birth: monthFirst(input.dateOfBirth),
        email: input.email,
        phone: input.phoneNumber,
        password1: input.password,
        password2: input.confirmPassword,
      },
    );
    return verifyError ? refused(verifyError) : { success: true };
  }, useSupportMessage('failed_claiming'));
  return { claimAccount, ...state };
}
