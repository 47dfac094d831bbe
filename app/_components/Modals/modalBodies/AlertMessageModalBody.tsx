import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import type { ReactNode } from 'react';
import { useDialogTitleId } from '../DialogTitleId';
import { useModal } from '../ModalContext';
import { scrollHeight } from '../scrollHeight';
import { Action, Actions } from './actions';

export interface AlertMessageProps {
  text: ReactNode;
}

/** A scrollable message with a close button. */
export default function AlertMessageModalBody({ text }: AlertMessageProps) {
  const { closeModal } = useModal();
  return (
    <>
      <Text id={useDialogTitleId()} tabIndex={0}>
        {text}
      </Text>
      <Actions>
        <Action tertiary onClick={closeModal} text={<Translate id="close" />} />
      </Actions>
    </>
  );
}

const Text = styled(T6.withComponent('div'))`
  max-width: 38rem;
  max-height: ${scrollHeight('15rem')};
  overflow: auto;
`;
