/*
 * Renders a link with a small mark after its text. The anchor is the positioning frame: its right
 * padding reserves room for the mark, which is taken out of the flow. With no `url` there is no
 * href, and a click only runs `onClick`.
 */
import styled from '@emotion/styled';
import { faExternalLink } from '@fortawesome/free-solid-svg-icons';
import { brandTextColor } from 'lib/theme/readableOn';
import { T5 } from 'lib/theme/textStyles';
import { neutral } from 'lib/theme/themed';
import type { MouseEventHandler, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface ExternalLinkProps {
  url?: string;
  text: ReactNode;
  onClick?: MouseEventHandler<HTMLAnchorElement>;
}

/** A link to an external URL. To open it in a new window, do so in `onClick`. */
export function ExternalLink({ url, text, onClick }: ExternalLinkProps) {
  return (
    <Anchor href={url} onClick={onClick}>
      {text}
      <Mark icon={faExternalLink} />
    </Anchor>
  );
}

const Anchor = styled(T5.withComponent('a'))`
  position: relative;
  padding-right: 1rem;
  color: ${brandTextColor('derivedSecondary')} !important;
  text-decoration: none;
  cursor: pointer;
`;

/**
 * No `left` is set, so the mark stays horizontally where the text ends.
 */
const Mark = styled(Glyph)`
  position: absolute;
  bottom: 0.5rem;
  margin-left: 0.25rem;
  font-size: 0.8rem;
  color: ${neutral(400)};
`;
