/** What React keeps of a component. */
interface Fiber {
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
  stateNode: unknown;
  memoizedProps: {showId?: number} | null;
}

/** What a page has drawn again. */
export interface Redraws {
  /** How often React drew anything. */
  times: number;
  /** How many components that were there already, in all. */
  components: number;
  /** The shows whose rows were drawn. */
  rows: Set<number>;
  /** Components that don't belong to an element with this selector. */
  expected?: string;
  others: number;
}

/**
 * Runs in the page before the app, and counts in `redraws` there. React tells its developer tools whenever it has
 * looked for changes, in published builds too; often there was nothing to draw.
 */
export function countRedraws() {
  const HAS_RUN = 1;
  /** Where React changed nothing, the first child is the same object still. */
  function* drawnBelow(fiber: Fiber): Generator<Fiber> {
    if (!fiber.alternate || fiber.child === fiber.alternate.child) return;
    for (let child = fiber.child; child; child = child.sibling) {
      if (child.alternate && child.flags & HAS_RUN) yield child;
      yield* drawnBelow(child);
    }
  }
  function elementOf(fiber: Fiber): Element | undefined {
    let first: Fiber | null = fiber;
    while (first && !(first.stateNode instanceof Element)) first = first.child;
    return first?.stateNode as Element | undefined;
  }
  const redraws: Redraws = {times: 0, components: 0, rows: new Set(), others: 0};
  const tools = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_: number, root: {current: Fiber}) {
      const drawn = [...drawnBelow(root.current)];
      if (drawn.length > 0) redraws.times++;
      redraws.components += drawn.length;
      for (const {memoizedProps} of drawn) if (memoizedProps?.showId) redraws.rows.add(memoizedProps.showId);
      const {expected} = redraws;
      if (expected) redraws.others += drawn.filter(each => !elementOf(each)?.closest(expected)).length;
    },
    onCommitFiberUnmount: () => undefined,
  };
  Object.assign(globalThis, {redraws, __REACT_DEVTOOLS_GLOBAL_HOOK__: tools});
}
