/*
 * Lays out a search screen: a bar with the way back and the text field, and the caller's content
 * below. The field keeps no text of its own, as each change goes up through `onType` and comes
 * back as `text`. The page takes out the few props it needs and hands the rest to the bar, which
 * spreads those it does not name, such as the focus handlers, onto the input.
 */
import {type ReactNode, type Ref, useEffect, useImperativeHandle, useRef} from 'react';
import {Pressable, StyleSheet, TextInput, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {HeaderBackImage} from '#/app/components/ui/headers';
import {Icon} from '#/app/components/ui/icon';
import {KeyboardRoom} from '#/app/components/ui/keyboard';
import {platformKind} from '#/app/platform/kind';
import {AnalyticsService} from '#/app/services/analytics';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_EDGE, MARGIN, useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {useFieldText} from '#/app/theme/typography';

/**
 * A prop added here reaches the `TextInput` itself unless the bar takes it out by name, so it must
 * either be valid there or be named in the bar.
 */
interface SearchBarProps {
  text: string;
  onType: (text: string) => void;
  placeholder: string;
  ref?: Ref<TextInput>;
  autofocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Shows the picture behind it. */
  isClear?: boolean;
  /** A cross instead of the arrow. */
  isModal?: boolean;
  /** At the bar's right end. */
  actions?: ReactNode;
}

interface SearchPageProps extends SearchBarProps {
  hideTabBar?: boolean;
  testID?: string;
  children: ReactNode;
}

/** A screen that searches. Its `children` stand between the field and the keyboard. */
export function SearchPage({hideTabBar, testID, children, ...bar}: SearchPageProps) {
  // The content gets the tab bar's height as `below`, or 0 where that bar is hidden.
  const {tabBar} = useEdges();
  return (
    <TLContainer
      hideTabBar={hideTabBar}
      style={[styles.page, bar.isClear && styles.clearPage]}
      testID={testID}
    >
      <SearchBar {...bar} />
      <KeyboardRoom below={hideTabBar ? 0 : tabBar}>{children}</KeyboardRoom>
    </TLContainer>
  );
}

const isIos = platformKind === 'ios';
/**
 * Colours both the typed text and the selection, so that the two match.
 */
const ink = isIos ? Colors.ink : Colors.text;

/** The way back and a text field. */
function SearchBar({
  text,
  onType,
  placeholder,
  isModal,
  isClear,
  autofocus,
  actions,
  ref,
  ...field
}: SearchBarProps) {
  const look = useFieldText();
  const {header, statusBar} = useEdges();
  // The bar needs a ref of its own to focus the field, as the caller may pass none. The next line
  // hands the same input to the caller's ref, through which the search list blurs and focuses it.
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  // Goes through `onType` like any typing, so the caller's other work happens too: in the search
  // list, the empty text also cancels a pending save. The focus then returns to the field for the
  // next word.
  function empty() {
    onType('');
    input.current?.focus();
  }
  // Runs once for each mounting. The arrow passes on what `trackView` returns, and React would
  // call that on leaving if it were a function.
  useEffect(
    () =>
      AnalyticsService.trackView('SearchPage', 'InputSearchField', {event: 'viewed search page', params: {}}),
    [],
  );
  return (
    <View style={[styles.bar, {height: header, paddingTop: statusBar}, isClear && styles.clear]}>
      <HeaderBackImage modal={isModal} />
      <View style={styles.field}>
        <Icon name="search" size={18} color={Colors.placeholderText} />
        <TextInput
          {...field}
          ref={input}
          value={text}
          onChangeText={onType}
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Colors.placeholderText}
          selectionColor={ink}
          keyboardAppearance="dark"
          returnKeyType="search"
          submitBehavior="submit"
          autoCorrect={false}
          autoCapitalize="none"
          autoFocus={autofocus}
          style={[look, styles.input, endsInDots]}
          testID="searchField"
        />
        {text !== '' && (
          // A screen reader has its own way to empty a field.
          <Pressable aria-hidden hitSlop={13} onPress={empty} testID="searchField_clear">
            <Icon name="clear" size={18} color={Colors.placeholderText} />
          </Pressable>
        )}
      </View>
      {actions ?? <View style={styles.end} />}
    </View>
  );
}

/** Phones do so by themselves. */
const endsInDots: object = {textOverflow: 'ellipsis'};

/**
 * The clear styles come later in their arrays than the plain ones and so win over them. `minWidth:
 * 0` lets the input shrink in a browser, and `end` keeps a margin on the right when there are no
 * actions.
 */
const styles = StyleSheet.create({
  page: {paddingTop: 0, backgroundColor: Colors.darkBackground},
  clearPage: {backgroundColor: 'transparent'},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: APP_HEADER_EDGE,
    backgroundColor: Colors.navBar,
  },
  clear: {backgroundColor: Colors.pictureVeil},
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: isIos ? 36 : 40,
    paddingHorizontal: 10,
    borderRadius: Corners.medium,
    backgroundColor: isIos ? Colors.searchBar : Colors.darkNavBar,
  },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    color: ink,
  },
  end: {width: MARGIN},
});
