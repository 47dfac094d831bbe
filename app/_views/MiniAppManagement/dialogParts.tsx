/*
 * Holds the layout shared by the mini app dialogs: a scrolling content area, a row with close and
 * confirm buttons, and a labelled box for related controls.
 */
import { Action, Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { scrollHeight } from 'app/_components/Modals/scrollHeight';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

export const DIALOG_WIDTH = '25.5rem';

/** Scrolls under the dialog's title. The padding leaves room for focus rings. */
export const Scroller = styled.div`
  margin: 0 -0.375rem;
  padding: 0.375rem;
  max-height: ${scrollHeight('15rem')};
  overflow-y: auto;
`;

interface DialogButtonsProps {
  onClose: () => void;
  /** Hides the confirm button. */
  isIncomplete?: boolean;
  loading: boolean;
  onConfirm: () => void;
}

/**
 * An incomplete form has no confirm button at all, rather than a disabled one; closing is possible
 * in either case. When isIncomplete is left out, the form counts as complete.
 */
export const DialogButtons = ({
  onClose,
  isIncomplete,
  loading,
  onConfirm,
}: DialogButtonsProps) => (
  <Actions>
    <CancelAction text={<Translate id="close" />} onClick={onClose} />
    {!isIncomplete && (
      <Action
        type="submit"
        loading={loading}
        onClick={onConfirm}
        text={<Translate id="confirm" />}
      />
    )}
  </Actions>
);

/** A heading over related controls of a dialog. */
export const Box = ({ label, children }: { label: ReactNode; children: ReactNode }) => (
  <Group>
    <legend>{label}</legend>
    {children}
  </Group>
);

/**
 * Browsers keep a fieldset at least as wide as its content's minimum. Setting min-width to 0 lets
 * it shrink with the dialog.
 */
const Group = styled.fieldset`
  margin: 0.5rem 0;
  padding: 0.5rem;
  min-width: 0;
  border: 0.125rem solid ${({ theme }) => theme.color.neutral[100]};
  border-radius: 0.375rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.875rem;
`;
