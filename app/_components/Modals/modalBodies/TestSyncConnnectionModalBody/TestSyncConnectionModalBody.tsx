/*
 * Runs a directory sync test with the settings it was given and a user name typed here, then
 * prints the answer as JSON. The settings pass through unchanged and nothing in this dialog stores
 * them. `useTestSyncConnection` owns the request: `loading` shows a waiting toast, and `data`
 * brings up the result below the button.
 */
import { faNetworkWired } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import {
  type SyncConnection,
  useTestSyncConnection,
} from 'app/vantor/hooks/settings/mutations/useTestSyncConnection';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';
import { Action, Actions, QuestionBody } from '../actions';

/** Tries a directory sync's settings as they stand in the dialog below, before they are saved. */
export default function TestSyncConnectionModalBody({
  settings,
  authServerId,
  type,
}: SyncConnection & { closeModal: () => void }) {
  const { translate } = useTranslation();
  // Sent exactly as typed, without trimming or a check for an empty field.
  const [userToTest, setUserToTest] = useState('');
  // The result is hidden for null alone, so an answer such as `false` or `{}` is still shown. An
  // indent of 2 puts each property on its own line.
  const { testSyncConnection, loading, data } = useTestSyncConnection();
  const pleaseWait = useTranslate({ id: 'please_wait' });
  return (
    <QuestionBody>
      {loading && <SavingToast message={pleaseWait} />}
      <Input
        label={translate('sync_test_user')}
        value={userToTest}
        onChange={({ target }) => setUserToTest(target.value)}
      />
      <Actions>
        <Action
          secondary
          rightIcon={faNetworkWired}
          text={translate('sync_test')}
          onClick={() => testSyncConnection({ settings, userToTest, authServerId, type })}
        />
      </Actions>
      {data !== null && (
        <>
          <T6>{translate('sync_test_result_is')}</T6>
          <Answer
            readOnly
            aria-label={translate('sync_test_result')}
            value={JSON.stringify(data, null, 2)}
          />
        </>
      )}
    </QuestionBody>
  );
}

/**
 * A read-only textarea keeps the answer selectable and scrolls when it is long. Of the 10rem
 * height 1rem is padding, which leaves 9rem, about seven lines of 1.25rem.
 */
const Answer = styled.textarea`
  display: block;
  box-sizing: border-box;
  width: 100%;
  height: 10rem;
  padding: 0.5rem 0;
  border: 0;
  background: none;
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 0.8125rem / 1.25rem 'Source Code Pro', monospace;
  resize: none;
`;
