/*
 * Draws a link into the app as an anchor with the app's icon and a label. The link's behaviour
 * comes from `useInternalLink`, the icon from the surrounding content's context, and the label
 * from the caller, who may still be loading it.
 */
import styled from '@emotion/styled';
import { faSpinner } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { CUSTOM_APP_BRANDING, GENERIC_CUSTOM_APPS } from 'lib/config';
import { usePhrase } from 'lib/phrases/usePhrase';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import { useParsedContentContext } from './ParsedContentContext';
import type { InternalUrl } from './parseInternalUrl';
import { useInternalLink } from './useInternalLink';

const genericLogo = CUSTOM_APP_BRANDING[GENERIC_CUSTOM_APPS[0] ?? '']?.app_logo;

interface InternalLinkChipProps {
  internalUrl: InternalUrl;
  /** The name of the link target; defaults to the path. */
  text?: string | null;
  /** The post's title is still loading. */
  loading?: boolean;
}

/** An in-app link, shown as a chip with the name of its target. */
export function InternalLinkChip({ internalUrl, text, loading }: InternalLinkChipProps) {
  const { appIconUrl } = useParsedContentContext();
  const link = useInternalLink(internalUrl);
  // `logo.png` becomes `logo_15x15.png`. The generic logo is used at its own address and scaled by
  // the CSS.
  const icon = appIconUrl?.replace('.png', '_15x15.png') || genericLogo;
  // Quoting keeps spaces or brackets in the address from ending `url()`. Only the image is set
  // inline, so the grey, position and size from `Chip` remain.
  return (
    <Chip {...link} style={{ backgroundImage: icon && `url(${JSON.stringify(icon)})` }}>
      {loading ? <LoadingTitle /> : text || internalUrl.pathName}
    </Chip>
  );
}

const LoadingTitle = () => (
  <>
    <Glyph icon={faSpinner} spin /> {usePhrase('linked_post_loading')}
  </>
);

/**
 * With its 4px offset the icon ends at 19px, inside the left padding of 1.5rem (24px at the usual
 * root size).
 */
const ICON_SIZE = '15px';

const Chip = styled.a`
  display: inline-block;
  padding: 0.25rem 0.5rem 0.25rem 1.5rem;
  border-radius: 0.375rem;
  background: ${neutral(100)} 4px center / ${ICON_SIZE} no-repeat;
  color: ${brandTextColor('primary')};
  font-size: 0.9625rem;
  line-height: 1.25rem;
  text-decoration: none;
  cursor: pointer;
`;
