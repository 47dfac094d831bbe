import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { useModal } from 'app/_components/Modals';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { ListItem } from 'app/navigation/SplitPane';
import { PostBase } from '../Base/PostBase';

interface CompactPost {
  id: number;
  content: { title: string; coverUrl?: string | null };
  room?: { id: number; iconUrl?: string | null; svgIcon?: SvgIcon | null } | null;
}

/** A post opens in its room. Private posts have none. */
export const compactPostPath = ({ id, room }: CompactPost) =>
  room ? `/rooms/${room.id}/posts/${id}` : `${routes.privatePosts}/${id}`;

/** The post's cover, or else its room's icon. */
export const CompactPostCover = ({ content, room, size }: CompactPost & { size: number }) => (
  <IconImageSvgPreview
    src={content.coverUrl || room?.iconUrl}
    svgIcon={content.coverUrl ? null : room?.svgIcon}
    size={size}
    border="square"
  />
);

/** A post's row with only its cover and title. */
export function PostItemAlt(post: CompactPost) {
  const { closeModal } = useModal();
  const href = compactPostPath(post);
  const open = () => {
    void history.push(href);
    closeModal();
  };
  return (
    <ListItem clickable onClick={open} tabIndex={undefined}>
      <PostBase
        read
        clickable
        href={href}
        title={post.content.title}
        sectionLabel={<Translate id="post" />}
        cover={<CompactPostCover {...post} size={128} />}
      />
    </ListItem>
  );
}
