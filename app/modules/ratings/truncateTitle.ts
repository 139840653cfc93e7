/** Limits the words and the letters of a title: "The Long Night of…". */
export function truncateTitle(title: string, mostWords: number, mostLetters = 21): string {
  const words = title.split(' ');
  if (words.length <= mostWords && title.length <= mostLetters) return title;
  const short = `${words.slice(0, mostWords).join(' ')}…`;
  return short.length <= mostLetters ? short : `${short.slice(0, mostLetters - 1)}…`;
}
