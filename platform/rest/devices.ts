/*
 * Keeps one record per device uuid in the store, owned by the member who registered it last.
 */
import { route, signedIn } from './route';

/** Registers and unregisters a member's phones for push notifications. */
export const deviceRoutes = [
  route(
    'POST /user_devices.json',
    signedIn(({ values }, { store, member }) => {
      // memberId follows the spread, so a memberId in the request can't replace the real one.
      store.devices.set(String(values.uuid), { ...values, memberId: member.id });
      return {};
    }),
  ),

  route(
    'DELETE /unregister/1/user_devices/1',
    signedIn(({ values }, { store, member }) => {
      const uuid = String(values.uuid);
      // A phone that another member has since registered stays registered.
      if (store.devices.get(uuid)?.memberId === member.id) store.devices.delete(uuid);
      return {};
    }),
  ),
];
