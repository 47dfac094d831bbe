import {
  faFile,
  faFileArchive,
  faFileAudio,
  faFileCode,
  faFileCsv,
  faFileExcel,
  faFileImage,
  faFilePdf,
  faFilePowerpoint,
  faFileVideo,
  faFileWord,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';

/** The media types that have an icon of their own. */
const mimeToIconMap = new Map<string, IconDefinition>(
  [
    { icon: faFileImage, types: ['image/gif', 'image/jpeg', 'image/png'] },
    { icon: faFilePdf, types: ['application/pdf'] },
    {
      icon: faFileWord,
      types: [
        'application/msword',
        'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
      ],
    },
    {
      icon: faFilePowerpoint,
      types: [
        'application/mspowerpoint',
        'application/vnd.openxmlformats-officedocument.presentationml.presentation',
      ],
    },
    {
      icon: faFileExcel,
      types: [
        'application/msexcel',
        'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
      ],
    },
    { icon: faFileCsv, types: ['text/csv'] },
    {
      icon: faFileAudio,
      types: ['audio/aac', 'audio/wav', 'audio/mpeg', 'audio/mp4', 'audio/ogg'],
    },
    {
      icon: faFileVideo,
      types: [
        'video/x-msvideo',
        'video/mpeg',
        'video/mp4',
        'video/ogg',
        'video/quicktime',
        'video/webm',
        'video/x-m4v',
        'video/x-matroska',
      ],
    },
    { icon: faFileArchive, types: ['application/gzip', 'application/zip'] },
    {
      icon: faFileCode,
      types: ['text/css', 'text/html', 'text/javascript', 'application/javascript'],
    },
    { icon: faFile, types: ['text/plain', 'text/richtext', 'text/rtf'] },
  ].flatMap(({ icon, types }) => types.map((type) => [type, icon] as const)),
);

const OFFICE = 'application/vnd.openxmlformats-officedocument';

/** File extensions by MIME type, for the types that matter here. */
const extensionsByType: Record<string, string> = {
  'image/gif': 'gif',
  'image/jpeg': 'jpg jpeg jpe',
  'image/png': 'png',
  'image/avif': 'avif',
  'image/bmp': 'bmp',
  'image/heic': 'heic',
  'image/heif': 'heif',
  'image/svg+xml': 'svg svgz',
  'image/tiff': 'tif tiff',
  'image/webp': 'webp',
  'application/pdf': 'pdf',
  'application/msword': 'doc dot',
  [`${OFFICE}.wordprocessingml.document`]: 'docx',
  [`${OFFICE}.presentationml.presentation`]: 'pptx',
  [`${OFFICE}.spreadsheetml.sheet`]: 'xlsx',
  'text/csv': 'csv',
  'audio/aac': 'aac adts',
  'audio/wav': 'wav',
  'audio/mpeg': 'mp3 mpga mp2',
  'audio/mp4': 'm4a mp4a',
  'audio/ogg': 'ogg oga opus',
  'video/x-msvideo': 'avi',
  'video/mpeg': 'mpeg mpg mpe',
  'video/mp4': 'mp4 mp4v',
  'video/ogg': 'ogv',
  'video/quicktime': 'mov qt',
  'video/webm': 'webm',
  'video/x-m4v': 'm4v',
  'video/x-matroska': 'mkv',
  'video/3gpp': '3gp 3gpp',
  'video/x-flv': 'flv',
  'video/x-ms-wmv': 'wmv',
  'application/gzip': 'gz',
  'application/zip': 'zip',
  'text/css': 'css',
  'text/html': 'html htm',
  'text/javascript': 'js mjs',
  'text/plain': 'txt text log',
  'text/richtext': 'rtx',
  'text/rtf': 'rtf',
};
const typeByExtension = new Map(
  Object.entries(extensionsByType).flatMap(([type, list]) =>
    list.split(' ').map((one) => [one, type]),
  ),
);

/** A file's icon and preview, chosen by extension because the server's type may be too broad. */
export function fileKind({ name, url, extension }: Pick<Attachment, 'name' | 'url' | 'extension'>) {
  const ext = extension || name.split('.').at(-1) || '';
  const type = typeByExtension.get(ext.toLowerCase()) ?? '';
  const icon = mimeToIconMap.get(type) ?? faFile;
  return {
    icon,
    isImage: type.startsWith('image/'),
    isVideo: type.startsWith('video/'),
    /** Only what every browser can show has a preview. */
    imageUrl: icon === faFileImage ? url : undefined,
    videoUrl: icon === faFileVideo ? url : undefined,
  };
}

/** How servers name a PDF, and files whose kind they don't know. */
const PDF_TYPE = /^(?:application\/(?:x-)?pdf|(?:application|binary)\/octet-stream)$/i;

/** A web page that is named like a PDF could lead the tab away from its preview. */
export function isPdf({ extension, type }: Pick<Attachment, 'extension' | 'type'>) {
  const [mediaType = ''] = type?.split(';') ?? [];
  return extension === 'pdf' && (!mediaType.includes('/') || PDF_TYPE.test(mediaType.trim()));
}

/** The same for a file that is not uploaded yet, by the type that the browser reports. */
export function localFileKind({ type }: { type: string }) {
  const icon = mimeToIconMap.get(type) ?? faFile;
  return { icon, hasImagePreview: icon === faFileImage };
}
