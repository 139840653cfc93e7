import {createContext, memo, type ReactElement, type ReactNode, use, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {useKeyboardHeight} from '#/app/platform/keyboard';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, MARGIN, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {type Font, TextBody, TextHeading, TextName} from '#/app/theme/typography';
import {Icon, type IconName} from './icon';
import {KeyboardRoom} from './keyboard';
import {Overlay} from './overlay';
import {OpacityTouchable} from './touchable';

/**
 * How long a sheet slides out, in milliseconds. What follows an action and lies over the page, such as a toast, waits
 * so long.
 */
export const SLIDE_OUT = 220;
const WIDEST = 480;

/** How wide a sheet is. */
export const useSheetWidth = () => Math.min(useWindow().width, WIDEST);

/** What a sheet over the keyboard takes above and below its content. */
export function useSheetFrame(): number {
  const {aboveApp, header, bottom} = useEdges();
  return aboveApp + header - APP_HEADER_BUTTON + 20 + bottom + 8;
}

interface SheetProps {
  isOpen: boolean;
  /** Called when the sheet is pulled down, on a touch beside it, and on back. */
  onClose: () => void;
  /** What a screen reader calls it. */
  label: string;
  /** White, for action sheets. */
  isLight?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A sheet that slides up from the window's end and follows the finger. It is made of its parts:
 *
 *     <Sheet isOpen={isOpen} onClose={close} label="Filter seasons">
 *       <Sheet.Header title="Filter seasons" />
 *       <Sheet.Row title="From newest to oldest" onPress={sort} selected />
 *     </Sheet>
 */
export function Sheet({isOpen, label, ...props}: SheetProps) {
  // Rendered until it has slid out.
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (isOpen || !isDrawn) return;
    const timer = setTimeout(() => setIsDrawn(false), SLIDE_OUT);
    return () => clearTimeout(timer);
  }, [isOpen, isDrawn]);
  if (!isDrawn) return null;
  return (
    <Overlay label={label} isModal={isOpen} onBack={props.onClose}>
      <Panel isOpen={isOpen} {...props} />
    </Overlay>
  );
}

interface Surroundings {
  isOpen: boolean;
  isLight: boolean;
  onClose: () => void;
  /** The scroll position of the content. Only from the top does a pull move the sheet. */
  scrolled: SharedValue<number>;
  scroll: ReturnType<typeof Gesture.Native>;
}
const SheetContext = createContext<Surroundings | null>(null);

function useSheet(): Surroundings {
  const sheet = use(SheetContext);
  if (!sheet) throw new Error('The parts of a sheet belong into a Sheet.');
  return sheet;
}

function Panel({isOpen, onClose, isLight = false, style, children}: Omit<SheetProps, 'label'>) {
  const window = useWindow();
  const {header, bottom} = useEdges();
  const height = useSharedValue(0);
  /** How much of the sheet is below the window's edge, from 1 to 0. */
  const hidden = useSharedValue(1);
  const scrolled = useSharedValue(0);
  const pulledFrom = useSharedValue(0);

  useEffect(() => {
    hidden.set(
      isOpen ? withSpring(0, {duration: 350, dampingRatio: 1}) : withTiming(1, {duration: SLIDE_OUT}),
    );
  }, [isOpen, hidden]);

  const scroll = Gesture.Native();
  const pull = Gesture.Pan()
    .activeOffsetY(10)
    .failOffsetX([-20, 20])
    .simultaneousWithExternalGesture(scroll)
    .onStart(({translationY}) => {
      pulledFrom.set(translationY);
    })
    .onUpdate(({translationY}) => {
      if (scrolled.get() > 0) pulledFrom.set(translationY);
      hidden.set(Math.max(0, (translationY - pulledFrom.get()) / height.get()));
    })
    .onEnd(({velocityY}) => {
      const isThrown = velocityY > 800 && hidden.get() > 0;
      if (isThrown || hidden.get() > 0.35) scheduleOnRN(onClose);
      else hidden.set(withSpring(0, {duration: 300, dampingRatio: 1}));
    });

  const sliding = useAnimatedStyle(() => ({
    opacity: height.get() ? 1 : 0,
    transform: [{translateY: hidden.get() * height.get()}],
  }));
  const dimming = useAnimatedStyle(() => ({opacity: 1 - Math.min(1, hidden.get())}));
  return (
    <>
      {/* The second tap of a double tap must not reach what is below. */}
      <Animated.View style={[styles.backdrop, !isOpen && styles.closing, dimming]} />
      <KeyboardRoom style={[styles.place, {paddingTop: header - APP_HEADER_BUTTON}]}>
        <GestureDetector gesture={pull}>
          <Animated.View
            onLayout={({nativeEvent}) => height.set(nativeEvent.layout.height)}
            style={[
              styles.panel,
              isLight && styles.light,
              {maxHeight: window.height * 0.9, paddingBottom: bottom + 8},
              style,
              sliding,
            ]}
          >
            <View style={[styles.handle, isLight && styles.lightHandle]} />
            <SheetContext value={{isOpen, isLight, onClose, scrolled, scroll}}>
              <Content isOpen={isOpen}>{children}</Content>
            </SheetContext>
          </Animated.View>
        </GestureDetector>
      </KeyboardRoom>
    </>
  );
}

