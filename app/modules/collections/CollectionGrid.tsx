import type {ReactElement, ReactNode, Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {weakMapMemoize} from 'reselect';
import {List, type ListHandle} from '#/app/components/ui/list';
import {PosterPlaceholders, usePosterGrid} from '#/app/components/ui/poster';
import {readableNumber} from '#/app/services/format';
import type {CollectionSection} from '#/app/store/slices/cachedLists';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextHeading, TextPart, textRoles, useLinesHeight} from '#/app/theme/typography';
import type {useCollection} from './useCollection';

interface CollectionGridProps {
  collection: ReturnType<typeof useCollection>;
  /** Of the sections by name, in the order in which they are shown. */
  titles: Record<string, string>;
  /** Instead of the numbers that came with the lists. */
  totals?: Record<string, number | undefined>;
  renderTitle: (id: number, index: number) => ReactElement;
  header?: ReactNode;
  empty: ReactElement;
  ref?: Ref<ListHandle>;
  testID: string;
}

/** A heading, or posters side by side. */
type Row = {key: string} & ({heading: CollectionSection} | {ids: readonly number[]; index: number});

/** Hundreds of posters under the headings of their sections. */
export function CollectionGrid({
  collection,
  titles,
  totals,
  renderTitle,
  header,
  ...props
}: CollectionGridProps) {
  const {columns, height, gap} = usePosterGrid();
  const headingHeight = useLinesHeight([textRoles.heading]) + 1.5 * MARGIN;

  const rows: Row[] = [];
  let index = 0;
  for (const name of Object.keys(titles)) {
    const section = collection.sections.find(each => each.name === name);
    if (!section) continue;
    rows.push(...rowsOf(section, columns, index));
    index += 1 + section.ids.length;
  }

  return (
    <List
      isLong
      data={rows}
      keyOf={({key}) => key}
      rowHeight={row => ('ids' in row ? height + gap : headingHeight)}
      renderItem={row =>
        'ids' in row ? (
          <View style={styles.row}>{row.ids.map((id, place) => renderTitle(id, row.index + place))}</View>
        ) : (
          <Heading
            title={titles[row.heading.name]}
            total={totals?.[row.heading.name] || row.heading.total || row.heading.ids.length}
            height={headingHeight}
          />
        )
      }
      load={collection.load}
      loading={
        <View style={{paddingTop: headingHeight}}>
          <PosterPlaceholders />
        </View>
      }
      more={<PosterPlaceholders rows={1} />}
      header={rows.length > 0 && header}
      onRefresh={collection.refresh}
      // The next page comes by itself.
      onEndReached={collection.isComplete ? undefined : noop}
      {...props}
    />
  );
}

const noop = () => undefined;

/** Made once for each page that comes, so that the rows of the other sections aren't rendered again. */
const rowsOf = weakMapMemoize((section: CollectionSection, columns: number, index: number): Row[] => {
  const {name, ids} = section;
  if (ids.length === 0) return [];
  const rows: Row[] = [{key: name, heading: section}];
  for (let at = 0; at < ids.length; at += columns) {
    rows.push({key: `${name} ${at}`, ids: ids.slice(at, at + columns), index: index + 1 + at});
  }
  return rows;
});

interface HeadingProps {
  title?: string;
  total: number;
  height: number;
}

const Heading = ({title, total, height}: HeadingProps) => (
  <View style={[styles.heading, {height}]}>
    <TextHeading role="heading" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.5}>
      {title}
      <TextPart font="regular" color={Colors.greyText}>{`\u00a0(${readableNumber(total)})`}</TextPart>
    </TextHeading>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  heading: {justifyContent: 'center', paddingHorizontal: MARGIN},
});
