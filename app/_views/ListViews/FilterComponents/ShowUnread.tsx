import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';
import { useState } from 'react';

interface ShowUnreadProps {
  defaultValue?: boolean;
  onChange: (checked: boolean) => void;
}

/** Limits a list to what is unread. */
export function ShowUnread({ defaultValue = false, onChange }: ShowUnreadProps) {
  const [isOn, setOn] = useState(defaultValue);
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
