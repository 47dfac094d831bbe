import { keyframes } from '@emotion/react';
import { faCheck } from '@fortawesome/free-solid-svg-icons';
import { Translate, useTranslate } from 'app/_translate';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useAcceptTermsAndConditions } from 'app/vantor/hooks/user/mutations/useAcceptTermsAndConditions';
import { ParsedContent } from 'lib/storedHTML/ParsedContent';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { useState } from 'react';

function show(dialog: HTMLDialogElement | null) {
  if (!dialog || dialog.open) return;
  dialog.showModal();
  // By default the button gets the focus, which would scroll past long terms.
  dialog.focus();
  dialog.scrollTop = 0;
}

/**
 * A native modal dialog, so that it stays above every other layer and keeps the keyboard out of
 * the app, also when one of the app's own dialogs opens later.
 */
export default function TermsAndConditionsContent({ htmlString }: { htmlString: string }) {
  const label = useTranslate({ id: 'terms_and_conditions' });
  const { acceptTermsAndConditions, loading, error } = useAcceptTermsAndConditions();
  // The cache can't tell when the member's settings have failed to load.
  const [isAccepted, setIsAccepted] = useState(false);
  if (isAccepted) return null;

  const accept = () => {
    // A toast would be hidden below the dialog, so the failure shows in place.
    if (!loading) acceptTermsAndConditions().then(() => setIsAccepted(true), markHandled);
  };
  return (
    <Overlay
      ref={show}
      tabIndex={-1}
      aria-label={label}
      onCancel={(event) => event.preventDefault()}
      // Browsers don't let a page cancel a repeated Escape.
      onClose={(event) => show(event.currentTarget)}
    >
      <Column>
        <ParsedContent textContent={htmlString} />
        <Actions>
          <AcceptButton rightIcon={faCheck} loading={loading} onClick={accept}>
            <Translate id="accept" />
          </AcceptButton>
          <Failure role="alert">{error && <Translate id="action_failed" />}</Failure>
        </Actions>
      </Column>
    </Overlay>
  );
}

const fadeIn = keyframes`
  from { opacity: 0; }
`;

const Overlay = styled.dialog`
  width: 100%;
  max-width: none;
  height: 100%;
  max-height: none;
  padding: 0;
  border: 0;
  outline: none;
  background: ${white};
  color: ${neutral(600)};
  user-select: text;
  animation: ${fadeIn} 500ms;

  &::backdrop {
    background: none;
  }
  @media (prefers-reduced-motion: reduce) {
    animation: none;
  }
`;

const Column = styled.div`
  display: flex;
  flex-direction: column;
  justify-content: center;
  gap: 2rem;
  box-sizing: border-box;
  max-width: 44rem;
  min-height: 100%;
  margin: 0 auto;
  padding: calc(2rem + env(safe-area-inset-top)) 1.5rem calc(2rem + env(safe-area-inset-bottom));
`;

const Actions = styled.div`
  display: grid;
  justify-items: center;
  gap: 0.75rem;
`;

const AcceptButton = styled(Button)`
  max-width: 12rem;
`;

const Failure = styled.div`
  min-height: 1.5rem;
  font-weight: bold;
  text-align: center;
`;
