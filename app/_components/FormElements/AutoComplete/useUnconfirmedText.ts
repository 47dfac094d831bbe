import { afterPress } from 'app/_helpers/afterPress';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { type FocusEvent, useContext, useEffect, useMemo, useRef, useState } from 'react';

interface UnconfirmedText {
  text: string;
  /** Adds the text to the selection, and returns what is left of it. */
  takeText: () => string;
  /** Asks the member about what is left when the form is sent. Without it, that is only a search. */
  questionId?: PhraseId;
  /** Why the selection can't be sent yet. */
  problem?: string;
  /** Shows the problem at once, not only when the form is sent. */
  showsProblem?: boolean;
  /** Called when the form is not sent because of the problem. */
  onHeldUp?: () => void;
  onLeave?: () => void;
}

/** Takes a picker's text at its word, even if nobody has pressed Enter. */
export function useUnconfirmedText(field: UnconfirmedText) {
  const { text, takeText, questionId, problem, showsProblem, onHeldUp, onLeave } = field;
  const latestTakeText = useLatest(takeText);
  const { translate } = useTranslation();
  const place = useContext(PlaceContext);
  const root = useRef<HTMLDivElement>(null);
  /** The text that the form was not sent with. */
  const [refused, setRefused] = useState('');
  const [isHeldUp, setHeldUp] = useState(false);

  const onBlur = ({ target }: FocusEvent) =>
    afterPress(() => {
      // The field is still active if only the window has lost the focus.
      if (target === document.activeElement) return;
      latestTakeText.current();
      onLeave?.();
    });

  // Who leaves with Back or a reload hasn't left the field before.
  useEffect(() => {
    const { debounced } = place.inputs;
    const input = {
      isPending: (goesOn: boolean) => !goesOn,
      flush: () => void latestTakeText.current(),
    };
    debounced.add(input);
    return () => void debounced.delete(input);
  }, [place, latestTakeText]);

  useFinishOnSave(() => {
    const rest = takeText().trim();
    const isRefused = rest !== '' && questionId !== undefined;
    setHeldUp(problem !== undefined);
    if (!problem && !isRefused) return true;
    if (problem) onHeldUp?.();
    setRefused(rest);
    return root.current ?? false;
  });

  const isRefused = refused !== '' && text.trim() === refused;
  const question = isRefused && questionId ? translate(questionId, { text: refused }) : undefined;
  const message = ((isHeldUp || showsProblem) && problem) || question;
  const error = useMemo(() => (message ? { message } : null), [message]);
  return { root, onBlur, error };
}
