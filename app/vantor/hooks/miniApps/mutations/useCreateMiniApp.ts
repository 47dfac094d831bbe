import { useCallback } from 'react';
import { useFormUpload } from './useFormUpload';

interface NewMiniApp {
  accountId: number;
  name: string;
  type: string;
  wantsMySQL: boolean;
  wantsPostgresql: boolean;
  wantsTraining: boolean;
  wantsSupport: boolean;
  wantsChat: boolean;
  /** The archive with the app's front end. */
  sketch?: File;
}

const flag = (isOn: boolean) => (isOn ? '1' : '0');

/** Creates a mini app in a cloud account. */
export function useCreateMiniApp() {
  const { upload, state } = useFormUpload('Error: failed to create new Mini App');
  const createMiniApp = useCallback(
    ({ accountId, sketch, ...app }: NewMiniApp) =>
      upload(`/apps/${accountId}/platform`, [
        ['app_name', app.name],
        ['type', app.type],
        ['wants_mysql', flag(app.wantsMySQL)],
        ['wants_postgresql', flag(app.wantsPostgresql)],
        ['wants_training', flag(app.wantsTraining)],
        ['wants_support', flag(app.wantsSupport)],
        ['wants_chat', flag(app.wantsChat)],
        ['zip_frontend', sketch],
      ]),
    [upload],
  );
  return { createMiniApp, ...state };
}
