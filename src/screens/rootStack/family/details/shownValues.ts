import type { RightOwnerView } from '@/data/profile';

/** One value; where two states differ, the second stands out. */
export type Line = { text: string; isHighlighted?: boolean };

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
