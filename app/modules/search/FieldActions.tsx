import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {CountBadge} from '#/app/components/ui/filterSection';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {NudgingView} from '#/app/components/ui/transition';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {APP_HEADER_BUTTON} from '#/app/theme/layout';
import {TextName} from '#/app/theme/typography';
import {getFilterCount} from './filters/params';

interface FieldActionsProps {
  /** While the member types. */
  isTyping: boolean;
  onCancel: () => void;
}

/** What stands beside the search field: the way to the filters or, while one types, the way out. */
export function FieldActions({isTyping, onCancel}: FieldActionsProps) {
  const [cancelWidth, setCancelWidth] = useState(0);
  const room = useAnimatedStyle(() => ({
    width: withTiming(isTyping ? cancelWidth : APP_HEADER_BUTTON, {duration: 230}),
  }));
  const cancel = useAnimatedStyle(() => ({opacity: withTiming(isTyping ? 1 : 0, {duration: 150})}));
  const filter = useAnimatedStyle(() => ({
    opacity: withTiming(isTyping ? 0 : 1, {duration: 230}),
    transform: [{scale: withTiming(isTyping ? 0 : 1, {duration: 230})}],
  }));
  const title = getString('ActionSheet.cancel.action');
  return (
    <Animated.View style={[styles.room, room]}>
      <Animated.View {...(isTyping && covered)} style={filter}>
        <FilterButton />
      </Animated.View>
      <Animated.View
        {...(!isTyping && covered)}
        onLayout={({nativeEvent}) => setCancelWidth(nativeEvent.layout.width)}
        style={[styles.cancel, {pointerEvents: isTyping ? 'auto' : 'none'}, cancel]}
      >
        <OpacityTouchable {...keepsFocus} label={title} onPress={onCancel} style={styles.cancelTouch}>
          <TextName font="regular" noResize>
            {title}
          </TextName>
        </OpacityTouchable>
      </Animated.View>
    </Animated.View>
  );
}

/** In a browser, the press would take the focus from the field first, and then this button away. */
const keepsFocus = {onMouseDown: (event: {preventDefault(): void}) => event.preventDefault()};
const covered = {'aria-hidden': true, inert: true};

function FilterButton() {
  const navigation = useNavigation();
  const isEnabled = useSelector(({filters}) => filters.search.FILTER_SEARCH_ENABLED);
  const count = useSelector(getFilterCount);
  return (
    <OpacityTouchable
      label={getString('Search.filters.title')}
      accessibilityValue={{text: count > 0 ? `${count}` : undefined}}
      onPress={() => navigation.navigate('FilterSearchPage')}
      style={[styles.filter, !isEnabled && styles.off]}
    >
      {/* Filters that are on explain why something isn't found. */}
      <NudgingView isOn={count > 0}>
        <Icon name="filter" />
        {count > 0 && (
          <View style={styles.badge}>
            <CountBadge count={count} isInverted />
          </View>
        )}
      </NudgingView>
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  room: {height: APP_HEADER_BUTTON, alignItems: 'center'},
  filter: {
    width: APP_HEADER_BUTTON,
    height: APP_HEADER_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
  off: {opacity: 0.5},
  badge: {position: 'absolute', top: -10, right: -6},
  cancel: {position: 'absolute', right: 0, height: APP_HEADER_BUTTON},
  cancelTouch: {flex: 1, justifyContent: 'center', paddingHorizontal: 12},
});
