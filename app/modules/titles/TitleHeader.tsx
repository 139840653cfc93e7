/*
 * Lays out the title, caption, poster and watched progress over a page's picture, with a video
 * player filling the same space. The player is driven through a ref, by a press on the free area
 * above the title or by a timer when autoplay is set. An event from the page's scrolling tells
 * when the bar is displayed, and play button and poster are disabled meanwhile. Poster takes its
 * size from the header's height, and Progress sits on the lower edge.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useHeaderSize} from '#/app/components/ui/parallax';
import {Picture} from '#/app/components/ui/picture';
import {PlaySign} from '#/app/components/ui/playSign';
import {ProgressBar} from '#/app/components/ui/progressBar';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {ZoomImageViewer} from '#/app/components/ui/zoom';
import {getString} from '#/app/i18n';
import {useEvent} from '#/app/services/events';
import {readablePercent} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel, TextSmall, TextTitle} from '#/app/theme/typography';
import {VideoPlayer, type VideoPlayerHandle} from '../player/VideoPlayer';
import type {VideoHost} from '../player/videoAddresses';

/**
 * Leaving out progress removes the bar, whereas 0 shows an empty one.
 */
interface TitleHeaderProps {
  /** The page's own, as in `show_12`. */
  name: `${string}_${number}`;
  title: string;
  /** Under the title. */
  caption?: string;
  /** Returns the address of the poster in a size. */
  poster?: (width: number, height: number) => string;
  /** The trailer, or the episode's own video. */
  video?: {slug?: string; host?: VideoHost};
  /** The video starts by itself. */
  autoplay?: boolean;
  /** How much of it the member has watched, in percent. */
  progress?: number;
}

/**
 * What stands on the picture of a title's page: what it is called, its poster, and its video, which plays in place of
 * all this.
 */
export function TitleHeader({
  name,
  title,
  caption,
  poster,
  video = {},
  autoplay,
  progress,
}: TitleHeaderProps) {
  const player = useRef<VideoPlayerHandle>(null);
  const [isCovered, setIsCovered] = useState(false);
  // The name must equal the kind and id that the page gives its scrolling list, or the event never
  // arrives here.
  useEvent(`NavBarListener_${name}`, ({navBarDisplayed}) => setIsCovered(navBarDisplayed));
  const edges = useEdges();
  const {slug, host} = video;
  const canPlay = Boolean(slug) && !isCovered;
  // Depends on the slug and not on canPlay. Otherwise each scroll that hides the bar again would
  // start the video once more.
  const starts = autoplay && Boolean(slug);
  useEffect(() => {
    if (!starts) return;
    // When the page has come in.
    const timer = setTimeout(() => player.current?.playVideo(), 700);
    // Leaving within the 700 ms cancels the start.
    return () => clearTimeout(timer);
  }, [starts]);

  return (
    <View style={[styles.header, {paddingTop: edges.header}]}>
      <View style={[styles.room, progress !== undefined && styles.aboveProgress]}>
        <View style={styles.words}>
          <OpacityTouchable
            label={`${getString('Show.videos')}: ${title}`}
            disabled={!canPlay}
            aria-hidden={!canPlay}
            activeOpacity={1}
            onPress={() => player.current?.playVideo()}
            style={styles.play}
          >
            {canPlay && <PlaySign />}
          </OpacityTouchable>
          <TextTitle role="heading" numberOfLines={3}>
            {title}
          </TextTitle>
          {caption && <TextLabel>{caption}</TextLabel>}
        </View>
        {poster && <Poster name={name} title={title} source={poster} disabled={isCovered} />}
      </View>
      {progress !== undefined && <Progress progress={progress} />}
      <VideoPlayer ref={player} slug={slug} host={host} style={StyleSheet.absoluteFill} />
    </View>
  );
}

interface PosterProps {
  name: string;
  title: string;
  /**
   * Called twice per render: for the size on the page and for three times that size in the zoom
   * viewer.
   */
  source: (width: number, height: number) => string;
  disabled: boolean;
}

function Poster({name, title, source, disabled}: PosterProps) {
  const [isLost, setIsLost] = useState(false);
  // What the header leaves below the top edge, less a margin above and below.
  const height = Math.round(useHeaderSize().height - useEdges().header - 2 * MARGIN);
  // Posters are 2 to 3. A height of 300 gives a width of 200, and the viewer asks for 600 by 900.
  const width = Math.round((height * 2) / 3);
  // A picture that fails to load takes its frame and zoom with it, so the words get the whole
  // width. This stands after the hooks, which must run on each render.
  if (isLost) return null;
  return (
    <ZoomImageViewer label={title} id={name} original={source(3 * width, 3 * height)} disabled={disabled}>
      <Picture
        source={source(width, height)}
        width={width}
        height={height}
        onFail={() => setIsLost(true)}
        style={styles.poster}
      />
    </ZoomImageViewer>
  );
}

/** How far the member is, along the lower edge of the picture. */
export function Progress({progress}: {progress: number}) {
  // Serves as the visible text and as the bar's label. The text is hidden from screen readers so
  // that they don't read it twice, and at 0 it is left out while the bar keeps the label.
  const label = `${readablePercent(progress)} ${getString('Profile.stat.progress')}`;
  return (
    <View style={styles.progress}>
      {progress > 0 && (
        <TextSmall noResize color={Colors.text} aria-hidden moreStyle={styles.percent}>
          {label}
        </TextSmall>
      )}
      <ProgressBar progress={progress} label={label} style={styles.bar} />
    </View>
  );
}

/**
 * The progress is positioned absolutely and takes no room of its own, so aboveProgress lifts words
 * and poster over it.
 */
const styles = StyleSheet.create({
  header: {flex: 1},
  room: {flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: MARGIN, padding: MARGIN, paddingTop: 0},
  aboveProgress: {paddingBottom: 26},
  words: {flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end'},
  play: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  poster: {borderRadius: Corners.medium, borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.line},
  progress: {position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'flex-end', gap: 4},
  percent: {marginRight: MARGIN},
  bar: {alignSelf: 'stretch', borderRadius: 0, backgroundColor: Colors.pictureVeil},
});
