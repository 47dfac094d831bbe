/*
 * Renders nothing itself, but fills the shared floating bar with the preview's actions and
 * activates it. This happens on mounting if the bar is free, and again whenever another user of
 * the bar deactivates it. While mounted it also registers unsaved work everywhere.
 */
import { faArrowRight, faTimes, faUndo } from '@fortawesome/free-solid-svg-icons';
import {
  type FloatingAction,
  useFloatingActionIndicatorContext,
} from 'app/_components/FloatingActionIndicator/FloatingActionIndicatorContext';
import { history } from 'app/_helpers/history';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { EVERYWHERE, useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useSettings } from 'lib/ui';
import { useEffect } from 'react';
import { routes } from './routes';

/**
 * Puts the preview's actions into the floating bar for as long as it is mounted. A screen that is
 * being edited may use the bar meanwhile.
 */
export default function PreviewBar() {
  const { exitPreview, revertPreview } = useSettings();
  const bar = useFloatingActionIndicatorContext();
  useUnsavedWork(true, { within: EVERYWHERE });
  const isFree = !bar?.isActive;
  // The click handlers and the cleanup read through this, so a new bar object or changed settings
  // don't have to run the effects again.
  const latest = useLatest({ bar, exitPreview, revertPreview });

  useEffect(() => {
    // Activating the bar below makes this false, so the run that follows stops here instead of
    // setting the actions again.
    if (!isFree) return;
    const actions: FloatingAction[] = [
      {
        id: 'exitPreview',
        label: <Translate id="exit_preview_mode" />,
        icon: faTimes,
        onClick: () => latest.current.exitPreview(),
      },
      {
        id: 'revertPreview',
        label: <Translate id="revert" />,
        icon: faUndo,
        onClick: () => latest.current.revertPreview(),
      },
      {
        id: 'returnToBranding',
        label: <Translate id="branding_return" />,
        icon: faArrowRight,
        onClick: () => void history.push(routes.brandingPage),
        hideOnPathnameMatch: [routes.brandingPage, '/created/customizeicons'],
        extraButtonProps: { secondary: true },
      },
    ];
    latest.current.bar?.setSettings({ labelId: 'preview_mode', actions });
    latest.current.bar?.setIsActive(true);
  }, [isFree, latest]);

  useEffect(
    () => () => {
      const { bar } = latest.current;
      // Another screen may have relabelled the bar by now; deactivating it then would take away
      // that screen's actions.
      if (bar?.labelId === 'preview_mode') bar.setIsActive(false);
    },
    [latest],
  );
  return null;
}
