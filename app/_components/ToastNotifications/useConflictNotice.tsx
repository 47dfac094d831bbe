import { Translate } from 'app/_translate';
import { useEffect, useState } from 'react';
import { useSnackbar } from './useSnackbar';

/**
 * Returns a function that takes a newer version of the edited record, also during a render, and says
 * that a colleague has changed the same. Each version is reported once.
 */
export function useConflictNotice<Version extends object>() {
  const [contested, setContested] = useState<Version>();
  const { enqueueSnackbar } = useSnackbar();
  useEffect(() => {
    if (contested) enqueueSnackbar(<Translate id="edited_by_colleague" />);
  }, [contested, enqueueSnackbar]);
  return (version: Version) => setContested(version);
}
