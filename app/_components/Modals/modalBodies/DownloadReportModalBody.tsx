import { Translate, useTranslate } from 'app/_translate';
import type { KeyboardEvent } from 'react';
import { Action, Actions, QuestionBody } from './actions';
import { AddressInput, useReportAddress } from './ReportAddress';

/** Key code rather than key: the Enter that ends an IME composition has another code. */
const WHICH_ENTER = 13;

/** Asks where to mail a dashboard's report. Open it with `useMailedReport`. */
export default function DownloadReportModalBody({ onClick }: { onClick: (email: string) => void }) {
  const { email, setEmail, confirm } = useReportAddress(onClick);
  const placeholder = useTranslate({ id: 'email_address' });
  const confirmOnEnter = (event: KeyboardEvent) => {
    if (event.which !== WHICH_ENTER) return;
    event.preventDefault();
    confirm();
  };
  return (
    <QuestionBody>
      <AddressInput
        placeholder={placeholder}
        value={email}
        onChange={({ target }) => setEmail(target.value)}
        onKeyDown={confirmOnEnter}
      />
      <Actions>
        <Action text={<Translate id="confirm" />} onClick={confirm} />
      </Actions>
    </QuestionBody>
  );
}
