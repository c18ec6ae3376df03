import type { Page } from 'playwright-core';

/** Finds text that is clipped, broken within a word, or off-screen where nothing scrolls to it. */
export const findTruncatedTexts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const LONG = 8;
    const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';

    function isCut(text: Node): boolean {
      const range = document.createRange();
      range.selectNodeContents(text);
      const words = range.getBoundingClientRect();
      // The trailing space of a line is part of the range.
      const blank =
        0.35 * parseFloat(getComputedStyle(text.parentElement ?? document.body).fontSize);
      let [canCutWidth, canCutHeight] = [true, true];
      for (let box = text.parentElement; box; box = box.parentElement) {
        const { overflowX, overflowY, position, webkitLineClamp } = getComputedStyle(box);
        // Long text may be truncated: pressing it shows all of it.
        if (Number(webkitLineClamp) > LONG) return false;
        canCutWidth &&= !scrolls(overflowX);
        canCutHeight &&= !scrolls(overflowY);
        const edge = box.getBoundingClientRect();
        // Not scrolled into view yet.
        if (scrolls(overflowX) && words.left > edge.right) return false;
        const isWide = words.left < edge.left - blank || words.right > edge.right + blank;
        const isHigh = words.top < edge.top - 4 || words.bottom > edge.bottom + 4;
        if (canCutWidth && isWide && overflowX !== 'visible') return true;
        if (canCutHeight && isHigh && overflowY !== 'visible') return true;
        if (position === 'fixed') return false;
      }
      return false;
    }

    /** Whether a word is split across two lines. Email addresses may be. */
    function isBroken(text: Node): boolean {
      const range = document.createRange();
      return [...(text.textContent ?? '').matchAll(/(?<!@\S*)\p{L}+(?!\S*@)/gu)].some(
        ({ 0: word, index }) => {
          range.setStart(text, index);
          range.setEnd(text, index + word.length);
          const lines = [...range.getClientRects()].map(({ top }) => top);
          return Math.max(...lines) - Math.min(...lines) > 4;
        },
      );
    }

    const cut: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { currentNode: text } = texts;
      const part = text.parentElement;
      const isSeen =
        part?.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        !part.closest('[inert], [aria-hidden=true]');
      if (isSeen && text.textContent?.trim() && (isCut(text) || isBroken(text))) {
        cut.push(text.textContent);
      }
    }
    return cut;
  });
