/*
 * Asks for an email address and passes it to `onSubmit`. `useReportAddress` supplies the address
 * to start from and wraps the submit step, so the button calls `confirm` and reaches `onSubmit`
 * only if that lets it through.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, T6 } from 'lib/styling';
import { useContext } from 'react';
import { DialogTitleId } from '../DialogTitleId';
import { Action, Actions, QuestionBody } from './actions';
import { AddressInput, useReportAddress } from './ReportAddress';

interface SendReportProps {
  /** The dialog closes once this has resolved, and stays open if it rejects. */
  onSubmit: (report: { email: string }) => unknown;
  closeModal: () => void;
}

/** Asks where to mail a post's report. Open it with `useMailedReport`. */
export default function SendReportModalBody({ onSubmit, closeModal }: SendReportProps) {
  const { translate } = useTranslation();
  // Comes from a context above and goes on the question, so the question itself can name the
  // dialog.
  const titleId = useContext(DialogTitleId);
  // A rejection skips `closeModal` and travels on through the promise that `confirm` returns.
  const { email, setEmail, confirm } = useReportAddress(async (address) => {
    await onSubmit({ email: address });
    closeModal();
  });
  return (
    <QuestionBody>
      <Question id={titleId}>{translate('report_address_question')}</Question>
      <AddressInput
        placeholder={translate('email_text')}
        value={email}
        onChange={({ target }) => setEmail(target.value)}
      />
      <Actions>
        <Action text={translate('submit_text')} onClick={confirm} />
      </Actions>
    </QuestionBody>
  );
}

const Question = styled(T6.withComponent('p'))`
  margin: 0 0 0.75rem;
`;
