import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { isEqual } from 'app/_helpers/isEqual';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate } from 'app/_translate';
import { TabCard } from 'app/_views/tabLayout';
import { SearchType } from 'app/types';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { useCallback, useState } from 'react';
import { CopyButton, CopyUserPermissionsButton } from './CopyUserPermissionsButton';
import { CopyUserPermissionsContextProvider } from './CopyUserPermissionsContext';
import { type Choices, noChoices } from './copiedPermissions';
import { FromUserPermissions } from './FromUserPermissions';

const NOTHING = {
  source: [] as SearchEntity[],
  target: [] as SearchEntity[],
  choices: noChoices,
};

/** The tab that gives one member's role, groups and rooms to another. */
export default function CopyUserPermissions() {
  const [copied, setCopied] = useState(NOTHING);
  const [plan, setPlan] = useUnsavedState(
    'copied permissions',
    NOTHING,
    // Whoever has only picked the source was looking.
    (plan) => !isEqual(plan, copied) && !isEqual({ ...plan, source: [] }, NOTHING),
  );
  const { source, target, choices } = plan;
  const [from] = source;
  const [to] = target;
  const chooseSource = (source: SearchEntity[]) => {
    const isOther = ({ id }: SearchEntity) => id !== source[0]?.id;
    setPlan({ source, target: target.filter(isOther), choices: noChoices });
  };
  const choose = useCallback(
    (change: (choices: Choices) => Partial<Choices>) =>
      setPlan((current) => {
        const choices = { ...current.choices, ...change(current.choices) };
        return { ...current, choices };
      }),
    [setPlan],
  );
  return (
    <Card>
      <AsyncSearchAutoComplete
        type={SearchType.user}
        label={<Translate id="select_user_to_copy_permissions_from" />}
        value={source}
        onStateChange={chooseSource}
      />
      {from ? (
        <CopyUserPermissionsContextProvider
          key={from.id}
          fromUserId={idOf(from)}
          choices={choices}
          choose={choose}
        >
          <FromUserPermissions />
          <AsyncSearchAutoComplete
            type={SearchType.user}
            label={<Translate id="select_user_to_copy_permissions_to" />}
            suppressionList={[from.id]}
            value={target}
            onStateChange={(target) => setPlan({ ...plan, target })}
          />
          <CopyUserPermissionsButton toUserId={to && idOf(to)} onCopied={() => setCopied(plan)} />
        </CopyUserPermissionsContextProvider>
      ) : (
        <CopyButton disabled />
      )}
    </Card>
  );
}

/** The lower margin keeps the button clear of the toasts. */
const Card = styled(TabCard)`
  display: flex;
  flex-direction: column;
  gap: 1rem;
  margin-bottom: 5rem;
  padding: 1rem;
  max-width: min(37.5rem, 100vw - 2rem);
`;
