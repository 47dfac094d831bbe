/*
 * Checks that the revert button hands the default image to `onChange` as a file.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import { ImageCropSelectorWithPreview } from './ImageCropSelectorWithPreview';

test('reverting to the default image picks it, so that a save restores it', async () => {
  const onChange = vi.fn();
  await renderAs(
    'ada',
    <ImageCropSelectorWithPreview
      type="icon"
      label="Icon"
      buttonText="Select"
      defaultUrl="/picked.png"
      onChange={onChange}
    />,
  );
  // Clicks again on each attempt, since a click does nothing until the default icon's URL is
  // known. The preview changes after `onChange`, so the call below has been made by then.
  await waitFor(() => {
    fireEvent.click(screen.getByRole('button', { name: 'Revert to original' }));
    expect(screen.getByAltText('Icon').getAttribute('src')).toContain('/brand/icon.svg');
  });
  const [file] = onChange.mock.lastCall ?? [];
  expect(file).toMatchObject({ name: 'icon.svg', type: 'image/svg+xml' });
});
