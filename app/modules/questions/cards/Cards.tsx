import {
  createContext,
  type Dispatch,
  type ReactElement,
  type Ref,
  type SetStateAction,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {FlatList, Keyboard, StyleSheet, View} from 'react-native';
import {useSheetWidth} from '#/app/components/ui/sheet';
import {useWindow} from '#/app/theme/layout';
import {textRoles, useLinesHeight} from '#/app/theme/typography';

/** Of a card at most, as a part of the sheet's width and of the window's height. */
const SHARE = {width: 0.88, height: 0.72};
/** What a card needs for its poster, stars and gaps, and for its texts. */
const PICTURES = 370;
const {name, body, detail} = textRoles;
const texts = [name, name, name, body, body, detail, detail];

export function useCardSize() {
  const window = useWindow();
  const room = useSheetWidth();
  const height = Math.min(window.height * SHARE.height, PICTURES + useLinesHeight(texts));
  return {room, width: room * SHARE.width, height};
}

type Kept = Record<string, unknown>;
const KeptContext = createContext<[Kept, Dispatch<SetStateAction<Kept>>] | null>(null);
const CardContext = createContext('');

/** `useState` for what the member does on a card. It is still there when they come back from far away. */
export function useCardState<T>(name: string, first: T): [T, (next: T) => void] {
  const key = `${use(CardContext)} ${name}`;
  const cards = use(KeptContext);
  const alone = useState(first);
  if (!cards) return alone;
  const [kept, setKept] = cards;
  return [key in kept ? (kept[key] as T) : first, next => setKept(previous => ({...previous, [key]: next}))];
}

export interface CardsHandle {
  goTo(index: number): void;
}

interface CardsProps<T> {
  data: readonly T[];
  keyOf: (item: T) => string;
  renderItem: (item: T) => ReactElement;
  /** The member has come to this card. */
  onCard: (index: number) => void;
  ref?: Ref<CardsHandle>;
}

/** Cards to swipe, three of which exist at a time. A finger that moves up or down moves the sheet around them. */
export function Cards<T>({data, keyOf, renderItem, onCard, ref}: CardsProps<T>) {
  const {room, height} = useCardSize();
  const list = useRef<FlatList<T>>(null);
  const current = useRef(0);
  const kept = useState<Kept>({});
  useImperativeHandle(ref, () => ({goTo: index => list.current?.scrollToIndex({index})}));
  function follow(offset: number) {
    const index = Math.round(offset / room);
    if (index === current.current) return;
    current.current = index;
    // It belongs to the card before.
    Keyboard.dismiss();
    onCard(index);
  }
  return (
    <KeptContext value={kept}>
      <FlatList
        ref={list}
        horizontal
        scrollsToTop={false}
        pagingEnabled
        data={data}
        keyExtractor={keyOf}
        renderItem={({item}) => (
          <CardContext value={keyOf(item)}>
            <View style={[styles.place, {width: room}]}>{renderItem(item)}</View>
          </CardContext>
        )}
        getItemLayout={(_, index) => ({index, length: room, offset: index * room})}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={32}
        onScroll={({nativeEvent}) => follow(nativeEvent.contentOffset.x)}
        style={{height}}
      />
    </KeptContext>
  );
}

const styles = StyleSheet.create({place: {alignItems: 'center'}});
