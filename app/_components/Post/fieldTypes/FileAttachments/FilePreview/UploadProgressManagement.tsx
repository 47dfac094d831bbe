/*
 * Replaces the progress bar after a failed upload with the error's message and two buttons. It
 * keeps no state: both choices go straight to the callbacks.
 */
import { faRedo, faTimes } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Button } from 'lib/components/Button';
import { ErrorBanner } from 'lib/components/ErrorBanner';
import { styled } from 'lib/styling';

interface UploadProgressManagementProps {
  error: { message: string };
  retry: () => void;
  onCancel: () => void;
}

/** Says why an upload failed, and offers to retry or cancel it. */
export function UploadProgressManagement({
  error,
  retry,
  onCancel,
}: UploadProgressManagementProps) {
  // The callbacks are wrapped so that they are called without arguments and don't receive the
  // click event.
  return (
    <>
      <Reason error={error} />
      <Buttons>
        <Button
          tertiary
          withBorder
          text={<Translate id="retry_upload" />}
          rightIcon={faRedo}
          onClick={() => retry()}
        />
        <Button
          tertiary
          withBorder
          text={<Translate id="cancel_upload" />}
          rightIcon={faTimes}
          onClick={() => onCancel()}
        />
      </Buttons>
    </>
  );
}

/**
 * Lifts the banner's size limits, so that a long message can use the full width and height of the
 * card.
 */
const Reason = styled(ErrorBanner)`
  margin: 0 0 0.5rem;
  max-width: none;
  max-height: none;
`;

const Buttons = styled.div`
  display: flex;
  gap: 0.5rem;
`;
