/*
 * Lets a member slide to a season and an episode, and shows the code of that episode meanwhile.
 * The sliders run on positions finer than the numbers they stand for, kept in `at`, so they follow
 * the finger smoothly. Letting go rounds the position down to a number, snaps the slider to it and
 * reports the result with `onChange`. `NamedSlider` draws a slider under its name and is used by
 * the progress dialog too.
 */
import {type ComponentProps, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Slider} from '#/app/components/ui/slider';
import {getString} from '#/app/i18n';
import {TextBody, TextHeading} from '#/app/theme/typography';
import {countSeasons} from '#/sdk/shows/seasons';
import type {Show} from '#/sdk/shows/types';
import {codeOf, episodesOf, type Progress, seasonsOf} from './watched';

/** Of a slider, for each season or episode. */
const STEPS = 100;
/**
 * Rounds down, so 299 is still 2 and 300 is 3. With a maximum of 100 times the count, the last
 * number is reached at the very end of the slider.
 */
const numberAt = (position: number) => Math.floor(position / STEPS);
/**
 * The way back, to the position where a number begins: season 2 and episode 5 give 200 and 500.
 */
const positionsOf = ({season, episode}: Progress): Progress => ({
  season: STEPS * season,
  episode: STEPS * episode,
});

interface ProgressSlidersProps {
  show: Show;
  progress: Progress;
  /**
   * Gets true when a slide starts and false when it ends, before `onChange`.
   */
  onSlide?: (isSliding: boolean) => void;
  /** Called when the member lets go. */
  onChange: (progress: Progress) => void;
  testIDs?: {code: string; season: string; episode: string};
}

/**
 * Two sliders, with which members say how far they are with a show, and the code of the episode that they have come to.
 */
export function ProgressSliders({show, progress, onSlide, onChange, testIDs}: ProgressSlidersProps) {
  /** Of the sliders. */
  const [at, setAt] = useState(positionsOf(progress));
  // Taken from the positions and not from `progress`, so the code and the range of episodes change
  // during the slide. `progress` sets the positions at the first render; a later change of it
  // doesn't move the sliders.
  const season = numberAt(at.season);
  const episode = numberAt(at.episode);
  const hasSeasons = countSeasons(show) > 0;
  const seasons = seasonsOf(show);
  const episodes = episodesOf(show, season);

  // Let go at 250, the season slider jumps back to 200, and `onChange` gets season 2.
  function end(next: Progress) {
    onSlide?.(false);
    setAt(positionsOf(next));
    onChange(next);
  }
  // Shared by both sliders. The leap is a whole number's worth of positions.
  const slider = {of: show.title, isPale: !hasSeasons, leap: STEPS, onStart: () => onSlide?.(true)};
  // Without seasons both sliders rest half way, pale and disabled. Sliding the season sets the
  // episode to 0, as the other season may have fewer. The episode slider is also disabled at
  // season 0 or in a season without episodes, where it has nothing to offer.
  return (
    <View style={styles.sliders}>
      <TextHeading testID={testIDs?.code}>
        {hasSeasons ? codeOf(show, {season, episode}) : getString('Onboarding.episodes.soon')}
      </TextHeading>
      <NamedSlider
        {...slider}
        name={getString('Onboarding.episodes.season')}
        text={`${season}`}
        value={hasSeasons ? at.season : (STEPS * seasons) / 2}
        max={STEPS * seasons}
        onChange={position => setAt({season: position, episode: 0})}
        onEnd={position => {
          // Coming back to the season where the slide began restores its episode. From season 2,
          // episode 5, a slide to 3 and back to 2 ends at episode 5, while letting go at 3 ends at
          // episode 0.
          const chosen = numberAt(position);
          end({season: chosen, episode: chosen === progress.season ? progress.episode : 0});
        }}
        disabled={!hasSeasons}
        testID={testIDs?.season}
      />
      <NamedSlider
        {...slider}
        name={getString('Onboarding.episodes.episode')}
        text={`${episode}`}
        value={hasSeasons ? at.episode : STEPS / 2}
        max={hasSeasons ? STEPS * episodes : STEPS}
        onChange={position => setAt({...at, episode: position})}
        onEnd={position => end({season, episode: numberAt(position)})}
        disabled={!hasSeasons || season === 0 || episodes === 0}
        testID={testIDs?.episode}
      />
    </View>
  );
}

/**
 * The label is left out because it is put together from `of` and `name`.
 */
interface NamedSliderProps extends Omit<ComponentProps<typeof Slider>, 'label'> {
  /** Stands above it. */
  name: string;
  /** The show, for screen readers. */
  of?: string;
  /** There is nothing to choose from. */
  isPale: boolean;
}

/**
 * Screen readers hear the show before the name, which tells apart the sliders of several shows.
 * `isPale` changes the look alone, so `disabled` has to be passed as well.
 */
export const NamedSlider = ({name, of, isPale, ...slider}: NamedSliderProps) => (
  <View style={[styles.named, isPale && styles.pale]}>
    <TextBody>{name}</TextBody>
    <Slider label={of ? `${of}, ${name}` : name} {...slider} />
  </View>
);

const styles = StyleSheet.create({
  sliders: {flex: 1, justifyContent: 'space-between'},
  named: {gap: 10},
  pale: {opacity: 0.4},
});
