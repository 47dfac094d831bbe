import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { ExternalLink } from 'lib/components/ExternalLink';
import { openOutside } from 'lib/openOutside';
import { InternalLinkChip } from './InternalLinkChip';
import { useParsedContentContext } from './ParsedContentContext';
import { type InternalUrl, parseInternalUrl } from './parseInternalUrl';
import { FolderLinkChip, PostLinkChip, RoomLinkChip } from './targetChips';

interface ContentLinkProps {
  url: string;
  text: string;
  /** Whether to fetch the name of the linked room, folder or post. Otherwise the path is shown. */
  isNamed: boolean;
}

/** A URL found in text: a chip if it points into the app, otherwise an external link. */
export function ContentLink({ url, text, isNamed }: ContentLinkProps) {
  const { appDomainName } = useParsedContentContext();
  const internalUrl = parseInternalUrl(url, appDomainName);
  if (internalUrl)
    return isNamed ? (
      <ChipFor internalUrl={internalUrl} />
    ) : (
      <InternalLinkChip internalUrl={internalUrl} />
    );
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

function ChipFor({ internalUrl }: { internalUrl: InternalUrl }) {
  const { target } = internalUrl;
  switch (target?.kind) {
    case 'room':
      return <RoomLinkChip internalUrl={internalUrl} roomId={target.roomId} />;
    case 'folder':
      return <FolderLinkChip internalUrl={internalUrl} {...target} />;
    case 'post':
      return <PostLinkChip internalUrl={internalUrl} postId={target.postId} />;
    default:
      return <InternalLinkChip internalUrl={internalUrl} />;
  }
}
