import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { SelectItemToRead } from 'app/_components/SelectItemToRead';
import { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { Translate } from 'app/_translate';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { RoomDescriptionLinks } from 'app/plugins/RoomDescriptionLinks/RoomDescriptionLinks';
import { Base } from '../Base';
import { Section } from '../shared/Section';

/** The room's description. */
export default function Details() {
  const { roomId, roomName, roomBanner, roomDetails } = useRoomPostListContext();
  return (
    <Base
      type={DashboardPageType.details}
      label={<Translate id="about_the_room" />}
      bannerIcon={roomBanner}
      variant="large"
    >
      <title>{roomName}</title>
      <Section>
        <RoomDescriptionLinks roomId={roomId} />
        <MessageHTMLContent textContent={roomDetails} hideVimeoEmbeds />
        <ShowHideWrapper id={`select-item-to-read-room-${roomId}`}>
          {!roomDetails && <SelectItemToRead />}
        </ShowHideWrapper>
      </Section>
    </Base>
  );
}
