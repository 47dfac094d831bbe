import { downloadFile } from 'app/_helpers/downloadFile';
import { history } from 'app/_helpers/history';
import { styled } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { alternateSearchUrl } from './alternateSearchUrl';

interface AlternateSearchLinkContentProps {
  linkText: string;
  linkUrl: string;
}

export default function AlternateSearchLinkContent({
  linkText,
  linkUrl,
}: AlternateSearchLinkContentProps) {
  const open = () => {
    // A keyword that starts with "#" ends up in the fragment of the search screen's URL.
    const { search, hash } = history.location;
    downloadFile(alternateSearchUrl(linkUrl, search + hash));
  };
  return (
    <LinkLine type="button" onClick={open}>
      {linkText}
    </LinkLine>
  );
}

const LinkLine = styled.button`
  margin-bottom: 0.25rem;
  padding: 0.25rem 0;
  border: 0;
  background: none;
  color: ${({ theme: { color } }) => readableOn(color.neutral[50], color.primary)};
  font: 600 0.875rem / 1rem ${({ theme }) => theme.font.family};
  text-align: left;
  overflow-wrap: anywhere;
  cursor: pointer;

  &:hover {
    text-decoration: underline;
  }
`;
