import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';

export interface CoveredPost {
  content: { coverUrl?: string | null };
  room?: { iconUrl?: string | null; svgIcon?: SvgIcon | null } | null;
}

/** The post's cover, or else its room's icon. `size` is requested, and rendered at half of it. */
export const PostCover = ({ content, room, size }: CoveredPost & { size: number }) => (
  <IconImageSvgPreview
    src={content.coverUrl || room?.iconUrl}
    svgIcon={content.coverUrl ? null : room?.svgIcon}
    size={size}
    border="square"
  />
);
