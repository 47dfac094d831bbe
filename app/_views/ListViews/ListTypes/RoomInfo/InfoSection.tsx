import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { SpreadRow } from 'app/_components/SpreadRow';
import { type PhraseId, useTranslate } from 'app/_translate';
import {
  type RoomEditorSection,
  useRoomEditorContext,
} from 'app/_views/RoomEditor/RoomEditorContext';
import { Glyph } from 'lib/components/Glyph';
import { styled, T5 } from 'lib/styling';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface InfoSectionProps {
  titleId: PhraseId;
  /** Gives the room's owners a pencil that opens the editor at this section. */
  sectionToEdit?: RoomEditorSection;
  children: ReactNode;
}

/** A titled block of the room's settings tab. */
export function InfoSection({ titleId, sectionToEdit, children }: InfoSectionProps) {
  const title = useTranslate({ id: titleId });
  return (
    <Block aria-label={title}>
      <TitleRow>
        <Title>{title}</Title>
        {sectionToEdit && <InlineEditRoomButton sectionToEdit={sectionToEdit} title={title} />}
      </TitleRow>
      {children}
    </Block>
  );
}

interface InlineEditRoomButtonProps {
  sectionToEdit: RoomEditorSection;
  title: string;
}

function InlineEditRoomButton({ sectionToEdit, title }: InlineEditRoomButtonProps) {
  const editor = useRoomEditorContext();
  const label = useTranslate({ id: 'edit_room_section', extraProps: { section: title } });
  if (!editor?.isRoomOwner) return null;
  return (
    <ShowHideWrapper id="edit-room-button">
      <Pencil
        secondary
        center
        width="2rem"
        title={label}
        onClick={() => editor.onScrollToSection(sectionToEdit)}
      >
        <Glyph icon={faPencil} />
      </Pencil>
    </ShowHideWrapper>
  );
}

const Block = styled.section`
  margin-bottom: 1rem;
`;

/** As high as the pencil, which arrives later. */
const TitleRow = styled(SpreadRow)`
  min-height: 2rem;
`;

const Title = styled(T5.withComponent('h2'))`
  margin: 0;
  color: ${({ theme }) => theme.color.neutral[500]};
`;

const Pencil = styled(Button)`
  height: 2rem;
  padding: 0;
`;
