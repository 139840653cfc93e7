import type {Block, Cell} from './blocks';

/** A cell as it is written: over how many columns and rows it goes. */
export interface WrittenCell {
  blocks: Block[];
  across: number;
  down: number;
}

interface PlacedCell extends WrittenCell {
  column: number;
}

/** Brings each cell under its head, whatever others reach over several columns or rows. */
export function tableOf(rows: readonly WrittenCell[][]): Block {
  let above: PlacedCell[] = [];
  const placed = rows.map((cells, index) => {
    above = placeRow(cells, above, rows.length - index);
    return above;
  });
  // Some cells claim a hundred columns to take all there are. A column is one in which a cell begins.
  const columns = [...new Set(placed.flatMap(row => row.map(({column}) => column)))].sort((a, b) => a - b);
  const toCell = ({blocks, column, across, down}: PlacedCell): Cell => ({
    blocks,
    span: columns.filter(start => start >= column && start < column + across).length,
    goesOn: down > 1,
  });
  return {kind: 'table', columns: columns.length, rows: placed.map(row => row.map(toCell))};
}

/** Puts the cells of a row beside those that reach down into it. */
function placeRow(cells: readonly WrittenCell[], above: readonly PlacedCell[], rowsLeft: number) {
  const reaching = above.flatMap(cell => (cell.down > 1 ? {...cell, blocks: [], down: cell.down - 1} : []));
  const row: PlacedCell[] = [];
  let column = 0;
  const passReaching = () => {
    while (reaching[0]?.column === column) {
      row.push(reaching[0]);
      column += reaching.shift()?.across ?? 0;
    }
  };
  for (const cell of cells) {
    passReaching();
    const room = (reaching[0]?.column ?? Number.POSITIVE_INFINITY) - column;
    const across = Math.min(cell.across, room);
    row.push({...cell, column, across, down: Math.min(cell.down, rowsLeft)});
    column += across;
  }
  // A short row leaves a gap before these.
  for (const cell of reaching) {
    if (cell.column > column) row.push({blocks: [], column, across: cell.column - column, down: 1});
    row.push(cell);
    column = cell.column + cell.across;
  }
  return row;
}
