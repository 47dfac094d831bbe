import { InternalLinkChip } from './InternalLinkChip';
import type { InternalAddress } from './internalAddress';
import { useParsedContentContext } from './ParsedContentContext';

interface ChipProps {
  address: InternalAddress;
}

export function RoomLinkChip({ address, roomId }: ChipProps & { roomId: number }) {
  const { useRoomHook } = useParsedContentContext();
  const { data } = useRoomHook({ roomId });
  return <InternalLinkChip address={address} text={data?.name} />;
}

interface FolderLinkChipProps extends ChipProps {
  roomId: number;
  folderId: number;
}

export function FolderLinkChip({ address, roomId, folderId }: FolderLinkChipProps) {
  const { useRoomHook } = useParsedContentContext();
  const { data } = useRoomHook({ roomId });
  const folder = data?.folders?.find(({ id }) => id === folderId);
  return <InternalLinkChip address={address} text={folder?.name} />;
}

export function PostLinkChip({ address, postId }: ChipProps & { postId: number }) {
  const { usePostHook } = useParsedContentContext();
  const { loading, data } = usePostHook({ postId });
  return <InternalLinkChip address={address} text={data?.content?.title} loading={loading} />;
}
