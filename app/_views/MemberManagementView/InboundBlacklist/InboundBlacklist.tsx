import { faCheckCircle, faExclamationTriangle } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { Refusal } from 'app/_components/Refusal';
import { useUnsavedState } from 'app/_helpers/unsavedWork/useUnsavedState';
import { Translate, useTranslate } from 'app/_translate';
import { TabCard } from 'app/_views/tabLayout';
import { useAddToBlacklist } from 'app/vantor/hooks/blacklist/mutations/useAddToBlacklist';
import { useBlacklist } from 'app/vantor/hooks/blacklist/query/useBlacklist';
import { isAccessRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { Icon } from 'lib/components/Icon';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type FormEvent, useRef } from 'react';
import { BlacklistItem } from './BlacklistItem';
import { isBlacklistText } from './isBlacklistText';

/** Blocks senders by address or domain. */
export default function InboundBlacklist() {
  const { data: entries, loading, error, refetch } = useBlacklist();
  const blocked = entries.filter(({ deleted }) => !deleted);
  if (isAccessRefused(error)) return <Refusal />;
  return (
    <Card>
      <AddSender />
      {loading && <Spinner isRelative size={60} />}
      {error && !entries.length && <LoadFailure error={error} onRetry={refetch} />}
      <List>
        {blocked.map((entry) => (
          <BlacklistItem key={entry.id} {...entry} />
        ))}
      </List>
      {!loading && !error && !blocked.length && <NoItemsInList />}
    </Card>
  );
}

function AddSender() {
  const [text, setText] = useUnsavedState('new blocked sender', '');
  const input = useRef<HTMLInputElement>(null);
  const isValid = isBlacklistText(text);
  const { addToBlacklist, loading } = useAddToBlacklist();
  const placeholder = useTranslate({ id: 'blacklist_input_placeholder' });

  const add = async (event: FormEvent) => {
    event.preventDefault();
    if (!isValid || loading) return;
    // The pressed button is disabled until the next text is typed, and would drop the focus.
    input.current?.focus();
    await addToBlacklist(text);
    // Unless the next one has been typed meanwhile.
    setText((latest) => (latest === text ? '' : latest));
  };
  return (
    <form onSubmit={add}>
      <Input
        inputRef={input}
        placeholder={placeholder}
        aria-label={placeholder}
        value={text}
        onChange={({ target }) => setText(target.value)}
        endAdornment={
          text && (
            <Icon icon={isValid ? faCheckCircle : faExclamationTriangle} color="var(--accent)" />
          )
        }
      />
      <AddButton
        center
        type="submit"
        disabled={!isValid || loading}
        text={<Translate id="blacklist_add_button" />}
      />
    </form>
  );
}

const Card = styled(TabCard)`
  padding: 1rem 0.5rem;
  max-width: 25rem;
`;

const AddButton = styled(Button)`
  margin-top: 0.5rem;
`;

const List = styled.ul`
  margin: 1rem 0 0;
  padding: 0;
  list-style: none;
`;
