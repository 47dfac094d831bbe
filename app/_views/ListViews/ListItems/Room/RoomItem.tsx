import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { useFollowLink } from 'app/_components/Modals/useFollowLink';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { generatePath } from 'react-router-dom';
import { PostBase } from '../Base/PostBase';

interface RoomItemProps {
  id?: number | null;
  name: string;
  iconUrl?: string | null;
  svgIcon?: SvgIcon | null;
  footerComponent?: ReactNode;
  clickable?: boolean;
}

/** A room in a list. Clicking opens it. */
export function RoomItem({
  id,
  name,
  iconUrl,
  svgIcon,
  footerComponent,
  clickable = true,
}: RoomItemProps) {
  const followLink = useFollowLink();
  const href = clickable && id ? generatePath(routes.room, { roomId: String(id) }) : '';
  return (
    <ListItem clickable={Boolean(href)} onClick={() => followLink(href)}>
      <PostBase
        read
        title={name}
        sectionLabel={<Translate id="room" />}
        cover={<IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={128} border="square" />}
        clickable={Boolean(href)}
        href={href}
      />
      {footerComponent && <Footer>{footerComponent}</Footer>}
    </ListItem>
  );
}

/** Above the title's link, which covers the card. */
const Footer = styled.div`
  position: relative;
`;
