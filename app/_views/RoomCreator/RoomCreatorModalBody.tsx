import { DialogName } from 'app/_components/Modals/DialogTitleId';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { ComponentProps } from 'react';
import RoomCreator from './RoomCreator';

export default function RoomCreatorModalBody(
  props: Omit<ComponentProps<typeof RoomCreator>, 'onCancel'>,
) {
  return (
    <Container>
      <DialogName>
        <Translate id="create_room" />
      </DialogName>
      <RoomCreator {...props} onCancel={props.closeModal} />
    </Container>
  );
}

/** Leaves room for the dialog's margins and its border in dark mode; a phone has neither. */
const Container = styled.div`
  height: calc(100dvh - 6rem - 4px);
  min-height: 18rem;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    height: 100dvh;
  }
`;
