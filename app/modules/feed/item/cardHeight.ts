import {type TextRole, textRoles, useLinesHeight, useTextSize} from '#/app/theme/typography';
import type {Subject} from '#/sdk/timelines/subjects';
import {useBannerSize} from './Card';

export const POSTER = {width: 107, height: 160};
export const MEMBER_BANNER = 103;

const {name, body, detail} = textRoles;

/** The height of an event's card with texts of usual length. One that is known has at least this height. */
export function useCardHeight(kind: Subject['kind'], isSingle = false): number {
  const isLarge = useTextSize() > 2;
  const lines: Record<Subject['kind'], TextRole[]> = {
    episode: [body, detail],
    show: [body, detail, body, body, body],
    movie: [body, body, body, body, body, ...(isLarge ? [] : [body]), detail],
    badge: [name, body, body],
    member: [name, detail],
  };
  const texts = useLinesHeight(lines[kind]);
  const banner = useBannerSize(isSingle).height;
  const heights: Record<Subject['kind'], number> = {
    episode: banner + texts + PADDING + 4,
    show: banner + texts + PADDING + 8,
    movie: Math.max(POSTER.height, texts + PADDING + 8),
    badge: Math.max(80, texts + PADDING + 2),
    member: MEMBER_BANNER + texts + PADDING + 2,
  };
  return Math.ceil(heights[kind]);
}

/** Above and below the texts. */
const PADDING = 24;
