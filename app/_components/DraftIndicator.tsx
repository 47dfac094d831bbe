/*
 * Lays out a small line about a draft. The message for a failed save has the role "alert", so
 * screen readers announce it when it appears.
 */
import { faExclamationCircle } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';

export const DraftIndicator = styled.span`
  display: flex;
  align-items: center;
  gap: 0.375rem;
  font-size: 0.75rem;
  line-height: 1rem;
`;

export const DraftNotSaved = () => (
  <DraftIndicator role="alert">
    <Glyph icon={faExclamationCircle} />
    <Translate id="error_saving_draft" />
  </DraftIndicator>
);
