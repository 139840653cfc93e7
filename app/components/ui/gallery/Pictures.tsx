/*
 * Shows the picture components side by side, both with ids that have a picture and with one that
 * is meant to have none. Sizes come from two sources: fixed boxes shared by spreading `poster` and
 * `round`, and widths worked out from the window for banners and the carousel. The samples keep no
 * state, so handlers such as `onRate` are empty and only make the control appear that depends on
 * them.
 */
import {StyleSheet, View} from 'react-native';
import {getMemberPictureUrl, getShowPictureUrl} from '#/app/services/pictures';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {EmptyState, FailedState} from '../emptyState';
import {MemberRow} from '../memberRow';
import {
  ImageBadge,
  ImageCharacter,
  ImageEpisodeBanner,
  ImageMember,
  ImageMoviePoster,
  ImagePerson,
  ImagePlatform,
  ImageSeasonPoster,
  ImageShowBanner,
  ImageShowPoster,
  ThumborImage,
  TitleTile,
} from '../picture';
import {MoviePosterCell, PosterPlaceholders, ShowPosterCell} from '../poster';
import {SnapCarousel} from '../snapCarousel';
import {ZoomImageViewer} from '../zoom';
import {Section} from './Section';

/**
 * Spread into several components as props, so it may hold only what all of them accept. 104 by 156
 * is the ratio 2:3, the same as the 300 by 450 and 390 by 585 asked for elsewhere here.
 */
const poster = {width: 104, height: 156, style: {borderRadius: Corners.medium}};
const round = {width: 64, height: 64, style: {borderRadius: Corners.round}};
/**
 * One upright picture and three wide ones of the same show. The addresses also serve as React keys
 * below, so no two may be equal; the `picked` number keeps the three wide ones apart.
 */
const gallery = [
  getShowPictureUrl(1, 390, 585),
  ...[1, 2, 3].map(picked => getShowPictureUrl(1, 390, 220, picked)),
];
/**
 * An id far from the other sample ids, used wherever the title or another replacement should be
 * seen instead of a picture.
 */
const NOBODY = 999_999;
const long = 'The extraordinarily long and winding journey of a small town detective and her dog';

export function Pictures() {
  // The width between the margins of the page. It follows the window, so banners and carousel
  // change with it.
  const width = useWindow().width - 2 * MARGIN;
  // For a width of 360 the banner is 126 high.
  const banner = {width, height: 0.35 * width, style: {borderRadius: Corners.medium}};
  const address = (id: number) => getShowPictureUrl(id, 300, 450);
  // In the `ThumborImage` section the ids 1, 31, 67 and `NOBODY` stand in the order of the title:
  // plain, slow, at the second try, never. The four zoom pictures share one `id` and hand over the
  // whole gallery, while the member's picture has no `allOriginals` and stands alone. In the grid,
  // `index` has to count on from 0 without a hole, as it tells a cell its place. `isPicked` has
  // three cases: true, false, and left out for a cell that isn't up for picking.
  return (
    <>
      <Section title="ImageShowPoster, ImageSeasonPoster, ImageMoviePoster" file="picture">
        <View style={styles.row}>
          <ImageShowPoster id={1} title="The Tidewater Ledger" {...poster} />
          <ImageSeasonPoster id={1} season={2} {...poster} />
          <ImageMoviePoster id={1} {...poster} />
          <ImageShowPoster id={NOBODY} title="The Tidewater Ledger" {...poster} />
          <ImageShowPoster id={NOBODY} title={long} {...poster} />
          <ImageShowPoster id={NOBODY} title="The Tidewater Ledger" width={44} height={66} />
        </View>
      </Section>
      <Section title="ThumborImage: plain, slow, at the second try, never, blurred" file="picture">
        <View style={styles.row}>
          {[1, 31, 67, NOBODY].map(id => (
            <ThumborImage
              key={id}
              source={address(id)}
              fallback={<TitleTile title={`${id}`} width={poster.width} />}
              {...poster}
            />
          ))}
          <ThumborImage source={address(1)} blurRadius={20} {...poster} />
        </View>
      </Section>
      <Section title="ZoomImageViewer: a gallery, one alone" file="zoom">
        <View style={styles.row}>
          {gallery.map((original, index) => (
            <ZoomImageViewer
              key={original}
              id="show-1"
              label={`Picture ${index + 1}`}
              original={original}
              allOriginals={() => gallery}
            >
              <ThumborImage source={original} {...poster} />
            </ZoomImageViewer>
          ))}
          <ZoomImageViewer id="member-1" label="Ada" original={getMemberPictureUrl(1, 390, 390)}>
            <ImageMember id={1} {...round} />
          </ZoomImageViewer>
        </View>
      </Section>
      <Section title="MemberRow" file="memberRow">
        <MemberRow member={{id: 1, login: 'ada'}} />
      </Section>
      <Section title="ImageMember, ImagePerson, ImageCharacter, ImageBadge, ImagePlatform" file="picture">
        <View style={styles.row}>
          <ImageMember id={1} {...round} />
          <ImageMember id={2} forceRefresh {...round} />
          <ImageMember id={NOBODY} {...round} />
          <ImagePerson id={1} {...round} />
          <ImageCharacter id={101} {...round} />
          <ImageBadge id={1} level={2} width={64} height={64} />
          <ImagePlatform id={1} {...round} />
        </View>
      </Section>
      <Section title="ImageShowBanner, ImageEpisodeBanner" file="picture">
        <ImageShowBanner id={1} {...banner} />
        <ImageEpisodeBanner id={100_001} {...banner} />
      </Section>
      <Section title="SnapCarousel" file="snapCarousel">
        <View style={styles.wide}>
          <SnapCarousel
            data={[1, 2, 3, 4]}
            keyOf={id => id}
            width={0.8 * width}
            height={0.4 * width}
            renderItem={id => <ImageShowBanner id={id} width={0.8 * width} height={0.4 * width} />}
          />
        </View>
      </Section>
      <Section title="ShowPosterCell, MoviePosterCell, PosterPlaceholders, for a PosterGrid" file="poster">
        <View style={[styles.row, styles.grid]}>
          <ShowPosterCell id={2} index={0} title="Show" platform={{id: 1}} />
          <MoviePosterCell id={3} index={1} title="Movie" />
          <MoviePosterCell id={NOBODY} index={2} title={long} />
          <ShowPosterCell id={4} index={3} title="Show" progress={2} />
          <ShowPosterCell id={5} index={4} title="Show" progress={60} rating={3.5} onRate={() => {}} />
          <MoviePosterCell id={6} index={5} title="Movie" onRate={() => {}} />
          <ShowPosterCell id={7} index={6} title="Picked" isPicked />
          <ShowPosterCell id={8} index={7} title="To pick" isPicked={false} />
          <PosterPlaceholders rows={1} />
        </View>
      </Section>
      <Section title="EmptyState, FailedState" file="emptyState">
        <EmptyState
          icon="bookmark"
          title="No shows yet"
          text="The shows that you follow stand here."
          action={{title: 'Find shows', onPress: () => {}}}
        />
        <FailedState again={() => {}} />
      </Section>
    </>
  );
}

/**
 * The negative margins cancel the page's padding, so carousel and grid reach the edges. `grid`
 * follows `row` in the style array, and its `gap` of 0 replaces the 12.
 */
const styles = StyleSheet.create({
  wide: {marginHorizontal: -MARGIN},
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  grid: {gap: 0, marginHorizontal: -MARGIN},
});
