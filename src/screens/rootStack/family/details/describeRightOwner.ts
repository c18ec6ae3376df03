import type { RightOwnerView } from '@/data/profile';
import type { TranslationKey } from '@/i18n';

/** One value. If the accepted and the declared one differ, the second line is highlighted. */
export type Line = { text: string; isHighlighted?: boolean };

export type Entry = {
  label: TranslationKey;
  lines: readonly Line[];
  /** Whether the highlighted line is the declared value; otherwise it is the accepted one. */
  isHighlightNew: boolean;
};

type Text = string | null | undefined;

const highlight = (text: string): Line => ({ text, isHighlighted: true });

export function toNameLines(
  { currentValues, ...rightOwner }: RightOwnerView,
  field: 'firstname' | 'lastname',
): Line[] {
  const [text, current] = [rightOwner[field] ?? '', currentValues?.[field] ?? ''];
  return text && current && current !== text
    ? [{ text: current }, highlight(text)]
    : [{ text: text || current }];
}

const formatDay = (day: Text) => day?.split('-').reverse().join('/') ?? '';

export function toBirthdateLines({ birthdate, currentValues }: RightOwnerView): Line[] {
  const current = currentValues?.birthdate;
  if (birthdate && current && birthdate !== current) {
    return [{ text: formatDay(current) }, highlight(formatDay(birthdate))];
  }
  return [{ text: formatDay(birthdate || current) }];
}

/** The relationships to show, the accepted one first. */
export function getUnions({ relationship, currentValues }: RightOwnerView) {
  const current = currentValues?.relationship;
  return relationship && current && relationship !== current
    ? [relationship, current]
    : [current ?? relationship ?? 'SINGLE'];
}

export function toFileLines({ files, currentValues }: RightOwnerView): Line[] {
  const current = currentValues?.files;
  const currentLines = (current ?? files ?? []).map(({ name }) => ({ text: name ?? '' }));
  if (!current || !files || current === files) return currentLines;
  return [...currentLines, ...files.map(({ name }) => highlight(name ?? ''))];
}

/** Drops documents that the employer had accepted before: they haven't been rejected. */
function dropAcceptedFiles({ files, ...view }: RightOwnerView): RightOwnerView {
  const acceptedIds = new Set(view.currentValues?.files?.map(({ id }) => id));
  return { ...view, files: files?.filter(({ id }) => !acceptedIds.has(id)) };
}

/** The details to show of a partner or a child. Rejected values come after the accepted ones. */
export function describeRightOwner(
  view: RightOwnerView,
  isChild: boolean,
  translateUnion: (union: string) => string,
): Entry[] {
  const isRejected = view.status === 'REJECTED';
  const isHighlightNew = isChild || isRejected;
  // Swaps the two states of a rejected partner, so that the declared values come last.
  const orderedView =
    isRejected && !isChild ? { ...view.currentValues, currentValues: view } : view;
  const files = toFileLines(isRejected ? dropAcceptedFiles(orderedView) : orderedView);
  const unions = getUnions(view).map((union, index) => ({
    text: translateUnion(union),
    isHighlighted: index > 0,
  }));
  const entries: Entry[] = [
    {
      label: 'rightOwnerDetailsScreen.lastname',
      lines: toNameLines(orderedView, 'lastname'),
      isHighlightNew,
    },
    {
      label: 'rightOwnerDetailsScreen.firstname',
      lines: toNameLines(orderedView, 'firstname'),
      isHighlightNew,
    },
    isChild
      ? {
          label: 'rightOwnerDetailsScreen.birthdate',
          lines: toBirthdateLines(view),
          isHighlightNew,
        }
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
  // Single users have no partner to name, nor documents: leave out the empty entries.
  const isSingle = !isChild && !view.firstname && !view.currentValues?.firstname;
  return isSingle ? entries.filter(({ lines }) => lines.some(({ text }) => text)) : entries;
}
