import { history } from 'app/_helpers/history';
import { useEffect } from 'react';

/** Goes on to another address, which takes the shown one's place in the history. */
export function Redirect({ to }: { to: string }) {
  useEffect(() => void history.replace(to), [to]);
  return null;
}
