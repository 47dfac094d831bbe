import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { ErrorLine } from 'app/_components/FormElements/ErrorLine';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { getSearchUserEntity } from 'app/vantor/hooks/search/searchEntities';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { useAddUserToManagerInOrgCharts } from 'app/vantor/hooks/user/mutations/useAddUserToManagerInOrgCharts';
import type { OrgChartUser } from 'app/vantor/hooks/user/query/useUserOrgCharts';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { DialogName } from '../DialogTitleId';
import { Action, Actions, QuestionBody } from './actions';

interface AddDirectReportProps {
  /** The member whose chart is being edited. */
  userId: number;
  directReportUsers?: { id: number }[];
  currentManagerUser?: OrgChartUser;
  /** Picks the member's manager instead of a direct report. */
  isAddManager?: boolean;
  closeModal: () => void;
}

/** Gives a member a manager or another direct report. */
export default function AddDirectReportUserInOrgChartsModalBody({
  userId,
  directReportUsers = [],
  currentManagerUser,
  isAddManager = false,
  closeModal,
}: AddDirectReportProps) {
  const errorText = useErrorText();
  const { addUserToManagerInOrgCharts, loading } = useAddUserToManagerInOrgCharts();
  const [selection, setSelection] = useUnsavedState(
    `${isAddManager ? 'manager' : 'new report'} of member ${userId}`,
    currentManagerUser ? [getSearchUserEntity(currentManagerUser)] : [],
  );
  const [failure, setFailure] = useState('');
  const chosenId = Number(selection[0]?.typeSpecificProps?.id);
  const managerLabelId = currentManagerUser ? 'update_manager' : 'add_as_manager';

  const save = async () => {
    if (loading) return;
    setFailure('');
    try {
      const { data } = await addUserToManagerInOrgCharts(
        isAddManager
          ? { userId, managerUserId: chosenId }
          : { userId: chosenId, managerUserId: userId },
      );
      if (data?.addUserToManagerInOrgCharts) closeModal();
    } catch (error) {
      markHandled(error);
      setFailure(errorText(error));
    }
  };

  return (
    <QuestionBody>
      <DialogName>
        <Translate id={isAddManager ? 'manager' : 'direct_report'} />
      </DialogName>
      <AsyncSearchAutoComplete
        type={SearchType.user}
        label={<Translate id={isAddManager ? 'manager' : 'direct_report'} />}
        value={selection}
        suppressionList={[{ id: userId }, ...directReportUsers].map(({ id }) => `user-${id}`)}
        onStateChange={(entries) => {
          setSelection(entries);
          setFailure('');
        }}
      />
      {failure && <Failure>{failure}</Failure>}
      <Actions>
        <Action
          rightIcon={faPlus}
          text={<Translate id={isAddManager ? managerLabelId : 'add_as_direct_report'} />}
          disabled={!chosenId}
          loading={loading}
          onClick={save}
        />
      </Actions>
    </QuestionBody>
  );
}

const Failure = styled(ErrorLine)`
  margin: 0.75rem 0 0;
  max-width: none;
`;
