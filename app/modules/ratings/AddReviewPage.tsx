import {useRef, useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import {FilterRow} from '#/app/components/ui/filterRow';
import {HeaderModal} from '#/app/components/ui/headers';
import {KeyboardScroll} from '#/app/components/ui/keyboard';
import {showToast} from '#/app/components/ui/toast';
import {getString, Words} from '#/app/i18n';
import {useDraft, type Written, writeDraft} from '#/app/services/drafts';
import type {ScreenProps} from '#/app/services/routes';
import {useTyped} from '#/app/services/typing';
import {AppStore, type RootState} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import {useFieldText} from '#/app/theme/typography';
import {getMovie} from '#/sdk/movies/selectors';
import {getEpisode, getShow} from '#/sdk/shows/selectors';
import {coverSpoiler, spoilerHint} from '../comments/text';
import {publish} from './publish';
import {RatingStars} from './RatingStars';
import {ReviewedTitle} from './ReviewedTitle';

type Title = ScreenProps<'AddReviewPage'>['route']['params'];

/**
 * What the service is told of each kind of title. `event` is the activity of the member that a comment joins, and
 * `given` is how many stars they gave before.
 */
const kinds = {
  episode: {
    event: 'markas',
    given: (state: RootState, episodeId: number) => getEpisode(state, {episodeId})?.note?.user,
    rate: (episodeId: number, note: number) => handle('shows').doRateEpisode({episodeId, note}),
  },
  show: {
    event: 'add_serie',
    given: (state: RootState, showId: number) => getShow(state, {showId}).notes?.user,
    rate: (showId: number, note: number) => handle('shows').doRateShow({showId, note}),
  },
  movie: {
    event: 'film_add',
    given: (state: RootState, movieId: number) => getMovie(state, {movieId}).notes?.user,
    rate: (movieId: number, note: number) => handle('movies').doRateMovie({movieId, note}),
  },
} as const;

interface Review extends Written {
  isSpoiler: boolean;
  isPublished: boolean;
}
const EMPTY: Review = {text: '', isSpoiler: false, isPublished: false};
const keyOf = ({type, id}: Title) => `review ${type} ${id}`;

/** Rates what was just watched, and says something about it. Stars count at once, words when they are confirmed. */
export function AddReviewPage({route: {params}, navigation}: ScreenProps<'AddReviewPage'>) {
  const fieldText = useFieldText();
  const {bottom} = useEdges();
  const [{text, isSpoiler, isPublished}, change] = useDraft(keyOf(params), EMPTY);
  const [isWriting, setIsWriting] = useState(false);
  const [given] = useState(() => kinds[params.type].given(AppStore.getState(), params.id) ?? 0);
  const rating = useRef(given);
  const isConfirmed = useRef(false);
  useTyped(text !== '');

  async function rate(stars: number) {
    const rated = await kinds[params.type].rate(params.id, stars);
    if (!rated) return false;
    showToast({
      text: getString(rating.current ? 'Unrated.note.updated' : 'Unrated.note.sent'),
      duration: 500,
    });
    rating.current = stars;
  }
  function confirm() {
    isConfirmed.current = true;
    navigation.goBack();
    if (text.trim()) void send(params, {text, isSpoiler, isPublished});
  }
  const bar = (
    <View style={[styles.bar, {paddingBottom: bottom}]}>
      {isWriting ? (
        <FilterRow
          type="switch"
          title={spoilerHint(isSpoiler)}
          leftIcon="eyeOff"
          maxLines={5}
          selected={isSpoiler}
          onPress={() => change({isSpoiler: !isSpoiler})}
          style={readableColumn}
        />
      ) : (
        <FilterRow
          type="switch"
          title={getString('Modal.episode.rating.publish.feed')}
          selected={isPublished}
          onPress={() => change({isPublished: !isPublished})}
          style={readableColumn}
        />
      )}
    </View>
  );
  return (
    <View style={styles.page}>
      <HeaderModal
        title={getString('EpisodesList.watchedBox.button')}
        rightTitle={getString(Words.confirm)}
        onRight={confirm}
      />
      <KeyboardScroll bar={(isWriting || text !== '') && bar} contentContainerStyle={readableColumn}>
        <ReviewedTitle {...params} />
        <RatingStars rating={given} style={styles.stars} onPress={rate} />
        <TextInput
          multiline
          scrollEnabled={false}
          aria-label={getString('EpisodesList.watchedBox.button')}
          placeholder={`${getString('EpisodesList.watchedBox.button')}…`}
          placeholderTextColor={Colors.greyText}
          value={text}
          // An iPhone corrects the last word when the keyboard goes, which is after the review has gone.
          onChangeText={next => isConfirmed.current || change({text: next})}
          onFocus={() => setIsWriting(true)}
          onBlur={() => setIsWriting(false)}
          style={[fieldText, styles.field]}
        />
      </KeyboardScroll>
    </View>
  );
}

async function send(title: Title, {text: typed, isSpoiler, isPublished}: Review) {
  const {type, id} = title;
  const said = typed.trim();
  const text = isSpoiler ? coverSpoiler(said) : said;
  const sending = publish({kind: type, id}, text);
  // From now on it is kept below the title's comments.
  writeDraft(keyOf(title), undefined);
  if ((await sending) && isPublished) {
    void handle('comments').doCommentSpecificEvent({type: kinds[type].event, element_id: id, text});
  }
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkBackground},
  stars: {paddingVertical: 1.5 * MARGIN},
  field: {minHeight: 160, paddingHorizontal: MARGIN, textAlignVertical: 'top', color: Colors.text},
  bar: {backgroundColor: Colors.darkGrey},
});
