import type {TranslationKey} from '#/app/i18n';

interface Question {
  title: TranslationKey;
  /** The service's numbers, in the order in which they are offered. */
  choices: readonly (readonly [value: number, text: TranslationKey])[];
}

export const questions = {
  genre: {
    title: 'Onboarding.data.genre',
    choices: [
      [0, 'Onboarding.data.genre.confidential'],
      [2, 'Onboarding.data.genre.woman'],
      [1, 'Onboarding.data.genre.man'],
      [3, 'Onboarding.data.genre.noBinary'],
      [4, 'Onboarding.data.genre.trans'],
      [5, 'Onboarding.data.genre.inter'],
    ],
  },
  csp: {
    title: 'Onboarding.data.job',
    choices: [
      [7, 'Onboarding.data.job.student'],
      [5, 'Onboarding.data.job.employee'],
      [3, 'Onboarding.data.job.manager'],
      [4, 'Onboarding.data.job.intermediate'],
      [9, 'Onboarding.data.job.inactive'],
      [2, 'Onboarding.data.job.entrepreneur'],
      [10, 'Onboarding.data.job.retired'],
      [6, 'Onboarding.data.job.worker'],
      [1, 'Onboarding.data.job.farmer'],
    ],
  },
  hh_size: {
    title: 'Onboarding.data.home',
    choices: [
      [1, 'Onboarding.data.home.one'],
      [2, 'Onboarding.data.home.two'],
      [3, 'Onboarding.data.home.three'],
      [4, 'Onboarding.data.home.four'],
      [5, 'Onboarding.data.home.five'],
      [6, 'Onboarding.data.home.six'],
    ],
  },
  hh_children: {
    title: 'Onboarding.data.children',
    choices: [
      [0, 'Onboarding.data.children.no'],
      [1, 'Onboarding.data.children.one'],
      [2, 'Onboarding.data.children.two'],
      [3, 'Onboarding.data.children.three'],
    ],
  },
} as const satisfies Record<string, Question>;

export type QuestionName = keyof typeof questions;
