import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { ExternalLink } from 'lib/components/ExternalLink';
import { openOutside } from 'lib/openOutside';
import { InternalLinkChip } from './InternalLinkChip';
import { type InternalAddress, internalAddress } from './internalAddress';
import { useParsedContentContext } from './ParsedContentContext';
import { FolderLinkChip, PostLinkChip, RoomLinkChip } from './targetChips';

interface ContentLinkProps {
  url: string;
  text: string;
  /** Asks for the name of what the address shows in the app; the path stands in for it. */
  isNamed: boolean;
}

/** An address in the text: a chip with the name of what it shows in the app, or a link out of it. */
export function ContentLink({ url, text, isNamed }: ContentLinkProps) {
  const { appDomainName } = useParsedContentContext();
  const address = internalAddress(url, appDomainName);
  if (address)
    return isNamed ? <ChipFor address={address} /> : <InternalLinkChip address={address} />;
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
