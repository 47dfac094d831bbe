import { history } from 'app/_helpers/history';
import { useEffect } from 'react';

/** Navigates to `to`, replacing the current history entry. */
export function Redirect({ to }: { to: string }) {
  useEffect(() => void history.replace(to), [to]);
  return null;
}
