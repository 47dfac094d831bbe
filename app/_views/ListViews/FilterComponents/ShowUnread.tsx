import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { Translate } from 'app/_translate';

interface ShowUnreadProps {
  /** A change of it, such as by the URL, replaces the current state. */
  defaultValue?: boolean;
  onChange: (checked: boolean) => void;
}

/** Limits a list to what is unread. */
export function ShowUnread({ defaultValue = false, onChange }: ShowUnreadProps) {
  const [isOn, setOn] = useResettingState(defaultValue);
  return (
    <Checkbox
      variant={CheckboxVariant.switch}
      label={<Translate id="show_only_unread" />}
      inlineLabel
      flexGrow
      checked={isOn}
      onChange={({ target }) => {
        setOn(target.checked);
        onChange(target.checked);
      }}
    />
  );
}
