import { useAppSettings } from 'lib/ui';

const DEFAULT_PAGE_SIZE = 30;

/** How many comments are loaded at a time. */
export const usePaginatedCommentsPageSize = () =>
  useAppSettings().paginated_comments_settings?.pageSize || DEFAULT_PAGE_SIZE;
