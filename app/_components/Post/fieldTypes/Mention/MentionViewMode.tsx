/*
 * Shows the entries of a saved list, and nothing at all for a value that is not a filled array. A
 * long list starts hidden behind a switch that carries the total count. The kinds of entry are
 * told apart by which id property they own, since they have no common type field.
 */
import { keyframes } from '@emotion/react';
import { faUsers } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';
import { ValueLine } from '../ValueLine';

/** Longer lists are collapsed by default. */
const EXPAND_MAX_LENGTH = 8;

interface MentionedMember {
  user_id: number;
  alias: string;
}

interface MentionedGroup {
  group_id: number;
  group_name: string;
}

/** Free text that matched no member or group has neither id. */
type Mentioned = MentionedMember | MentionedGroup | { name: string };

/** The members and groups that a field names. */
export function MentionViewMode({ label, savedValue }: FieldProps) {
  const [isExpanded, setExpanded] = useState(false);
  if (!Array.isArray(savedValue) || !savedValue.length) return null;
  const entries: Mentioned[] = savedValue;
  // Strictly greater: 8 entries are shown at once, while 9 get the switch and start hidden.
  const isLong = entries.length > EXPAND_MAX_LENGTH;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      {isLong && (
        <Checkbox
          inlineLabel
          variant="switch"
          label={<Translate id="show_all_assignees" extraProps={{ number: entries.length }} />}
          checked={isExpanded}
          onChange={({ target }) => setExpanded(target.checked)}
        />
      )}
      {(!isLong || isExpanded) && <Names>{entries.map(nameOf)}</Names>}
    </>
  );
}

function nameOf(entry: Mentioned) {
  // The letter keeps user 5 (u5) and group 5 (g5) from sharing a React key in the one list.
  if ('user_id' in entry) return <ValueLine key={`u${entry.user_id}`}>@{entry.alias}</ValueLine>;
  if (!('group_id' in entry)) return null;
  return (
    <ValueLine key={`g${entry.group_id}`}>
      <Glyph icon={faUsers} /> {entry.group_name}
    </ValueLine>
  );
}

/**
 * Without an end frame, the browser animates to the element's own opacity.
 */
const appear = keyframes`from { opacity: 0; }`;

const Names = styled.div`
  animation: ${appear} 350ms;
  @media (prefers-reduced-motion: reduce) {
    animation: none;
  }
`;
