import { useMenu } from 'app/vantor/hooks/menu/query/useMenu';
import { useDeferredValue, useEffect } from 'react';
import { useMenuContext } from './Context/MenuContext';
import { Placeholder } from './Placeholder';
import { TreeComponent } from './tree/TreeComponent';

const SCROLL_PERIOD = 1000;

/** The sidebar's menu. */
export function Menu() {
  // Deferred, so that rendering the many rows never delays the screen beside them.
  const loading = useDeferredValue(useMenu().loading, true);
  const { shouldScrollIntoViewRef } = useMenuContext();
  useEffect(() => {
    if (loading) return;
    const timer = setTimeout(() => {
      shouldScrollIntoViewRef.current = false;
    }, SCROLL_PERIOD);
    return () => clearTimeout(timer);
  }, [loading, shouldScrollIntoViewRef]);
  return loading ? <Placeholder /> : <TreeComponent />;
}
