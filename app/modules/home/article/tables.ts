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

/** How many columns fit a phone. Wider tables scroll sideways, so they stay in one piece. */
export const FITTING_COLUMNS = 4;
/** How many rows of a long table the page draws at a time. */
const ROWS = 20;

/** Brings each cell under its head, whatever others reach over several columns or rows. */
export function tableOf(rows: readonly WrittenCell[][]): Block[] {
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
  const length = columns.length > FITTING_COLUMNS ? rows.length : ROWS;
  return Array.from({length: Math.ceil(rows.length / length)}, (_, part) => ({
    kind: 'table',
    columns: columns.length,
    rows: placed.slice(part * length, (part + 1) * length).map(row => row.map(toCell)),
    isMore: part > 0,
  }));
}

/** Puts the cells of a row beside those that reach down into it. */
function placeRow(cells: readonly WrittenCell[], above: readonly PlacedCell[], rowsLeft: number) {
  const reaching = above.flatMap(cell => (cell.down > 1 ? {...cell, blocks: [], down: cell.down - 1} : []));
  const row: PlacedCell[] = [];
  let column = 0;
  for (const cell of cells) {
    for (let next = reaching[0]; next?.column === column; next = reaching[0]) {
      row.push(next);
      reaching.shift();
      column += next.across;
    }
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
