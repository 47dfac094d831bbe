import { faEye } from '@fortawesome/free-solid-svg-icons';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { useCommentViewsAndUnreads } from 'app/vantor/hooks/posts/query/commentStatistics';
import { useShownFailure } from 'app/vantor/hooks/shared/useShownFailure';
import { usePostContextState } from '../Post/PostContext/PostContext';
import { type AnchoredMenuProps, ListMenuFrame, ListMenuHeader } from './DefaultListMenu';
import { MenuList } from './MenuList';
import { readItems } from './readItems';
import { SendDownloadCSVButton, UnreadFooter } from './viewsFooters';

export interface ViewsSource {
  /** The post or comment. */
  id: number;
  /** `id` is that of a comment on the post in context. */
  isComment?: boolean;
  /** Must not change while mounted. */
  useViewsUnreadsHook: typeof useCommentViewsAndUnreads;
}

/** Who has read a post or a comment, and who hasn't. */
export default function ViewsMenu({
  id,
  isComment,
  useViewsUnreadsHook,
  ...menu
}: ViewsSource & AnchoredMenuProps) {
  const { translate } = useTranslation();
  const { id: postId = 0, room } = usePostContextState().saved ?? {};
  const { loading, data, viewsError, unreadsError } = useViewsUnreadsHook({ id });
  // The other tab shows its failure once it is chosen.
  useShownFailure(viewsError);
  useShownFailure(unreadsError);
  const list = { loading, onClose: menu.onClose };

  const read = (
    <MenuList
      {...list}
      error={viewsError}
      items={readItems(data.views, translate('views_before_last_edit'))}
      footerComponent={data.totalViews ? <SendDownloadCSVButton postId={postId} /> : undefined}
    />
  );
  const unread = (
    <MenuList
      {...list}
      error={unreadsError}
      items={data.unreads.map((user) => ({ id: user.id, value: user.displayName }))}
      footerComponent={
        <UnreadFooter
          postId={postId}
          commentId={isComment ? id : null}
          roomId={room?.id ?? 0}
          showCSVDownload={data.totalUnreads > 0}
        />
      }
    />
  );
  return (
    <ListMenuFrame {...menu}>
      <ScrollAdjustableTabHeader
        secondary
        headerComponent={<ListMenuHeader icon={faEye} headerText={translate('views')} />}
        tabs={[
          {
            id: 'read',
            label: translate('views_read'),
            badgeText: data.totalViews || undefined,
            component: read,
          },
          {
            id: 'unread',
            label: translate('views_unread'),
            badgeText: data.totalUnreads || undefined,
            component: unread,
          },
        ]}
      />
    </ListMenuFrame>
  );
}
