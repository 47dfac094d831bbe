import { useModal } from 'app/_components/Modals/ModalContext';
import { history } from 'app/_helpers/history';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { PostBase } from '../Base/PostBase';
import { type CoveredPost, PostCover } from './PostCover';

interface CompactPost {
  id: number;
  content: CoveredPost['content'] & { title: string };
  room?: (CoveredPost['room'] & { id: number }) | null;
}

/** A post opens in its room. Private posts have none. */
export const compactPostPath = ({ id, room }: CompactPost) =>
  room ? `/rooms/${room.id}/posts/${id}` : `${routes.privatePosts}/${id}`;

/** A post's row with only its cover and title. */
export function PostItemAlt(post: CompactPost) {
  const { closeModal } = useModal();
  const href = compactPostPath(post);
  const open = () => {
    void history.push(href);
    closeModal();
  };
  return (
    <ListItem clickable onClick={open}>
      <PostBase
        read
        clickable
        href={href}
        title={post.content.title}
        sectionLabel={<Translate id="post" />}
        cover={<PostCover {...post} size={128} />}
      />
    </ListItem>
  );
}
