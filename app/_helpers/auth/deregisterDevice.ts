import { getWirecall } from 'app/_helpers/wirecall';
import { getBridge } from 'lib/bridge';

/**
 * Stops push notifications to this device, if the server can be told. Call it before the session ends: it
 * needs the keys.
 */
export async function deregisterDevice() {
  const device = getBridge()?.device;
  if (!device) return;
  const body = { uuid: device.uuid, method: 'delete' };
  await getWirecall()
    .delete('/unregister/1/user_devices/1', body)
    .catch(() => {});
}
