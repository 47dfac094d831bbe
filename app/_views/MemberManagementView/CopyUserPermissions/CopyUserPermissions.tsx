import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { useState } from 'react';
import { CopyButton, CopyUserPermissionsButton } from './CopyUserPermissionsButton';
import { CopyUserPermissionsContextProvider } from './CopyUserPermissionsContext';
import { FromUserPermissions } from './FromUserPermissions';

/** The tab that gives one member's role, groups and rooms to another. */
export default function CopyUserPermissions() {
  const [source, setSource] = useState<SearchEntity[]>([]);
  const [target, setTarget] = useState<SearchEntity[]>([]);
  const [from] = source;
  const [to] = target;
  const chooseSource = (entries: SearchEntity[]) => {
    setSource(entries);
    setTarget(target.filter(({ id }) => id !== entries[0]?.id));
  };
  return (
    <Card>
      <AsyncSearchAutoComplete
        type={SearchType.user}
        label={<Translate id="select_user_to_copy_permissions_from" />}
        value={source}
        onStateChange={chooseSource}
      />
      {from ? (
        <CopyUserPermissionsContextProvider key={from.id} fromUserId={idOf(from)}>
          <FromUserPermissions />
          <AsyncSearchAutoComplete
            type={SearchType.user}
            label={<Translate id="select_user_to_copy_permissions_to" />}
            suppressionList={[from.id]}
            value={target}
            onStateChange={setTarget}
          />
          <CopyUserPermissionsButton toUserId={to && idOf(to)} />
        </CopyUserPermissionsContextProvider>
      ) : (
        <CopyButton disabled />
      )}
    </Card>
  );
}

/** The lower margin keeps the button clear of the toasts. */
const Card = styled.div`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  box-sizing: border-box;
  margin: 1rem auto 5rem;
  padding: 1rem;
  width: 37.5rem;
  max-width: calc(100vw - 2rem);
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
