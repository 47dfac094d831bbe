import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { isSecondClick } from 'app/_helpers/isSecondClick';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { styled, T6 } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { type ReactNode, useState } from 'react';
import { flushSync } from 'react-dom';
import { useDialogTitleId } from '../DialogTitleId';
import { Action, Actions, QuestionBody } from './actions';

export interface ConfirmActionProps {
  message?: ReactNode;
  /** The message holds more than the question, which has the id from `useDialogTitleId`. */
  hasOwnDescription?: boolean;
  /** May be async. Throwing, or returning an object with an `error`, keeps the dialog open. */
  confirmAction?: () => unknown;
  /** Runs after that, once the dialog has closed: what it opens may take the focus. */
  onConfirmed?: () => void;
  confirmButtonText?: ReactNode;
  cancelButtonText?: ReactNode;
  /** Runs after the dialog has closed on cancel. */
  cancelAction?: () => void;
  /** Adds a third button, which leaves the dialog open until its action calls `close`. */
  thirdButtonText?: ReactNode;
  thirdAction?: (close: () => void) => unknown;
  /** Doesn't block the page while the action runs. */
  hideLoading?: boolean;
}

const doNothing = () => {};

const hasError = (result: unknown) =>
  typeof result === 'object' && result !== null && 'error' in result && Boolean(result.error);

/** Prompts the member to confirm or cancel an action. */
export default function ConfirmActionModalBody({
  message,
  hasOwnDescription = false,
  confirmAction = doNothing,
  onConfirmed = doNothing,
  confirmButtonText = <Translate id="confirm" />,
  cancelButtonText = <Translate id="cancel" />,
  cancelAction = doNothing,
  thirdButtonText,
  thirdAction = doNothing,
  hideLoading = false,
  closeModal,
}: ConfirmActionProps & { closeModal: () => void }) {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState('');
  const errorText = useErrorText();
  const { translate } = useTranslation();
  const messageId = useDialogTitleId();

  // The second half of a double click on the dialog's opener may land on any of its buttons.
  const cancel = () => {
    if (isSecondClick()) return;
    closeModal();
    cancelAction();
  };
  const run = useSingleFlight(async (action: () => unknown) => {
    setLoading(true);
    try {
      await action();
    } catch (thrown) {
      markHandled(thrown);
      setError(errorText(thrown) || translate('error_occurred'));
    } finally {
      setLoading(false);
    }
  });
  const confirm = () =>
    run(async () => {
      if (hasError(await confirmAction())) return setError(translate('error_occurred'));
      flushSync(closeModal);
      onConfirmed();
    });
  const runThird = () => run(() => thirdAction(closeModal));

  return (
    <QuestionBody>
      {loading && !hideLoading && <SavingToast message={translate('please_wait')} />}
      {error && <Failure>{error}</Failure>}
      {message && <Message id={hasOwnDescription ? undefined : messageId}>{message}</Message>}
      <Actions>
        <Cancel tertiary onClick={cancel} text={cancelButtonText} />
        <Action onClick={confirm} text={confirmButtonText} />
        {thirdButtonText && <Action secondary onClick={runThird} text={thirdButtonText} />}
      </Actions>
    </QuestionBody>
  );
}

/** Under an empty title row it keeps clear of the close button. */
const Failure = styled(ErrorBanner)`
  margin: 0 0 1rem;
  max-width: none;
  div:empty + div > & {
    margin-top: 2rem;
  }
`;

const Message = styled(T6.withComponent('div'))`
  overflow-wrap: break-word;
`;

const Cancel = styled(Action)`
  margin-right: auto;
`;
