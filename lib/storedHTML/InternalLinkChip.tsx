import styled from '@emotion/styled';
import { faSpinner } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { CUSTOM_APP_BRANDING, GENERIC_CUSTOM_APPS } from 'lib/config';
import { wordsIn } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import type { InternalAddress } from './internalAddress';
import { useParsedContentContext } from './ParsedContentContext';
import { useInternalLink } from './useInternalLink';

const genericLogo = CUSTOM_APP_BRANDING[GENERIC_CUSTOM_APPS[0] ?? '']?.app_logo;

interface InternalLinkChipProps {
  address: InternalAddress;
  /** The name of what the address shows; the path stands in for it. */
  text?: string | null;
  /** A post's name is on its way. */
  loading?: boolean;
}

/** An address of the app, by the name of what it shows. */
export function InternalLinkChip({ address, text, loading }: InternalLinkChipProps) {
  const { appIconUrl } = useParsedContentContext();
  const link = useInternalLink(address);
  const icon = appIconUrl?.replace('.png', '_15x15.png') || genericLogo;
  return (
    <Chip {...link} style={{ backgroundImage: icon && `url(${JSON.stringify(icon)})` }}>
      {loading ? (
        <>
          <Glyph icon={faSpinner} spin /> Loading post...
        </>
      ) : (
        text || address.pathName
      )}
    </Chip>
  );
}

const ICON_SIZE = '15px';

const Chip = styled.a`
  display: inline-block;
  padding: 0.25rem 0.5rem 0.25rem 1.5rem;
  border-radius: 0.375rem;
  background: ${neutral(100)} 4px center / ${ICON_SIZE} no-repeat;
  color: ${wordsIn('primary')};
  font-size: 0.9625rem;
  line-height: 1.25rem;
  text-decoration: none;
  cursor: pointer;
`;
