import { getPreferredPluginServer } from 'app/_helpers/auth/getPreferredPluginServer';
import { downloadFile } from 'app/_helpers/downloadFile';
import { getSharedKey } from 'lib/session/keys';
import { useAppSettings } from 'lib/ui';

/** Opens a page of the plugin server's presentation service, signed in with the shared key. */
export function useOpenSalesPage(page: 'pd_test_control' | 'metrics_presentations') {
  const appSettings = useAppSettings();
  return (query: string) => {
    const service = `${getPreferredPluginServer({ appSettings })}/plugincore/index.php/plugins/quib_drive`;
    downloadFile(`${service}/${page}?shared_key=${getSharedKey()}&${query}`);
  };
}
