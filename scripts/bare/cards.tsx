import {FlatList, Image, StyleSheet, Text, TextInput, useWindowDimensions, View} from 'react-native';
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {Icon} from './toWatch';

/** The simplest sheet that follows the finger, with cards to swipe. */
const picture = new URLSearchParams(globalThis.location?.search).get('cards') ?? '';

export function PlainCards() {
  const {width} = useWindowDimensions();
  const top = useSharedValue(0);
  const pull = Gesture.Pan()
    .activeOffsetY(10)
    .failOffsetX([-20, 20])
    .onUpdate(({translationY}) => top.set(Math.max(0, translationY)))
    .onEnd(() => top.set(withSpring(0)));
  const sliding = useAnimatedStyle(() => ({transform: [{translateY: top.get()}]}));
  return (
    <GestureHandlerRootView style={styles.window}>
      <GestureDetector gesture={pull}>
        <Animated.View style={[styles.sheet, sliding]}>
          <FlatList
            horizontal
            pagingEnabled
            data={Array.from({length: 10}, (_, card) => card)}
            initialNumToRender={2}
            windowSize={3}
            renderItem={({item}) => (
              <View style={[styles.card, {width}]}>
                <Image source={{uri: picture}} style={styles.picture} />
                <Text role="heading">{`Episode ${item + 1}`}</Text>
                <View style={styles.stars}>
                  {[1, 2, 3, 4, 5].map(star => (
                    <Icon key={star} />
                  ))}
                </View>
                <TextInput placeholder="Add a comment…" />
              </View>
            )}
          />
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, justifyContent: 'flex-end'},
  sheet: {height: 560, backgroundColor: '#3b8dd0'},
  card: {padding: 32, gap: 16, alignItems: 'center'},
  picture: {width: 200, height: 300},
  stars: {flexDirection: 'row', gap: 8},
});
