import { Input } from 'app/_components/FormElements/Input';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { primaryAddress } from 'app/vantor/hooks/user/primaryAddress';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import type { ComponentProps } from 'react';

/** The address that a report is mailed to: the member's own until they type another. */
export function useReportAddress() {
  const { data: member } = useUser();
  const own = primaryAddress(member);
  const [typed, setTyped] = useUnsavedState<string | undefined>(
    'report address',
    undefined,
    (typed) => typed !== undefined && typed !== own,
  );
  return [typed ?? own, setTyped] as const;
}

export const AddressInput = (props: ComponentProps<typeof Input>) => (
  <Input fullWidth aria-label={props.placeholder} autoComplete="email" {...props} />
);
