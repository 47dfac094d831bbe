/*
 * Renders three plugins whose stored options have a wrong type or an unknown value, and expects
 * the screen around them to survive.
 */
import { screen } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { usePlugins } from 'app/vantor/hooks/plugins/query/usePlugins';
import { expect, test } from 'vitest';
import { useCalendarDefaultViewPlugin } from './CalendarDefaultView/useCalendarDefaultViewPlugin';
import { HomeBlurb } from './HomeBlurb/HomeBlurb';
import { SearchBlurb } from './SearchBlurb/SearchBlurb';

/**
 * The text depends on the plugin being active, so finding it proves that the plugins have loaded
 * and that the view isn't just a value from before.
 */
function Host() {
  const { isPluginActive } = usePlugins({ type: 'CalendarDefaultView' });
  const { defaultView } = useCalendarDefaultViewPlugin({});
  return (
    <>
      <HomeBlurb />
      <SearchBlurb />
      {isPluginActive && <p>View: {defaultView}</p>}
    </>
  );
}

test('broken options leave the screen around a plugin working', async () => {
  const { control, render } = await signInAs('jun');
  control.addPlugin('HomeBlurb', { html: 5 });
  control.addPlugin('SearchBlurb', { html: {} });
  control.addPlugin('CalendarDefaultView', { location: 'all', viewType: 'year' });
  render(<Host />);
  // The unknown `year` gives way to `month`. An uncaught error from either blurb would unmount the
  // whole tree, this text included.
  expect((await screen.findByText(/^View: /)).textContent).toBe('View: month');
});
