import { InternalLinkChip } from './InternalLinkChip';
import { useParsedContentContext } from './ParsedContentContext';
import type { InternalUrl } from './parseInternalUrl';

interface ChipProps {
  internalUrl: InternalUrl;
}

export function RoomLinkChip({ internalUrl, roomId }: ChipProps & { roomId: number }) {
  const { useRoomHook } = useParsedContentContext();
  const { data } = useRoomHook({ roomId });
  return <InternalLinkChip internalUrl={internalUrl} text={data?.name} />;
}

interface FolderLinkChipProps extends ChipProps {
  roomId: number;
  folderId: number;
}

export function FolderLinkChip({ internalUrl, roomId, folderId }: FolderLinkChipProps) {
  const { useRoomHook } = useParsedContentContext();
  const { data } = useRoomHook({ roomId });
  const folder = data?.folders?.find(({ id }) => id === folderId);
  return <InternalLinkChip internalUrl={internalUrl} text={folder?.name} />;
}

export function PostLinkChip({ internalUrl, postId }: ChipProps & { postId: number }) {
  const { usePostHook } = useParsedContentContext();
  const { loading, data } = usePostHook({ postId });
  return (
    <InternalLinkChip internalUrl={internalUrl} text={data?.content?.title} loading={loading} />
  );
}
