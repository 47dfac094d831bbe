import { useHistory } from 'app/_helpers/history';
import { Button } from 'lib/ui';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';

/** One button per action, except those hidden on the current path. */
export function ActionButtons() {
  const bar = useFloatingActionIndicatorContext();
  const { pathname } = useHistory().location;
  const actions = bar?.actions?.filter((action) => !action.hideOnPathnameMatch?.includes(pathname));
  return actions?.map(({ id, label = '', icon, onClick, extraButtonProps }) => (
    <div key={id}>
      <Button
        text={label}
        rightIcon={icon}
        onClick={onClick}
        disabled={id === 'save' && bar?.isSavable === false}
        {...extraButtonProps}
      />
    </div>
  ));
}
