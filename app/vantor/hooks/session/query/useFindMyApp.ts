import { getWirecall } from 'app/_helpers/wirecall';
import { CONFIG } from 'lib/config';
import { useState } from 'react';
import { type RestResult, refused, useSupportMessage } from '../useRestAction';

/** An organisation that knows a user name. */
export interface FoundApp {
  id: number | string;
  app_name: string;
  domain_name: string;
}

interface FindResponse {
  sites?: (Omit<FoundApp, 'id'> & Partial<FoundApp>)[];
}

/** Finds a member's organisations. A failed search keeps the previous `data`. */
export function useFindMyApp() {
  const notFound = useSupportMessage('failed_finding_app');
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<Error | null>(null);
  const [data, setData] = useState<FoundApp[] | null>(null);

  async function findMyApp({
    username,
  }: {
    username: string;
  }): Promise<RestResult<{ foundDomains: FoundApp[] }>> {
    setLoading(true);
    setError(null);
    try {
      const { sites } = await getWirecall().get<FindResponse>(
        `${CONFIG.loginPluginUrl}/login_router.json`,
        { params: { extension_find_apps: 1, input: username } },
      );
      const foundDomains = (sites ?? []).map((site, index) => ({ ...site, id: site.id ?? index }));
      setData(foundDomains);
      return { success: true, foundDomains };
    } catch (failure) {
      setError(failure as Error);
      return refused(notFound);
    } finally {
      setLoading(false);
    }
  }

  return { findMyApp, loading, error, data };
}
