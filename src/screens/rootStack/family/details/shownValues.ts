import type { RightOwnerView } from '@/data/profile';
import type { TranslationKey } from '@/i18n';

/** One value; where two states differ, the second stands out. */
export type Line = { text: string; isHighlighted?: boolean };

/** Everything that is shown under one label. */
export type Entry = {
  label: TranslationKey;
  lines: readonly Line[];
  /** Whether the line that stands out is what has been declared; else the other one is. */
  isHighlightNew: boolean;
};

type Text = string | null | undefined;

const highlight = (text: string): Line => ({ text, isHighlighted: true });

export function showName(
  { currentValues, ...rightOwner }: RightOwnerView,
  field: 'firstname' | 'lastname',
): Line[] {
  const [text, current] = [rightOwner[field] ?? '', currentValues?.[field] ?? ''];
  return text && current && current !== text
    ? [{ text: current }, highlight(text)]
    : [{ text: text || current }];
}

const toShownDay = (day: Text) => day?.split('-').reverse().join('/') ?? '';

export function showBirthdate({ birthdate, currentValues }: RightOwnerView): Line[] {
  const current = currentValues?.birthdate;
  if (birthdate && current && birthdate !== current) {
    return [{ text: toShownDay(current) }, highlight(toShownDay(birthdate))];
  }
  return [{ text: toShownDay(birthdate || current) }];
}

/** The unions to name, the accepted one first. */
export function getUnions({ relationship, currentValues }: RightOwnerView) {
  const current = currentValues?.relationship;
  return relationship && current && relationship !== current
    ? [relationship, current]
    : [current ?? relationship ?? 'SINGLE'];
}

export function showFiles({ files, currentValues }: RightOwnerView): Line[] {
  const current = currentValues?.files;
  const known = (current ?? files ?? []).map(({ name }) => ({ text: name ?? '' }));
  if (!current || !files || current === files) return known;
  return [...known, ...files.map(({ name }) => highlight(name ?? ''))];
}

/** The documents that the employer has anyway have not been refused. */
function dropKept({ files, ...view }: RightOwnerView): RightOwnerView {
  const kept = new Set(view.currentValues?.files?.map(({ id }) => id));
  return { ...view, files: files?.filter(({ id }) => !kept.has(id)) };
}

/** What is shown of a partner or a child. What has been refused stands after what holds. */
export function describeRightOwner(
  view: RightOwnerView,
  isChild: boolean,
  nameUnion: (union: string) => string,
): Entry[] {
  const isRefused = view.status === 'REJECTED';
  const isHighlightNew = isChild || isRefused;
  const shown = isHighlightNew && !isChild ? { ...view.currentValues, currentValues: view } : view;
  const files = showFiles(isRefused ? dropKept(shown) : shown);
  const unions = getUnions(view).map((union, index) => ({
    text: nameUnion(union),
    isHighlighted: index > 0,
  }));
  const entries: Entry[] = [
    {
      label: 'rightOwnerDetailsScreen.lastname',
      lines: showName(shown, 'lastname'),
      isHighlightNew,
    },
    {
      label: 'rightOwnerDetailsScreen.firstname',
      lines: showName(shown, 'firstname'),
      isHighlightNew,
    },
    isChild
      ? { label: 'rightOwnerDetailsScreen.birthdate', lines: showBirthdate(view), isHighlightNew }
      : { label: 'rightOwnerDetailsScreen.unionType', lines: unions, isHighlightNew: true },
    {
      label:
        files.length > 1
          ? 'rightOwnerDetailsScreen.filesTitle'
          : 'rightOwnerDetailsScreen.fileTitle',
      lines: files,
      isHighlightNew,
    },
  ];
  // Whoever is single has neither a partner's name nor a document.
  const isNobody = !isChild && !view.firstname && !view.currentValues?.firstname;
  return isNobody ? entries.filter(({ lines }) => lines.some(({ text }) => text)) : entries;
}
