import { css } from '@emotion/react';
import { ContentBox } from 'lib/storedHTML/ContentBox';
import { isDark } from 'lib/storedHTML/colorsOnDark';
import { defaultNeutralPalette, styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral, white } from 'lib/theme/themed';

interface FrameProps {
  minHeight: number;
  maxHeight: string;
  fullscreen?: boolean;
}

export const StyledEditorContainer = styled.div<FrameProps>`
  --editor-min-height: ${({ minHeight }) => minHeight}px;
  --editor-max-height: ${({ maxHeight, fullscreen }) => (fullscreen ? 'none' : maxHeight)};
  position: relative;
  display: flex;
  flex-direction: column;
  height: ${({ fullscreen }) => (fullscreen ? '100%' : 'auto')};
  border-radius: 0.375rem;
  outline: 1px solid ${neutral(300)};
  outline-offset: -1px;
  background: ${white};
  color: ${neutral(600)};
  text-align: start;
  transition: min-height 200ms ease-in-out;
  /* Or the page around it would follow a line that an edit moves within the text. */
  overflow-anchor: none;
`;

export const FocusBorder = styled.div`
  position: absolute;
  inset: -1px;
  z-index: 1;
  border: 2px solid var(--accent);
  border-radius: 0.5rem;
  pointer-events: none;
`;

export const Scroller = styled.div`
  position: relative;
  display: flex;
  flex: 1 1 auto;
  flex-direction: column;
  min-height: var(--editor-min-height);
  max-height: var(--editor-max-height);
  overflow-y: auto;
`;

/** Leaves space for the corner button. */
const PADDING = '0.5rem 2rem 0.5rem 0.75rem';

export const Placeholder = styled.div`
  position: absolute;
  inset: 0 0 auto;
  overflow: hidden;
  padding: ${PADDING};
  color: ${neutral(500)};
  line-height: 1.5;
  text-overflow: ellipsis;
  white-space: nowrap;
  pointer-events: none;
`;

export const Notice = styled.div`
  padding: ${PADDING};
  padding-bottom: 0;
  font-weight: 600;
`;

/** Keeps colours chosen for a white page readable, without touching the HTML. */
const colorsOnDark = css`
  [style*='color']:not([style*='background'], .fr-view [style*='background'] *) {
    -webkit-text-fill-color: oklch(from currentColor max(l, 0.7) c h);
  }
  [style*='background'] {
    color: ${defaultNeutralPalette[700]};
  }
`;

/** Looks like the text that readers will see. The editing area fills it through Jodit's wrappers. */
export const Content = styled(ContentBox)`
  flex: 1 0 auto;
  padding: 0;

  &:not([hidden]),
  & :is(.jodit-container, .jodit-workplace, .jodit-jodit__workplace-slot_center_true):not(.fr-view *) {
    display: flex;
    flex-direction: column;
    flex-grow: 1;
  }
  .jodit-wysiwyg {
    flex-grow: 1;
    padding: ${PADDING};
    outline: none;
  }
  .fr-view {
    ${({ theme }) => isDark(theme.color.white) && colorsOnDark}
  }
  .jodit-status-bar {
    display: none;
  }
  span.fr-tribute {
    display: inline-block;
    color: ${brandTextColor('primary')};
  }
  pre {
    white-space: pre-wrap;
  }
  /* A wide table scrolls by itself, as it does for readers. One with a width of its own would lose it. */
  table:not([style*='width']) {
    display: block;
    overflow-x: auto;
  }
  & :is(td, th) {
    height: 1.5em;
  }
  /* Room to click below, and so write on there. */
  .fr-view > :last-child:is(pre, blockquote, table, hr, p:empty, .pasted-cleaned) {
    margin-bottom: 1.5rem;
  }
  iframe {
    max-width: 100%;
    pointer-events: none;
  }
`;
