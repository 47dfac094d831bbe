import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';

/** Stands in for every body that is still to come. */
export default function NotBuiltYet() {
  return (
    <Message>
      <Translate id="dialog_not_built_yet" defaultText="This dialog is not available yet." />
    </Message>
  );
}

const Message = styled(T6.withComponent('p'))`
  box-sizing: border-box;
  width: 23rem;
  max-width: calc(100vw - 3rem);
  padding: 1rem;
`;
