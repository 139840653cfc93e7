import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {articleRoles} from '#/app/theme/article';
import {Colors} from '#/app/theme/colors';
import {useLinesHeight} from '#/app/theme/typography';
import type {Block, Cell} from './blocks';
import {ColumnWidth, useArticleWidth} from './column';
import {FITTING_COLUMNS} from './tables';

const GAP = 8;

interface ArticleTableProps {
  columns: number;
  rows: Cell[][];
  isMore: boolean;
  renderCell: (blocks: Block[]) => ReactNode;
}

/** A table as wide as the article, or one to scroll sideways if its words would have no room. */
export function ArticleTable({columns, rows, isMore, renderCell}: ArticleTableProps) {
  const width = useArticleWidth();
  // 80 points, and more in larger type.
  const narrowest = Math.max(80, 3.2 * useLinesHeight([articleRoles.text]));
  const column =
    columns > FITTING_COLUMNS
      ? scrolledColumn(width, columns, narrowest)
      : Math.max(narrowest, width / columns);
  return (
    <ScrollView
      horizontal
      scrollEnabled={column * columns > width}
      style={[styles.table, isMore && styles.more]}
    >
      <View>
        {rows.map((cells, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the words of an article stay as they are
          <View key={row} style={styles.row}>
            {cells.map(({blocks, span, goesOn}, index) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: as above
                key={index}
                style={[styles.cell, {width: span * column}, !goesOn && styles.end]}
              >
                <ColumnWidth value={span * column - GAP}>{renderCell(blocks)}</ColumnWidth>
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/** Leaves long words in one piece. Half a column at the edge shows that there are more. */
function scrolledColumn(width: number, columns: number, narrowest: number): number {
  const readable = 1.4 * narrowest;
  const shown = Math.max(1, Math.round(width / readable - 0.5)) + 0.5;
  return Math.max(width / columns, width / shown);
}

const styles = StyleSheet.create({
  table: {marginVertical: 8},
  more: {marginTop: -8},
  row: {flexDirection: 'row'},
  cell: {paddingRight: GAP, borderBottomWidth: 1, borderColor: 'transparent'},
  end: {borderColor: Colors.line},
});
