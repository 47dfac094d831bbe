import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { Translate } from 'app/_translate';
import type { ListedPost } from 'app/vantor/hooks/posts/ListedPost';
import { memo } from 'react';
import { PostBase } from '../Base/PostBase';
import { BookmarkFeaturedIcon } from './BookmarkFeaturedIcon';
import { CommentIcon } from './CommentIcon';
import { FooterSection } from './FooterSection/FooterSection';
import { PostCover } from './PostCover';
import { Timestamp } from './Timestamp';

/** Posts of this type describe a person, so their author and room are hidden. */
const SPEAKER = 'speaker';
/** Pixels to request; the image is rendered at half this size. */
const COVER_SIZE = 128;
const AVATAR_SIZE = 25;

interface PostRowProps extends ListedPost {
  selected: boolean;
  clickable: boolean;
  href?: string;
}

/** A post's row. Memoised, so it only re-renders when the post or its state changes. */
export const PostRow = memo(({ read, selected, clickable, href, ...post }: PostRowProps) => {
  const { content, room, folder, user, type, typeSpecificProps, totalComments } = post;
  const roomLabel = [room?.name, folder?.name].filter(Boolean).join(' >> ');
  return (
    <>
      <PostBase
        cover={<PostCover content={content} room={room} size={COVER_SIZE} />}
        sectionLabel={post.isPrivate ? <Translate id="private_post" /> : roomLabel}
        title={content.title}
        bookmarkedFeatureIcon={
          <BookmarkFeaturedIcon
            bookmarked={post.bookmarked}
            featured={post.featured}
            selected={selected}
          />
        }
        userAvatar={<UserAvatar user={user} size={AVATAR_SIZE} />}
        displayName={user.displayName}
        timestamp={<Timestamp timestamp={post.lastCommentTimestamp} />}
        commentIcon={
          totalComments > 0 && (
            <CommentIcon commentCount={totalComments} isRead={read} selected={selected} />
          )
        }
        archived={post.archived}
        hideRoomInfo={type === SPEAKER}
        optionalRowText={typeSpecificProps?.company}
        {...{ read, selected, clickable, href }}
      />
      <FooterSection
        postId={post.id}
        type={type}
        typeSpecificProps={typeSpecificProps}
        scheduledDraft={post.scheduledDraft}
        scheduledTime={post.scheduledTime}
      />
    </>
  );
});
