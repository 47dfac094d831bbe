import { useApolloClient } from '@apollo/client/react';
import { createOnce, isNamed, lookUp } from 'app/vantor/client/creationLink';
import { GET_MINI_APPS } from 'app/vantor/gql/src/miniApps/query/getMiniApps';
import { useCallback, useRef } from 'react';
import { type FormParts, useFormUpload } from './useFormUpload';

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
export function useCreateMiniApp(onError: (error: Error) => void) {
  const { upload, state } = useFormUpload('miniapp_not_created', onError);
  const client = useApolloClient();
  const form = useRef(null);
  const createMiniApp = useCallback(
    ({ accountId, sketch, ...app }: NewMiniApp) => {
      const parts: FormParts = [
        ['app_name', app.name],
        ['type', app.type],
        ['wants_mysql', flag(app.wantsMySQL)],
        ['wants_postgresql', flag(app.wantsPostgresql)],
        ['wants_training', flag(app.wantsTraining)],
        ['wants_support', flag(app.wantsSupport)],
        ['wants_chat', flag(app.wantsChat)],
        ['zip_frontend', sketch],
      ];
      return upload(`/apps/${accountId}/platform`, parts, (send) =>
        createOnce({
          client,
          ...lookUp({
            query: GET_MINI_APPS,
            variables: { input: { accountId } },
            find: ({ getMiniApps }) => getMiniApps.apps.filter(isNamed(app.name)),
          }),
          kind: 'mini app',
          content: JSON.stringify([accountId, app]),
          form,
          send,
          idOf: (answer) => Number(Object(answer).id),
          answerFor: (record) => record,
        }),
      );
    },
    [client, upload],
  );
  return { createMiniApp, ...state };
}
