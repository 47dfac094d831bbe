import { getWirecall } from 'app/_helpers/wirecall';
import { getBridge } from 'lib/bridge';

/** Registers this device's push token with the server. */
export function pushRegistration({ registrationId }: { registrationId: string }) {
  const { device, buildInfo } = getBridge() ?? {};
  if (!device) return;
  const record = {
    uuid: device.uuid,
    device_token: registrationId,
    platform: device.platform,
    os_version: device.version,
    model: device.model,
    bundle_id: buildInfo?.packageName,
    app_version: buildInfo?.version,
    debug: buildInfo?.debug ? 1 : 0,
  };
  // Nothing for the member to act on: the next start of the app registers the device again.
  getWirecall()
    .post('/user_devices.json', record)
    .catch(() => {});
}
