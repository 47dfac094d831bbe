import { Translate } from 'app/_translate';
import type { RoomSectionContext } from '../roomState';
import { ChoiceSelect } from './ChoiceSelect';

const options = [
  { label: <Translate id="default" />, value: 'default' },
  { label: <Translate id="alphanumeric_ascending" />, value: 'titleAlphaAsc' },
  { label: <Translate id="alphanumeric_descending" />, value: 'titleAlphaDesc' },
];

/** Sets the order of the room's posts. */
export const PostAlphaSortSelect = ({ context }: { context: RoomSectionContext }) => (
  <ChoiceSelect
    labelId="sort_posts_by"
    options={options}
    value={context.state.options?.sortAlpha}
    onChange={(value) => context.dispatch({ type: 'setRoomOption', name: 'sortAlpha', value })}
  />
);
