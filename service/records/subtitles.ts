import type {Subtitle} from '#/sdk/subtitles/types';
import type {StoredEpisode, World} from '../world';
import {isOut} from '../world/progress';
import {createRandom} from '../world/random';

const SOURCES = ['Subtide', 'Papyrus', 'Les Souffleurs', 'Untertitelwerk'];
const LANGUAGES = ['VF', 'VO', 'VOVF', 'VO', 'VF'];
const QUALITIES = [5, 3, 1, 3, 5];

/** The subtitles of an episode. Nobody translates what nobody has seen. */
export function subtitlesOf(world: World, stored: StoredEpisode): Subtitle[] {
  if (!isOut(stored, world.now())) return [];
  const {id, show, season, episode} = stored;
  const random = createRandom('subtitles', id);
  const name = show.slug.replace(/(^|-)(\w)/g, (_, dash, first) => (dash ? '.' : '') + first.toUpperCase());
  return Array.from({length: random.chance(0.3) ? 0 : random.between(1, 5)}, (_, index) => {
    const language = LANGUAGES[index] ?? 'VO';
    const number = `${season}x${String(episode).padStart(2, '0')}`;
    const file = `${name}.${number}.${random.pick(['720p.WEB', '1080p.WEB', 'HDTV'])}.${language}.srt`;
    return {
      id: id * 10 + index,
      file,
      url: `${world.host}/subtitles/${id * 10 + index}/${file}`,
      source: random.pick(SOURCES),
      language,
      quality: QUALITIES[index] ?? 1,
    };
  });
}
