import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderAs } from 'app/testing/renderAs';
import { expect, test, vi } from 'vitest';
import { ImageCropSelectorWithPreview } from './ImageCropSelectorWithPreview';

test('showing the default image again withdraws a picked one', async () => {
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
  await waitFor(() => {
    fireEvent.click(screen.getByRole('button', { name: 'Revert to original' }));
    expect(onChange).toHaveBeenCalledWith(null, screen.getByAltText('Icon').getAttribute('src'));
  });
  expect(screen.getByAltText('Icon').getAttribute('src')).not.toBe('/picked.png');
});
