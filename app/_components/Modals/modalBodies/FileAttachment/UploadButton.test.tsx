/*
 * Checks that uploads run independently of what is on screen: twelve files are started together,
 * yet at most ten alerts are visible.
 */
import { fireEvent, screen } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { expect, test } from 'vitest';
import { getUniqueFiles } from './getUniqueFiles';
import { UploadButton } from './UploadButton';

test('every file is sent, even while failed ones fill the screen', async () => {
  const { control, render } = await signInAs('jun');
  const path = 'POST /atoms/1/chat.json';
  // One failure for each of the twelve files, so that the alerts pile up while the rest are still
  // to be sent.
  control.fail(path, { times: 12 });
  const files = getUniqueFiles(
    Array.from({ length: 12 }, (_, index) => new File(['a'], `${index}.txt`)),
  );
  render(<UploadButton roomId={1} files={files} closeModal={() => {}} />);
  fireEvent.click(screen.getByRole('button'));
  await expect.poll(() => control.calls(path)).toHaveLength(12);
  await expect.poll(() => screen.getAllByRole('alert')).toHaveLength(10);
});
