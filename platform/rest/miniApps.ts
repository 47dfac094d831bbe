/*
 * Creates mini apps for an account and edits how they are displayed. Both routes go through
 * forManagers, which resolves the account in the path and hands it to the handler only if the
 * signed-in member may manage its apps.
 */
import type { Context } from '../context';
import { createRooms, newMiniApp, newPassword } from '../miniApps/createApp';
import { updateOffer } from '../miniApps/offerApp';
import { type MiniAppAccount, managesApps } from '../store/miniApps';
import { type Call, type Handler, route, signedIn } from './route';
import { Reply } from './send';
import { storeUpload } from './uploads';

/** For those who may manage the apps of the account in the path. */
const forManagers = (
  handle: (call: Call, caller: Context, account: MiniAppAccount) => unknown,
): Handler =>
  signedIn((call, caller) => {
    // An unknown account gets the same 403 as a forbidden one.
    const account = call.store.miniAppAccounts.get(Number(call.params.account));
    return account && managesApps(caller.member, account)
      ? handle(call, caller, account)
      : new Reply(403, { error: 'You may not manage the apps of this account' });
  });

const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

export const miniAppRoutes = [
  route(
    'POST /apps/:account/platform',
    forManagers(({ store, values }, caller, account) => {
      const name = textOf(values.app_name);
      const type = values.type === 'zip_frontend' ? 'zip_frontend' : 'php';
      // Checked before createRooms runs, so a nameless request leaves no rooms behind.
      if (!name) return new Reply(422, { error: 'A mini app needs a name' });
      const hasDatabase = values.wants_mysql === '1' || values.wants_postgresql === '1';
      // The arguments are evaluated first, so the rooms exist before the app that refers to them
      // is added.
      const { id } = store.miniApps.add(
        newMiniApp({
          accountId: account.id,
          name,
          type,
          ...(hasDatabase && { databasePassword: newPassword() }),
          roomIds: createRooms(caller, name, {
            training: values.wants_training === '1',
            support: values.wants_support === '1',
            chat: values.wants_chat === '1',
          }),
        }),
      );
      return { id };
    }),
  ),

  route(
    'POST /miniapp_information/:account/platform/:id',
    forManagers(({ store, params, values, uploads }, caller, account) => {
      const app = store.miniApps.get(Number(params.id));
      // Covers an unknown id as well, since undefined never equals the account's id. An app can't
      // be edited through another account's path.
      if (app?.accountId !== account.id) {
        return new Reply(404, { error: 'Mini app not found' });
      }
      const icon = uploads.find(({ field }) => field === 'icon');
      if (icon && !icon.type.startsWith('image/')) return new Reply(422, { error: 'Not an image' });
      // Replaces the whole display: a blank title falls back to the app's name, and without an
      // uploaded icon the submitted iconUrl is used, or an empty string.
      app.display = {
        title: textOf(values.title) || app.name,
        iconUrl: icon ? storeUpload(store, icon, caller.member) : textOf(values.iconUrl),
        screenType: textOf(values.screenType) || 'wide',
      };
      updateOffer(caller, app);
      return {};
    }),
  ),
];
