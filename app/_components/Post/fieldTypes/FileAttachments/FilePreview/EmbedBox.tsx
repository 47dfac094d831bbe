import { getMainDomain } from 'app/_helpers/auth/utils';
import { useTranslate } from 'app/_translate';
import { isNative } from 'lib/bridge';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';

interface EmbedBoxProps {
  /** Id of the video. */
  id: number;
  isOpen: boolean;
}

/** A video's embed code, ready to copy. */
export function EmbedBox({ id, isOpen }: EmbedBoxProps) {
  const { domain_name: domain } = useAppSettings();
  const label = useTranslate({ id: 'share_video' });
  // The phone app's own origin is not a public URL.
  const server = isNative()
    ? getMainDomain().replace(/^http:/, 'https:')
    : `${window.location.protocol}//${domain}`;
  const code = `<iframe width="720" height="480" src="${server}/views?share_video=${id}" frameborder="0" allowfullscreen scrolling="no"></iframe>`;
  return (
    <Drawer isOpen={isOpen}>
      <Code readOnly aria-label={label} value={code} onFocus={({ target }) => target.select()} />
    </Drawer>
  );
}

const Drawer = styled('div', { shouldForwardProp: (name) => name !== 'isOpen' })<{
  isOpen: boolean;
}>`
  height: ${({ isOpen }) => (isOpen ? '4.25rem' : 0)};
  visibility: ${({ isOpen }) => (isOpen ? 'visible' : 'hidden')};
  overflow: hidden;
  transition:
    height 0.2s,
    visibility 0.2s;
`;

const Code = styled.textarea`
  box-sizing: border-box;
  margin-top: 0.25rem;
  padding: 0.5rem;
  width: 100%;
  height: 4rem;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 0.75rem;
  resize: none;
`;
