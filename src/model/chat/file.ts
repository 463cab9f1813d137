/** A photo, video or other file in a conversation. `type` is its MIME type, which can be missing. */
export type ChatFile = { readonly url: string; readonly name: string; readonly type: string; readonly size: number };

type FileKind = 'image' | 'video' | 'audio' | 'file';

/** The types that the app can show itself, each with its file extension. */
const extensions: Readonly<Record<string, string>> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/gif': 'gif',
  'image/webp': 'webp',
  'image/heic': 'heic',
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
  'video/webm': 'webm',
  'video/3gpp': '3gp',
  'audio/mpeg': 'mp3',
  'audio/mp4': 'm4a',
  'audio/aac': 'aac',
  'audio/wav': 'wav',
  'audio/ogg': 'ogg',
};

const getExtension = (text: string) => /\.(\w+)(?:[?#].*)?$/.exec(text)?.[1]?.toLowerCase().replace('jpeg', 'jpg');

/** The file's own type, or else the one for its extension. */
function getType({ type = '', name = '', url }: ChatFile) {
  const [stated = ''] = type.toLowerCase().split(';');
  if (stated) return stated;
  const known = [getExtension(name), getExtension(url)];
  return Object.keys(extensions).find((one) => known.includes(extensions[one])) ?? '';
}

export function getFileKind(file: ChatFile): FileKind {
  const type = getType(file);
  return type in extensions ? (type.split('/')[0] as FileKind) : 'file';
}

/** A safe name for saving a received file: without folders, and with the extension of its type. */
export function getSafeFileName(file: ChatFile) {
  const last = file.name.split(/[\\/]/).at(-1) ?? '';
  const name = last
    // biome-ignore lint/suspicious/noControlCharactersInRegex: control characters are removed here.
    .replace(/[\u0000-\u001f\u007f<>:"|?*]/g, '')
    .replace(/^[.\s]+/, '')
    .replace(/\.\w*$/, '')
    .slice(0, 80);
  return `${name || 'zorbin'}.${extensions[getType(file)] ?? 'bin'}`;
}
