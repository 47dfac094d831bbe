import { getWirecall } from 'app/_helpers/wirecall';
import { getBridge } from 'lib/bridge';

/** Ends the pushes to this device; asked for with the keys of the session that is about to end. */
export async function deregisterDevice() {
  const device = getBridge()?.device;
  if (!device) return;
  await getWirecall().delete('/unregister/1/user_devices/1', {
    uuid: device.uuid,
    method: 'delete',
  });
}