/** While the sheet slides out, it shows what it showed, though the action may have changed that already. */
const Content = memo(
  ({children}: Pick<SheetProps, 'isOpen' | 'children'>) => children,
  (_, {isOpen}) => !isOpen,
);

/** For content that may be taller than the window. If there is a form, it stands at the end. */
function Scroll({children}: {children: ReactNode}) {
  const {scrolled, scroll} = useSheet();
  const view = useAnimatedRef<Animated.ScrollView>();
  const keyboard = useKeyboardHeight();
  const showForm = () => keyboard.get() > 0 && view.current?.scrollToEnd({animated: false});
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrolled.set(contentOffset.y);
  });
  return (
    <GestureDetector gesture={scroll}>
      <Animated.ScrollView
        ref={view}
        onLayout={showForm}
        onContentSizeChange={showForm}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        {children}
      </Animated.ScrollView>
    </GestureDetector>
  );
}

function Header({title, description}: {title?: string; description?: string}) {
  const {isLight} = useSheet();
  return (
    <>
      {!!title && (
        <TextHeading textAlign="center" color={isLight ? Colors.ink : Colors.text} moreStyle={styles.title}>
          {title}
        </TextHeading>
      )}
      {!!description && (
        <TextBody color={isLight ? Colors.greyInk : Colors.greyText} moreStyle={styles.description}>
          {description}
        </TextBody>
      )}
    </>
  );
}

interface RowProps {
  title: string;
  onPress: () => void;
  icon?: IconName | ReactElement;
  textColor?: string;
  /** It can't be taken back. */
  destructive?: boolean;
  selected?: boolean;
  /** The sheet stays open, for example with other rows. */
  staysOpen?: boolean;
  font?: Font;
}

/** A choice, which closes the sheet. */
function Row({
  title,
  onPress,
  icon,
  textColor,
  destructive,
  selected,
  staysOpen,
  font = 'regular',
}: RowProps) {
  const {isOpen, isLight, onClose} = useSheet();
  const usual = isLight ? Colors.darkNavBar : Colors.text;
  const danger = isLight ? Colors.iosRed : Colors.lightRed;
  const ink = destructive ? danger : (textColor ?? usual);
  function press() {
    if (!isOpen) return; // it is sliding out
    if (!staysOpen) onClose();
    onPress();
  }
  return (
    <OpacityTouchable label={title} aria-selected={selected} onPress={press} style={styles.row}>
      {typeof icon === 'string' ? <Icon name={icon} size={22} color={ink} /> : icon}
      <TextName font={font} color={ink} moreStyle={styles.rowTitle}>
        {title}
      </TextName>
      {selected && <Icon name="check" size={20} color={Colors.navBar} />}
    </OpacityTouchable>
  );
}

Sheet.Scroll = Scroll;
Sheet.Header = Header;
Sheet.Row = Row;

const styles = StyleSheet.create({
  backdrop: {position: 'absolute', inset: 0, pointerEvents: 'none', backgroundColor: Colors.veil},
  closing: {pointerEvents: 'auto'},
  place: {flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none'},
  panel: {
    flexShrink: 1,
    width: '100%',
    maxWidth: WIDEST,
    alignSelf: 'center',
    borderTopLeftRadius: Corners.large,
    borderTopRightRadius: Corners.large,
    backgroundColor: Colors.darkBackground,
    overflow: 'hidden',
  },
  light: {backgroundColor: Colors.white},
  handle: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginVertical: 8,
    borderRadius: Corners.round,
    backgroundColor: Colors.raised,
  },
  lightHandle: {backgroundColor: Colors.inkLine},
  scroll: {flexGrow: 0, flexShrink: 1},
  title: {margin: MARGIN, marginTop: 8},
  description: {marginHorizontal: MARGIN, marginTop: 4, marginBottom: 12},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 48,
    paddingHorizontal: MARGIN,
    paddingVertical: 10,
  },
  rowTitle: {flex: 1},
});
