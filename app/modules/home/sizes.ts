import {platformKind} from '#/app/platform/kind';
import {MARGIN, useWindow} from '#/app/theme/layout';

/** How many posts a block shows. A fourth one tells that there are more. */
export const POSTS_PER_BLOCK = 3;

/** All pictures of the blog have this shape. */
const heightOf = (width: number) => Math.round((193 * width) / 343);
const sized = (width: number) => ({width, height: heightOf(width)});

/** How large the blog's pictures are in this window. */
export function useBlogSizes() {
  const {width, orientation, isWide} = useWindow();
  const [ofSlide, ofCard] = !isWide
    ? [0, 0]
    : orientation === 'PORTRAIT'
      ? [12, 14]
      : platformKind === 'ios'
        ? [24, 28]
        : [32, 36];
  return {
    /** In the middle of a carousel. */
    slide: sized(width - (4 + ofSlide) * MARGIN),
    /** One of three in a row. */
    card: sized(width - (8 + ofCard) * MARGIN),
    /** In a list, which has two columns in a wide window. */
    banner: sized(isWide ? (width - 3 * MARGIN) / 2 : width - 2 * MARGIN),
  };
}
