import { Label } from 'app/_components/FormElements/Label';
import { type PhraseId, Translate } from 'app/_translate';
import { styled } from 'lib/styling';

/** A label above controls that have no wrapper of their own. */
export const FormLabel = ({ id }: { id: PhraseId }) => (
  <Row>
    <Label>
      <Translate id={id} />
    </Label>
  </Row>
);

const Row = styled.div`
  margin-bottom: 0.25rem;
`;
