import { getWirecall } from 'app/_helpers/wirecall';
import { getBridge } from 'lib/bridge';

/** Stops push notifications to this device. Call it before logout: it needs the session keys. */
export async function deregisterDevice() {
  const device = getBridge()?.device;
  if (!device) return;
  await getWirecall().delete('/unregister/1/user_devices/1', {
    uuid: device.uuid,
    method: 'delete',
  });
}
