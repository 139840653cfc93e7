import {Colors} from './colors';
import {useOrientation} from './layout';
import {type AppTextProps, ArticleFaces, type Font, type TextRole, useText} from './typography';

const {LIGHT, REGULAR, BOLD, ITALIC, LIGHT_ITALIC, HEADING, HEADING_BOLD} = ArticleFaces;

/**
 * How the texts of an article look: like a magazine's, in fonts and sizes of their own. Links are told apart by their
 * colour.
 */
export const articleRoles = {
  heading1: {font: HEADING_BOLD, linkFont: HEADING, fontSize: 19, lineHeight: 28},
  heading2: {font: HEADING_BOLD, linkFont: HEADING, fontSize: 18, lineHeight: 24},
  heading3: {font: BOLD, linkFont: REGULAR, fontSize: 16, lineHeight: 22},
  heading4: {font: BOLD, linkFont: REGULAR, fontSize: 14, lineHeight: 20},
  intro: {font: BOLD, linkFont: REGULAR, fontSize: 14, lineHeight: 22},
  text: {font: LIGHT, linkFont: REGULAR, fontSize: 14, lineHeight: 25},
  quote: {font: LIGHT_ITALIC, linkFont: ITALIC, fontSize: 14, lineHeight: 22},
  caption: {font: ITALIC, linkFont: ITALIC, fontSize: 12, lineHeight: 19, color: Colors.searchBar},
} as const satisfies Record<string, TextRole & {linkFont: Font}>;

export type ArticleText = keyof typeof articleRoles;

/** What an article's author wrote. */
export function TextArticle({kind = 'text', ...props}: {kind?: ArticleText} & AppTextProps) {
  const role = articleRoles[kind];
  const isWide = useOrientation() === 'LANDSCAPE';
  return useText({...role, fontSize: role.fontSize + (isWide ? 1 : 0)}, props);
}
