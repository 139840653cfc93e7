import type {TranslationKey} from './tables/en';

/** Common words, whose keys are named after the place that first needed them. */
export const Words = {
  close: 'Modal.episode.rating.option2',
  confirm: 'LostPassword.confirm.button',
  here: 'Recommendation.step3.platform.here',
  later: 'Modal.settings.cache.option2',
  next: 'Onboarding.welcome.button',
  rate: 'Modal.episode.rating.option1',
  restart: 'Modal.settings.cache.option1',
  share: 'Modal.episode.rating.option3',
} as const satisfies Record<string, TranslationKey>;
