/*
 * Shows one membership rule as a kind selector with the editor for that kind below it. The
 * selected kind is local state, while the rule itself belongs to the parent and changes only
 * through onChange. Each kind maps to an editor component, and all of them take the same props.
 */
import { Container } from 'app/_components/FormElements/Container';
import { Radio } from 'app/_components/FormElements/Radio';
import { Translate, useTranslate } from 'app/_translate';
import { Button } from 'lib/ui';
import { type ComponentType, useState } from 'react';
import { ruleKindOf, type UserAttributeRule } from '../groupState';
import { ProfileUserAttribute } from './ProfileUserAttribute';
import { EventUserAttribute, TrainingUserAttribute } from './RecordUserAttribute';

export interface RuleEditorProps {
  userAttribute: UserAttributeRule;
  required: boolean;
  /**
   * The editors send name and value together, so a rule that changes its kind never keeps the old
   * value under a new name.
   */
  onChange: (change: Partial<UserAttributeRule>) => void;
}

/**
 * The keys must match the values in kinds below, because a kind without an entry shows no editor.
 */
const userAttributeTypeMap: Record<string, ComponentType<RuleEditorProps>> = {
  profile: ProfileUserAttribute,
  event: EventUserAttribute,
  training: TrainingUserAttribute,
};

const kinds = [
  { value: 'profile', label: <Translate id="profile_field" /> },
  { value: 'event', label: <Translate id="group_by_event" /> },
  { value: 'training', label: <Translate id="group_of_course" /> },
];

interface UserAttributeProps extends Omit<RuleEditorProps, 'required'> {
  /** Counted from 1. */
  position: number;
  /** The last rule can't be removed. */
  onRemove?: () => void;
}

/** One rule. Choosing another kind changes the rule only once its new editor has a choice. */
export function UserAttribute({ position, onRemove, ...editor }: UserAttributeProps) {
  // Read from the rule on the first render only: a rule named "location" starts as "profile", one
  // named "event" as "event". The first rule alone is required, which matches maySave, where later
  // rules may stay blank.
  const [kind, setKind] = useState<string>(ruleKindOf(editor.userAttribute));
  const Editor = userAttributeTypeMap[kind];
  const label = useTranslate({ id: 'user_attributes' });
  return (
    <Container padded aria-label={`${label} ${position}`}>
      <Radio options={kinds} value={kind} onChange={(_, chosen) => setKind(chosen)} />
      {Editor && <Editor {...editor} required={position === 1} />}
      {onRemove && <Button tertiary center onClick={onRemove} text={<Translate id="remove" />} />}
    </Container>
  );
}
