import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { DefaultToast } from 'app/_components/ToastNotifications/DefaultToast';
import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import type { useSetViewerInput } from 'app/vantor/hooks/posts/mutations/useSetViewerInput';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import type { InputProps } from './InputProps';
import { RadioButton } from './RadioButton';

const PROCESSING =
  'Updating recurring event may take some time. You will be able to edit associated posts once the processing is completed';

interface TwoOptionsRadioProps extends InputProps {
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

  const answerAll = async (value: string | number, close: () => void) => {
    const result = await onClick(value, true);
    if (!result?.data?.setViewerInput) return;
    enqueueSnackbar(PROCESSING, {
      content: (key, message) => <DefaultToast id={key} text={message} />,
    });
    close();
  };
  const promptForScope = (value: string | number) =>
    openModal(
      ModalType.confirmAction,
      { title: `Setting event to "${value}"` },
      {
        message: 'Do you want to mark all occurrences of this event, or only selected occurrence?',
        confirmButtonText: `Set only this event to "${value}"`,
        confirmAction: () => onClick(value),
        thirdButtonText: `Set current and all future to "${value}"`,
        thirdAction: (close) => answerAll(value, close),
      },
    );
  const explain = (reason: ReactNode) =>
    openModal(ModalType.information, {}, { paragraphs: [reason] });

  return (
    <Column>
      {options.map(({ value, label }, index) => {
        const reason = lockedBy[index];
        const answer = () => (isRecurring ? promptForScope(value) : onClick(value));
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
