/** A run of text and its enclosing tags, outermost first. */
export interface TextRun {
  readonly text: string;
  readonly tags: readonly string[];
}

export type RichText = readonly TextRun[];

const TAG = /<(\/?)(\w+)>/g;

/** Splits a text into runs at its tags: `<b>`…`</b>`, `<1>`…`</1>`. */
export function parseRichText(markup: string): RichText {
  const runs: TextRun[] = [];
  const openTags: string[] = [];
  let end = 0;

  const closeRun = (text: string) => {
    if (text !== '') runs.push({ text, tags: [...openTags] });
  };

  for (const match of markup.matchAll(TAG)) {
    const [tag, slash, name = ''] = match;
    closeRun(markup.slice(end, match.index));
    end = match.index + tag.length;
    if (slash) openTags.pop();
    else openTags.push(name);
  }
  closeRun(markup.slice(end));
  return runs;
}
