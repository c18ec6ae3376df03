import type { Page } from 'playwright-core';

/** Finds text that is clipped, broken within a word, or off-screen where nothing scrolls to it. */
export const findTruncatedTexts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const LONG_TEXT_LINES = 8;
    const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';

    function isClipped(text: Node): boolean {
      const range = document.createRange();
      range.selectNodeContents(text);
      const textBox = range.getBoundingClientRect();
      // The trailing space of a line is part of the range.
      const spaceWidth =
        0.35 * parseFloat(getComputedStyle(text.parentElement ?? document.body).fontSize);
      let [canClipWidth, canClipHeight] = [true, true];
      for (let box = text.parentElement; box; box = box.parentElement) {
        const { overflowX, overflowY, position, webkitLineClamp } = getComputedStyle(box);
        // Long text may be truncated: pressing it shows all of it.
        if (Number(webkitLineClamp) > LONG_TEXT_LINES) return false;
        canClipWidth &&= !scrolls(overflowX);
        canClipHeight &&= !scrolls(overflowY);
        const boxEdge = box.getBoundingClientRect();
        // Not scrolled into view yet.
        if (scrolls(overflowX) && textBox.left > boxEdge.right) return false;
        const isTooWide =
          textBox.left < boxEdge.left - spaceWidth || textBox.right > boxEdge.right + spaceWidth;
        const isTooHigh = textBox.top < boxEdge.top - 4 || textBox.bottom > boxEdge.bottom + 4;
        if (canClipWidth && isTooWide && overflowX !== 'visible') return true;
        if (canClipHeight && isTooHigh && overflowY !== 'visible') return true;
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

    const truncated: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { currentNode: text } = texts;
      const element = text.parentElement;
      const isVisible =
        element?.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        !element.closest('[inert], [aria-hidden=true]');
      if (isVisible && text.textContent?.trim() && (isClipped(text) || isBroken(text))) {
        truncated.push(text.textContent);
      }
    }
    return truncated;
  });
