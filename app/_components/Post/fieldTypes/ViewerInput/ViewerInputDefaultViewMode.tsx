/*
 * Shows the reader's answer control or whatever stands in its place. The field's type and its
 * number of options pick the input, and a combination without one gives an error text. `Answer`
 * then goes through a fixed order: an override message, nothing for a reader who may not answer or
 * has earlier posts to complete, a button that points to the required material, and finally the
 * input. A press there goes straight to the mutation, which is bound to this post and field.
 */
import { faInfoCircle } from '@fortawesome/free-solid-svg-icons';
import { LabelField } from 'app/_components/FormElements/LabelField';
import { Translate } from 'app/_translate';
import { useWordedOptions } from 'app/_translate/useValueText';
import { useQFrameTriggerTrainingComplete } from 'app/plugins/qFrame/useQFrameTriggerTrainingComplete';
import { useSetViewerInput } from 'app/vantor/hooks/posts/mutations/useSetViewerInput';
import { styled, T6 } from 'lib/styling';
import { errorTextColor } from 'lib/theme/readableOn';
import { Button, ErrorBoundary } from 'lib/ui';
import type { ReactNode } from 'react';
import { useRequiredFieldsContext } from '../../PostFormFields/RequiredFieldsContext';
import type { FieldProps } from '../FieldProps';
import { getOptions } from './getOptions';
import { CheckboxInput } from './inputs/CheckboxInput';
import { RadioInput } from './inputs/RadioInput';
import { TwoOptionsRadio } from './inputs/TwoOptionsRadio';
import { useIsEditable } from './useIsEditable';
import type { ViewerInputValue } from './ViewerInputValue';

export interface ViewerInputViewModeProps extends Pick<FieldProps, 'id' | 'options'> {
  savedValue: ViewerInputValue;
  postId: number;
  /** The member has viewed the post's required material. */
  requirementsMet: boolean;
  /** The member has completed the posts that come before this one. */
  prerequisitesCompleted: boolean;
}

interface AnswerProps extends ViewerInputViewModeProps {
  /** Shown in place of the answers. */
  overrideMessage?: ReactNode;
  isRecurring?: boolean;
  /** Why the first or the second of two answers can't be given any more. */
  lockedBy?: ReactNode[];
}

/**
 * A checkbox is used whatever the number of options, even with none. A radio needs at least two:
 * exactly two get the yes and no pair, three or more get the row, and fewer give null.
 */
function inputFor(fieldOptions: FieldProps['options']) {
  const count = getOptions({ fieldOptions }).length;
  if (fieldOptions?.type === 'checkbox') return CheckboxInput;
  if (fieldOptions?.type !== 'radio' || count < 2) return null;
  return count === 2 ? TwoOptionsRadio : RadioInput;
}

/** The reader's own answer, once they may give one. */
export function ViewerInputDefaultViewMode(props: AnswerProps) {
  const { options } = props;
  if (!inputFor(options))
    return (
      <Undefined>
        <Translate id="answer_type_unknown" />
      </Undefined>
    );
  return (
    <ErrorBoundary>
      <Answer {...props} />
    </ErrorBoundary>
  );
}

function Answer({
  id = 0,
  options: fieldOptions,
  savedValue,
  postId,
  requirementsMet,
  prerequisitesCompleted,
  overrideMessage,
  ...rest
}: AnswerProps) {
  // The hooks all run before the first return below, because React needs the same hooks in the
  // same order on each render.
  const { editable } = useIsEditable({ fieldOptions });
  const { enableInput } = useQFrameTriggerTrainingComplete({ requirementsMet });
  const { setViewerInput } = useSetViewerInput({ postId, formFieldId: id });
  const requiredFields = useRequiredFieldsContext();
  const Input = inputFor(fieldOptions);
  // `??` lets a saved 0 or empty text count as an answer, so the default applies only where
  // nothing is saved. The final 0 leaves a checkbox unticked and selects an option whose value is
  // 0, if there is one.
  const selectedValue = savedValue.viewer_input ?? fieldOptions?.defaultValue ?? 0;
  const answers = useWordedOptions(
    getOptions({ fieldOptions }),
    ({ value }) => value !== selectedValue,
  );

  if (overrideMessage) return <LabelField label={overrideMessage} />;
  if (!Input || !editable || !prerequisitesCompleted) return null;
  if (!enableInput) {
    return (
      <Button
        rightIcon={faInfoCircle}
        text={<Translate id="requirements_first" />}
        onClick={() => requiredFields?.notifyRequiredFields()}
      />
    );
  }
  // `rest` holds `isRecurring` and `lockedBy`. Only `TwoOptionsRadio` reads them, so a checkbox or
  // a row of answers shows no lock and asks nothing about recurrence.
  return (
    <Input {...rest} options={answers} selectedValue={selectedValue} onClick={setViewerInput} />
  );
}

const Undefined = styled(T6)`
  color: ${errorTextColor};
`;
