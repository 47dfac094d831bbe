import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { useModal } from '../ModalContext';
import { Action, Actions } from './actions';

/** Placeholder for unbuilt dialogs. It has a close button because some frames have none. */
export default function NotBuiltYet() {
  const { closeModal } = useModal();
  return (
    <Body>
      <T6 as="p">
        <Translate id="dialog_not_built_yet" defaultText="This dialog is not available yet." />
      </T6>
      <Actions>
        <Action onClick={closeModal} text={<Translate id="close" />} />
      </Actions>
    </Body>
  );
}

const Body = styled.div`
  box-sizing: border-box;
  margin: 0 auto;
  width: 23rem;
  max-width: calc(100vw - 3rem);
  padding: 1rem;
`;
