import {useRef, useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import {FilterRow} from '#/app/components/ui/filterRow';
import {HeaderModal} from '#/app/components/ui/headers';
import {KeyboardBar, KeyboardScroll} from '#/app/components/ui/keyboard';
import {showToast} from '#/app/components/ui/toast';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useTyped} from '#/app/services/typing';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {bottomInset, MARGIN} from '#/app/theme/layout';
import {useFieldText} from '#/app/theme/typography';
import {publish} from './publish';
import {RatingStars} from './RatingStars';
import {ReviewedTitle} from './ReviewedTitle';

type Title = ScreenProps<'AddReviewPage'>['route']['params'];

/** What the service is told of each kind of title. `event` is the activity of the member that a comment joins. */
const kinds = {
  episode: {
    event: 'markas',
    rate: (episodeId: number, note: number) => handle('shows').doRateEpisode({episodeId, note}),
  },
  show: {
    event: 'add_serie',
    rate: (showId: number, note: number) => handle('shows').doRateShow({showId, note}),
  },
  movie: {
    event: 'film_add',
    rate: (movieId: number, note: number) => handle('movies').doRateMovie({movieId, note}),
  },
};

/** Rates what was just watched, and says something about it. Stars count at once, words when they are confirmed. */
export function AddReviewPage({route: {params}, navigation}: ScreenProps<'AddReviewPage'>) {
  const fieldText = useFieldText();
  const [text, setText] = useState('');
  const [isWriting, setIsWriting] = useState(false);
  const [isSpoiler, setIsSpoiler] = useState(false);
  const [isPublished, setIsPublished] = useState(false);
  const rating = useRef(0);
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
    navigation.goBack();
    const said = text.trim();
    if (said) void send(params, isSpoiler ? `[spoiler]${said}[/spoiler]` : said, isPublished);
  }
  const [spoiler, publish] = [
    getString('Comment.spoiler.text.button.enabled'),
    getString('Modal.episode.rating.publish.feed'),
  ];
  return (
    <View style={styles.page}>
      <HeaderModal
        title={getString('EpisodesList.watchedBox.button')}
        rightTitle={getString('LostPassword.confirm.button')}
        onRight={confirm}
      />
      <KeyboardScroll barHeight={BAR}>
        <ReviewedTitle {...params} />
        <RatingStars style={styles.stars} onPress={rate} />
        <TextInput
          multiline
          scrollEnabled={false}
          aria-label={getString('EpisodesList.watchedBox.button')}
          placeholder={`${getString('EpisodesList.watchedBox.button')}…`}
          placeholderTextColor={Colors.greyText}
          value={text}
          onChangeText={setText}
          onFocus={() => setIsWriting(true)}
          onBlur={() => setIsWriting(false)}
          style={[fieldText, styles.field]}
        />
      </KeyboardScroll>
      {(isWriting || text !== '') && (
        <KeyboardBar style={styles.bar}>
          {isWriting ? (
            <FilterRow
              type="switch"
              title={spoiler}
              leftIcon="eyeOff"
              selected={isSpoiler}
              onPress={() => setIsSpoiler(!isSpoiler)}
            />
          ) : (
            <FilterRow
              type="switch"
              title={publish}
              selected={isPublished}
              onPress={() => setIsPublished(!isPublished)}
            />
          )}
        </KeyboardBar>
      )}
    </View>
  );
}

async function send({type, id}: Title, text: string, isPublished: boolean) {
  if (!(await publish({kind: type, id}, text)) || !isPublished) return;
  void handle('comments').doCommentSpecificEvent({type: kinds[type].event, element_id: id, text});
}

const BAR = 52;

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkBackground},
  stars: {paddingVertical: 1.5 * MARGIN},
  field: {minHeight: 160, paddingHorizontal: MARGIN, textAlignVertical: 'top', color: Colors.text},
  bar: {minHeight: BAR, paddingBottom: bottomInset, backgroundColor: Colors.darkGrey},
});
