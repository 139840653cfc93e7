import {type ReactNode, useState} from 'react';
import {type DimensionValue, StyleSheet, View} from 'react-native';
import {getString, type TranslationKey} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody} from '#/app/theme/typography';
import {uniqueBy} from '#/sdk/core/records';
import type {Tag} from '#/sdk/shows/types';
import {addEntry, type Choice, type ChosenTags, lastOfEach, markNext, markOf, toggle} from './choices';
import {HapticsHelper} from './haptics';
import {Icon} from './icon';
import {OpacityTouchable} from './touchable';

export {addEntry, type Choice, type ChosenTags, lastOfEach} from './choices';

const PAGE = 20;
/** Three columns with gaps between them. */
const THIRD = '31.5%';
const GAP = '2.7%';

/** What a member can add by typing. */
const entries = {
  year: {
    caption: 'Search.filters.other',
    title: 'Search.filters.years.prompt.title',
    field: {value: '2017', keyboardType: 'numeric'},
    read: typed => typed.trim().match(/^\d{4}$/)?.[0],
  },
  network: {
    caption: 'Search.filters.other',
    title: 'Search.filters.chaines.prompt.title',
    field: {value: 'YouTube'},
    read: typed => typed,
  },
  actor: {
    caption: 'Search.filters.actor',
    title: 'Search.filters.casting.prompt.title',
    field: {},
    read: typed => typed,
  },
} satisfies Record<
  string,
  {
    caption: TranslationKey;
    title: TranslationKey;
    field: {value?: string; keyboardType?: 'numeric'};
    read: (typed: string) => string | undefined;
  }
>;

interface FilterChoicesProps {
  /** Their texts are keys of the tables, or names. */
  choices: Choice[];
  chosen: Choice[];
  onChange: (chosen: Choice[]) => void;
  /** One choice takes the place of the other. */
  isSingle?: boolean;
  /** Three columns instead of one. */
  isGrid?: boolean;
  width?: DimensionValue;
  entry?: keyof typeof entries;
  /** Opens a page to pick others from. Add the pick by `addEntry`. */
  onOther?: () => void;
}

/** The choices in a section of the search filters. */
export function FilterChoices({
  choices,
  chosen,
  onChange,
  isSingle,
  isGrid,
  width: ownWidth,
  entry,
  onOther,
}: FilterChoicesProps) {
  const {isWide} = useWindow();
  const width = ownWidth ?? (isWide ? '45%' : '65%');
  const offered = lastOfEach([...choices, ...chosen]);
  function ask({title, field, read}: (typeof entries)[keyof typeof entries]) {
    const add = (typed: string) => {
      const text = read(typed);
      if (text) onChange(addEntry(offered, chosen, {text}));
    };
    showAlert({
      title: getString(title),
      field,
      buttons: [
        {text: getString('ActionSheet.cancel.action'), style: 'cancel'},
        {text: getString('Modal.ok.action'), onPress: add},
      ],
    });
  }

  const draw = (choice: Choice) => (
    <FilterChoiceButton
      key={choice.id}
      title={getString(choice.text as TranslationKey) || choice.text}
      selected={chosen.some(({id}) => id === choice.id)}
      onPress={() => onChange(toggle(chosen, choice, isSingle))}
      width={isGrid ? THIRD : width}
    />
  );
  if (isGrid) return <Grid items={offered} draw={draw} />;
  const other = onOther ?? (entry && (() => ask(entries[entry])));
  return (
    <View style={styles.column}>
      {offered.map(draw)}
      {other && (
        <FilterChoiceButton
          title={getString(entry ? entries[entry].caption : 'Search.filters.other')}
          onPress={other}
          width={width}
        />
      )}
    </View>
  );
}

interface TagChoicesProps {
  tags: Tag[];
  chosen: ChosenTags;
  onChange: (chosen: ChosenTags) => void;
}

/** The member's tags. Each press changes between included, excluded and neither. */
export const TagChoices = ({tags, chosen, onChange}: TagChoicesProps) => (
  <Grid
    items={uniqueBy(tags, ({tag}) => tag)}
    draw={(tag, index) => (
      <FilterChoiceButton
        key={tag.tag}
        testID={`tag_item_${index}`}
        title={tag.tag}
        mark={markOf(chosen, tag)}
        selected={markOf(chosen, tag) !== undefined}
        onPress={() => onChange(markNext(chosen, tag))}
        width={THIRD}
      />
    )}
  />
);

/** Three columns. Shows twenty items, and more on demand. */
function Grid<T>({items, draw}: {items: T[]; draw: (item: T, index: number) => ReactNode}) {
  const [shown, setShown] = useState(PAGE);
  const more = getString('Search.filters.list.more');
  return (
    <View style={styles.grid}>
      {items.slice(0, shown).map(draw)}
      {items.length > shown && (
        <OpacityTouchable label={more} onPress={() => setShown(shown + PAGE)} style={styles.more}>
          <TextBody color={Colors.greyText} textAlign="center">
            {more}
          </TextBody>
        </OpacityTouchable>
      )}
    </View>
  );
}

interface FilterChoiceButtonProps {
  title: string;
  /** Left out by buttons that lead elsewhere. */
  selected?: boolean;
  /** Of a tag: whether titles must have it, or must not. */
  mark?: 'included' | 'excluded';
  onPress: () => void;
  width: DimensionValue;
  testID?: string;
}

function FilterChoiceButton({title, selected, mark, onPress, width, testID}: FilterChoiceButtonProps) {
  function press() {
    if (selected !== undefined) HapticsHelper.runHapticImpact();
    onPress();
  }
  return (
    <OpacityTouchable
      label={title}
      aria-selected={selected}
      onPress={press}
      hitSlop={3}
      testID={testID}
      style={[styles.choice, {width}, selected && styles.selected, mark && styles[mark]]}
    >
      <TextBody
        font="medium"
        noResize
        textAlign="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        color={selected && !mark ? Colors.darkBackground : Colors.text}
        moreStyle={styles.choiceTitle}
      >
        {title}
      </TextBody>
      {mark && <Icon name={mark === 'included' ? 'check' : 'cross'} size={14} />}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: 12, paddingVertical: 8},
  grid: {flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 12, paddingVertical: 8},
  choice: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderRadius: Corners.medium,
    borderWidth: 1,
    borderColor: Colors.white,
  },
  choiceTitle: {flexShrink: 1},
  selected: {backgroundColor: Colors.white},
  included: {backgroundColor: Colors.included, borderColor: Colors.included},
  excluded: {backgroundColor: Colors.excluded, borderColor: Colors.excluded},
  more: {width: '100%', padding: 12},
});
