export interface WebPageProps {
  /** What a screen reader calls it. */
  label: string;
  /** The address of a page, or the markup of one. */
  source: {address: string} | {markup: string /** The site that it belongs to. */; site: string};
  /** Told the height of markup when it shows, and whenever it changes. */
  onHeight?: (height: number) => void;
  /** The member touched a link in the markup. Scripts that say so without a touch aren't believed. */
  onLink?: (address: string) => void;
}
