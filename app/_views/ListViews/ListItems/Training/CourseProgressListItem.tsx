import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { history } from 'app/_helpers/history';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import { ListItem } from 'app/navigation/SplitPane/ListItem';
import { generatePath } from 'react-router-dom';
import { CoverBox } from '../Base/CoverBox';
import { RowTitle } from '../Base/RowTitle';
import { ProgressCard, type WithFooter } from './ProgressCard';

interface CourseProgressListItemProps extends WithFooter {
  course: { id: number; name?: string | null; iconUrl?: string | null; svgIcon?: SvgIcon | null };
  labelId: PhraseId;
  /** Dotted paths into `course`, such as "trainingDashboard.totalLessons". */
  totalKey: string;
  completedKey: string;
  border?: boolean;
  clickable?: boolean;
}

const numberAt = (record: object, path: string) =>
  Number(path.split('.').reduce<unknown>((value, key) => Object(value)[key], record)) || 0;

/** A course's progress. A click opens the course's room. */
export function CourseProgressListItem({
  course,
  labelId,
  totalKey,
  completedKey,
  border = false,
  clickable = true,
  ...footer
}: CourseProgressListItemProps) {
  const { translate } = useTranslation();
  const href = generatePath(routes.room, { roomId: String(course.id) });
  return (
    <ListItem
      border={border}
      clickable={clickable}
      title={translate('view_lessons')}
      onClick={() => history.push(href)}
    >
      <ProgressCard
        picture={
          <CoverBox>
            <IconImageSvgPreview
              src={course.iconUrl}
              svgIcon={course.svgIcon}
              size={128}
              border="square"
            />
          </CoverBox>
        }
        name={
          <RowTitle href={href} clickable={clickable}>
            {course.name}
          </RowTitle>
        }
        progress={{
          labelId,
          total: numberAt(course, totalKey),
          completed: numberAt(course, completedKey),
        }}
        {...footer}
      />
    </ListItem>
  );
}
