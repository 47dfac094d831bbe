/*
 * Turns a press on one of two answers into one of three things: an explanation if that answer is
 * locked, a question about its scope if the event recurs, or else sending it at once. The lock is
 * checked first, so a locked answer never reaches the question. Reasons are matched to options by
 * position, and `lockedBy` must therefore follow the order of the options.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { DefaultToast } from 'app/_components/ToastNotifications/DefaultToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { useSetViewerInput } from 'app/vantor/hooks/posts/mutations/useSetViewerInput';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import type { ViewerInputOption } from '../getOptions';
import type { InputProps } from './InputProps';
import { RadioButton } from './RadioButton';

interface TwoOptionsRadioProps extends InputProps {
  /**
   * Narrower than in `InputProps`, because `answerAll` reads the result of the mutation.
   */
  onClick: ReturnType<typeof useSetViewerInput>['setViewerInput'];
  /** Prompts whether the answer applies to one occurrence or to all future ones. */
  isRecurring?: boolean;
  /** Why the first or the second answer can't be given any more. */
  lockedBy?: ReactNode[];
}

/** Yes and no, one above the other. */
export function TwoOptionsRadio({
  options,
  selectedValue,
  onClick,
  isRecurring,
  lockedBy = [],
}: TwoOptionsRadioProps) {
  const { openModal } = useModal();
  const { enqueueSnackbar } = useSnackbar();
  const { translate } = useTranslation();

  // Answers for the whole series, which the second argument of `onClick` asks for.
  const answerAll = async (value: string | number, close: () => void) => {
    const result = await onClick(value, true);
    // Without data in the result, the modal stays open and no toast claims that the series is
    // updating.
    if (!result?.data?.setViewerInput) return;
    enqueueSnackbar(translate('series_is_updating'), {
      content: (key, message) => <DefaultToast id={key} text={message} />,
    });
    close();
  };
  const promptForScope = ({ value, label }: ViewerInputOption) => {
    const answer = { value, label };
    openModal(
      ModalType.confirmAction,
      { title: translate('answer_occurrences_title', answer) },
      {
        message: translate('answer_occurrences_question'),
        confirmButtonText: translate('answer_one_occurrence', answer),
        // Leaves out the second argument, so the answer isn't sent as one for the series.
        confirmAction: () => onClick(value),
        thirdButtonText: translate('answer_all_occurrences', answer),
        // This action is handed `close`, since the modal should go only once the answer has been
        // accepted.
        thirdAction: (close) => answerAll(value, close),
      },
    );
  };
  const explain = (reason: ReactNode) =>
    openModal(ModalType.information, {}, { paragraphs: [reason] });

  return (
    <Column>
      {options.map(({ value, label }, index) => {
        // A missing entry or a false one leaves the answer open; the event's view passes false for
        // each answer that isn't locked.
        const reason = lockedBy[index];
        const answer = () => (isRecurring ? promptForScope({ value, label }) : onClick(value));
        return (
          <RadioButton
            key={value}
            index={index}
            label={label}
            isChosen={value === selectedValue}
            isLocked={Boolean(reason)}
            onClick={reason ? () => explain(reason) : answer}
          />
        );
      })}
    </Column>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
`;
