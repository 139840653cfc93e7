import {createContext, use} from 'react';
import {MARGIN, readableColumn, useWindow} from '#/app/theme/layout';

/** The width of the quote or the table's cell that a row of an article stands in. */
export const ColumnWidth = createContext<number | undefined>(undefined);

/** The width that a row of an article may take. */
export function useArticleWidth(): number {
  const {width} = useWindow();
  return use(ColumnWidth) ?? Math.min(width, readableColumn.maxWidth) - 2 * MARGIN;
}
