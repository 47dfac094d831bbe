import { useHistory } from 'app/_helpers/history';
import { Button } from 'lib/ui';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';

/** One button per action, except those hidden on the current path. */
export function ActionButtons() {
  const bar = useFloatingActionIndicatorContext();
  const { pathname } = useHistory().location;
  const actions = bar?.actions?.filter((action) => !action.hideOnPathnameMatch?.includes(pathname));
  return actions?.map(({ id, label = '', icon, onClick, extraButtonProps }) => {
    const isDisabled = id === 'save' && bar?.isSavable === false;
    return (
      <div key={id}>
        <Button
          text={label}
          rightIcon={icon}
          onClick={(event) => !isDisabled && onClick?.(event)}
          // Unlike `disabled`, it keeps the keyboard focus during a save, which may be refused.
          aria-disabled={isDisabled}
          {...extraButtonProps}
        />
      </div>
    );
  });
}
