/** Tolerant search: beginnings of words are enough, and accents and typos don't matter. */

/** How well a text fits, 0 for not at all. `slips` is the number of typos allowed in a word. */
export function matcher(query: string, slips = 1): (text: string) => number {
  const wanted = wordsOf(query);
  return text => {
    const words = wordsOf(text);
    let score = 0;
    for (const word of wanted) {
      const best = Math.max(0, ...words.map(each => likeness(word, each, slips)));
      if (best === 0) return 0;
      score += best;
    }
    if (wanted.length === 0) return 0;
    return score / wanted.length - Math.min(words.length, 100) / 1000; // of two that fit alike, the shorter
  };
}

const wordsOf = (text: string): string[] =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

function likeness(wanted: string, word: string, slips: number): number {
  if (word === wanted) return 1;
  if (word.startsWith(wanted)) return 0.8;
  const allowed = Math.min(slips, wanted.length < 4 ? 0 : wanted.length < 7 ? 1 : 2); // short words are all alike
  return allowed > 0 && slipsTo(wanted, word) <= allowed ? 0.4 : 0;
}

/** The number of typos between a word and the beginning of another (changed, added, missing or swapped letters). */
function slipsTo(typed: string, word: string): number {
  let before: number[] = [];
  let row = Array.from({length: word.length + 1}, (_, index) => index);
  for (let i = 1; i <= typed.length; i++) {
    const next = [i];
    for (let j = 1; j <= word.length; j++) {
      const isSame = typed[i - 1] === word[j - 1];
      const isSwapped = typed[i - 1] === word[j - 2] && typed[i - 2] === word[j - 1];
      next[j] = Math.min(
        (row[j - 1] ?? 0) + Number(!isSame),
        (row[j] ?? 0) + 1,
        (next[j - 1] ?? 0) + 1,
        isSwapped ? (before[j - 2] ?? 0) + 1 : typed.length,
      );
    }
    [before, row] = [row, next];
  }
  return Math.min(...row);
}
