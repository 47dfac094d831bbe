import { KEEP_CLEAR, moveToasts } from 'app/_components/ToastNotifications/keepClear';
import { STAYS_USABLE } from 'app/_helpers/unsavedWork/places';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ComponentProps } from 'react';

const onMount = (buttons: HTMLElement | null) => {
  if (buttons) moveToasts();
};

/** The buttons below a dialog's text: the first at the left, what follows at the right. */
export const Actions = (props: ComponentProps<'div'>) => (
  <Row ref={onMount} {...KEEP_CLEAR} {...props} />
);

const Row = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  margin-top: 1.5rem;
`;

/** A button as wide as its text. */
export const Action = styled(Button)`
  width: auto;
  min-width: 5rem;
  padding: 0 ${({ rightIcon }) => (rightIcon ? 0 : '1rem')} 0 1rem;
  justify-content: center;
`;

/** The body of a dialog that asks a short question. */
export const QuestionBody = styled.div`
  width: 25rem;
  max-width: calc(100vw - 3rem);
`;

/** A button at the left end of the row. */
export const LeftAction = styled(Action)`
  margin-right: auto;
`;

/** The button that closes a dialog, also while its form is being sent. */
export const CancelAction = (props: ComponentProps<typeof LeftAction>) => (
  <LeftAction
    tertiary
    type="button"
    text={<Translate id="cancel" />}
    {...STAYS_USABLE}
    {...props}
  />
);
