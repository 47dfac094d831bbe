import { faNewspaper } from '@fortawesome/free-regular-svg-icons';
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { NewsletterLabel } from 'app/_components/Newsletter/NewsletterLabel';
import { Translate } from 'app/_translate';
import { LinkBase } from 'app/_views/ListViews/ListItems/Base/LinkBase';
import { useRoomNewsletters } from 'app/vantor/hooks/newsletters/query/useRoomNewsletters';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { InfoSection } from './InfoSection';
import { useRoomInfoContext } from './RoomInfoContext';

const frame = { noPadding: true };

/** The newsletters that include the room's posts, and a button for a new one. */
export function Newsletters() {
  const { roomId } = useRoomInfoContext();
  const { data: newsletters, loading } = useRoomNewsletters({ roomId });
  const id = parseId(roomId);
  const { data: room } = useRoom({ roomId: id });
  const { openModal } = useModal();

  if (loading) return <Placeholder data-loading isRelative noPadding size={40} />;
  const addButton = (
    <AddButton
      width="auto"
      rightIcon={faPlus}
      text={<Translate id={newsletters.length > 0 ? 'add_newsletter' : 'create_newsletter'} />}
      onClick={() =>
        openModal(ModalType.newsletterSettings, frame, {
          room: { ...room, id, name: room.name ?? '' },
        })
      }
    />
  );
  if (newsletters.length === 0) return addButton;
  return (
    <InfoSection titleId="newsletter">
      {newsletters.map((newsletter) => (
        <LinkBase
          key={newsletter.id}
          leftIconComponent={<Glyph icon={faNewspaper} />}
          label={<NewsletterLabel newsletter={newsletter} />}
          onClick={() => openModal(ModalType.newsletterSettings, frame, { newsletter })}
        />
      ))}
      {addButton}
    </InfoSection>
  );
}

/** As high as the button, which is all that most rooms have here. */
const Placeholder = styled(Spinner)`
  margin-bottom: 1rem;
  height: 2.5rem;
`;

const AddButton = styled(Button)`
  margin: 0 0 1rem auto;
  padding-left: 0.75rem;
`;
