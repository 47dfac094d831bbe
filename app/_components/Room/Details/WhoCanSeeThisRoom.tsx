import { Container } from 'app/_components/FormElements/Container';
import { ToggleContextProvider, TogglePanel } from 'app/_components/Toggles/ToggleContext';
import { ToggleHeader } from 'app/_components/Toggles/ToggleHeader';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Hint } from '../Hint';
import type { RoomSectionContext } from '../roomState';

const choices = [
  { visibility: 'private', labelId: 'private_loop' },
  { visibility: 'public', labelId: 'public_loop' },
] as const;

/** Makes the room private or public, and says what that means. */
export function WhoCanSeeThisRoom({ context }: { context: RoomSectionContext }) {
  const isPrivate = context.state.visibility === 'private';
  const selected = isPrivate ? 0 : 1;
  const toggles = choices.map(({ visibility, labelId }) => ({
    id: visibility,
    label: <Translate id={labelId} />,
    onClick: () => context.dispatch({ type: 'setVisibility', visibility }),
  }));
  return (
    <Container padded>
      <ToggleContextProvider defaultSelected={selected}>
        <ToggleHeader variant="fullWidth" toggles={toggles} />
        <TogglePanel value={selected}>
          <Meaning>
            <Translate id={isPrivate ? 'loop_private_descrip' : 'public_loop_descrip'} />
          </Meaning>
        </TogglePanel>
      </ToggleContextProvider>
    </Container>
  );
}

const Meaning = styled(Hint)`
  margin: 0;
`;
