import { Checkbox } from 'app/_components/FormElements/Checkbox';
import type { ReactNode } from 'react';
import type { RoomSectionContext } from '../roomState';
import type { RoomFlag } from './roomOptions';

interface SettingCheckboxProps {
  name: RoomFlag;
  label: ReactNode;
  context: RoomSectionContext;
}

/** Turns one room option on or off. */
export const SettingCheckbox = ({ name, label, context }: SettingCheckboxProps) => (
  <Checkbox
    inlineLabel
    padded
    label={label}
    checked={Boolean(context.state.options?.[name])}
    onChange={({ target }) =>
      context.dispatch({ type: 'setRoomOption', name, value: target.checked })
    }
  />
);
