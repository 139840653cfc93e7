/*
 * Shows a titled carousel of post pictures, each of which opens its post when pressed. While the
 * posts are undefined, a pulsing box stands in for it with the slide's size and rounded corners,
 * so the layout holds when they arrive. An empty array isn't undefined, so it goes to the carousel
 * as it is. Slide sizes come from one hook and serve the carousel, the pictures and the waiting
 * box alike.
 */
import {useIsFocused} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {SnapCarousel} from '#/app/components/ui/snapCarousel';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextHeading} from '#/app/theme/typography';
import type {Post} from '#/sdk/blog/types';
import {openPost} from './openPost';
import {PostPicture} from './PostPicture';
import {postTitle} from './posts';
import {useBlogSizes} from './sizes';

interface PostCarouselProps {
  title: string;
  /** Undefined while they load. */
  posts: readonly Post[] | undefined;
  /** Goes on by itself while its screen is in front. */
  autoplay?: boolean;
}

/** Some posts to leaf through, under a title. */
export function PostCarousel({title, posts, autoplay}: PostCarouselProps) {
  const {slide} = useBlogSizes();
  // True only while this screen has the navigation focus. Autoplay is combined with it, so a
  // screen pushed on top turns the carousel's autoplay off, and coming back turns it on again.
  const isInFront = useIsFocused();
  return (
    <View style={styles.carousel}>
      <TextHeading role="heading" textAlign="center">
        {title}
      </TextHeading>
      {posts ? (
        <SnapCarousel
          data={posts}
          keyOf={({id}) => id}
          width={slide.width}
          height={slide.height}
          autoplay={autoplay && isInFront}
          renderItem={post => (
            <OpacityTouchable
              label={postTitle(post)}
              accessibilityRole="link"
              onPress={() => openPost(post)}
              style={styles.post}
            >
              <PostPicture post={post} {...slide} />
            </OpacityTouchable>
          )}
        />
      ) : (
        <PulsingView style={[styles.post, styles.waiting, slide]} aria-hidden />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: {gap: MARGIN, paddingVertical: 1.5 * MARGIN},
  post: {borderRadius: Corners.medium, overflow: 'hidden'},
  waiting: {alignSelf: 'center', backgroundColor: Colors.empty},
});
