/*
 * Publishes the theme's colours as CSS variables on the root element, where the calendar and its
 * popover both find them.
 */
import { css, Global, type Theme } from '@emotion/react';

/**
 * The digits after the primary colour are its opacity: 33 is 51 of 255, or 20%, and 14 is 20 of
 * 255, about 8%. This needs a colour of "#" and six digits.
 */
const palette = ({ color: { primary, primaryText, neutral, white } }: Theme) => css`
  :root {
    --fc-classic-primary: var(--accent);
    --fc-classic-primary-foreground: ${primaryText};
    --fc-classic-event: ${primary};
    --fc-classic-event-contrast: ${primaryText};
    --fc-classic-highlight: ${primary}33;
    --fc-classic-today: ${primary}14;
    --fc-classic-small-dot-width: 8px;
    --fc-classic-large-dot-width: 10px;
    --fc-classic-background: ${white};
    --fc-classic-faint: ${neutral[50]};
    --fc-classic-muted: ${neutral[50]};
    --fc-classic-strong: ${neutral[200]};
    --fc-classic-foreground: ${neutral[700]};
    --fc-classic-faint-foreground: ${neutral[500]};
    --fc-classic-muted-foreground: ${neutral[600]};
    --fc-classic-border: ${neutral[200]};
    --fc-classic-strong-border: ${neutral[300]};
  }
`;

/** The theme as FullCalendar's variables. Global, because its popover renders outside the calendar. */
export const CalendarPalette = () => <Global styles={palette} />;
