import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { Action, Actions, QuestionBody } from 'app/_components/Modals/modalBodies/actions';
import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { ErrorBanner } from 'lib/ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface ManageDraftProps {
  hasPendingFileUploads: boolean;
  /** To keep the draft replaces what its author has written on another device. */
  isReplacing: boolean;
  /** The recipients that a kept draft will lack. */
  findLostAddresses: () => Promise<string[]>;
  /**
   * Saves the draft and closes the drawer, unless the member must first see something there. If it would
   * lose more addresses than these, it resolves to them.
   */
  onKeepCallback: (lostAddresses: string[]) => Promise<'kept' | 'failed' | 'open' | string[]>;
  /** Deletes the draft, then closes the drawer. */
  onDiscardCallback: () => Promise<void>;
  /** Called whenever the dialog has gone, with whether the draft was kept or discarded. */
  onClosed: (hasLeft: boolean) => void;
  closeModal: () => void;
}

/** Asks what to do with the draft when the composer closes. */
export default function ManageDraftModalBody({
  hasPendingFileUploads,
  isReplacing,
  findLostAddresses,
  onKeepCallback,
  onDiscardCallback,
  onClosed,
  closeModal,
}: ManageDraftProps) {
  const questionId = useDialogTitleId();
  const [running, setRunning] = useState<'keep' | 'discard'>();
  const [isUnsaved, setUnsaved] = useState(false);

  const hasLeft = useRef(false);
  const reportClosing = useEffectEvent(() => onClosed(hasLeft.current));
  useEffect(() => () => reportClosing(), []);

  const [lostAddresses, setLostAddresses] = useState<string[]>([]);
  const showLostAddresses = useEffectEvent(async () => setLostAddresses(await findLostAddresses()));
  useEffect(() => void showLostAddresses(), []);

  function leave() {
    hasLeft.current = true;
    closeModal();
  }

  async function keep() {
    const outcome = await onKeepCallback(lostAddresses);
    if (outcome === 'kept') leave();
    else if (outcome === 'open') closeModal();
    else if (outcome === 'failed') setUnsaved(true);
    else setLostAddresses(outcome);
  }

  async function discard() {
    await onDiscardCallback();
    leave();
  }

  /** The buttons ignore presses instead of being disabled, so that focus stays on them. */
  const run = (name: 'keep' | 'discard', action: () => Promise<void>) => async () => {
    if (running) return;
    setRunning(name);
    setUnsaved(false);
    await action().finally(() => setRunning(undefined));
  };

  return (
    <QuestionBody>
      {isUnsaved && (
        <Failure>
          <Translate id="draft_not_kept" />
        </Failure>
      )}
      {isReplacing && (
        <Failure>
          <Translate id="draft_replaces_other" />
        </Failure>
      )}
      {hasPendingFileUploads && (
        <Failure>
          <Translate id="uploads_will_be_lost" />
        </Failure>
      )}
      {lostAddresses.length > 0 && (
        <Failure>
          <Translate
            id="draft_loses_addresses"
            extraProps={{ addresses: lostAddresses.join(', ') }}
          />
        </Failure>
      )}
      <T6 as="p" id={questionId}>
        <Translate id="discard_draft_message" />
      </T6>
      <Actions>
        <Action tertiary onClick={closeModal}>
          <Translate id="cancel" />
        </Action>
        <Action secondary loading={running === 'keep'} onClick={run('keep', keep)}>
          <Translate id="keep_draft" />
        </Action>
        <Action loading={running === 'discard'} onClick={run('discard', discard)}>
          <Translate id="discard_draft" />
        </Action>
      </Actions>
    </QuestionBody>
  );
}

const Failure = styled(ErrorBanner)`
  margin: 0.5rem 0 1rem;
  max-width: none;
`;
