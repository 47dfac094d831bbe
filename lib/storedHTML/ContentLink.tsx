import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { ExternalLink } from 'lib/components/ExternalLink';
import { openOutside } from 'lib/openOutside';
import { InternalLinkChip } from './InternalLinkChip';
import { type InternalAddress, internalAddress } from './internalAddress';
import { useParsedContentContext } from './ParsedContentContext';
import { FolderLinkChip, PostLinkChip, RoomLinkChip } from './targetChips';

/** An address in the text: a chip with the name of what it shows in the app, or a link out of it. */
export function ContentLink({ url, text }: { url: string; text: string }) {
  const { appDomainName } = useParsedContentContext();
  const address = internalAddress(url, appDomainName);
  if (address) return <ChipFor address={address} />;
  return (
    <ErrorBoundary>
      <ExternalLink
        url={url}
        text={text}
        onClick={(event) => {
          event.preventDefault();
          openOutside(url);
        }}
      />
    </ErrorBoundary>
  );
}

function ChipFor({ address }: { address: InternalAddress }) {
  const { target } = address;
  switch (target?.kind) {
    case 'room':
      return <RoomLinkChip address={address} roomId={target.roomId} />;
    case 'folder':
      return <FolderLinkChip address={address} {...target} />;
    case 'post':
      return <PostLinkChip address={address} postId={target.postId} />;
    default:
      return <InternalLinkChip address={address} />;
  }
}
