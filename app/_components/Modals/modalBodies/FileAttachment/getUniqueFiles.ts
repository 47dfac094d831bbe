/*
 * Pairs each file with an id that tells even equal files apart.
 */
import type { UniqueFile } from 'app/_components/ToastNotifications/FileUploadToast';
import { uuid } from 'app/_helpers/uuid';

export const getUniqueFiles = (files: readonly File[]): UniqueFile[] =>
  files.map((file) => ({ file, uuid: uuid() }));
