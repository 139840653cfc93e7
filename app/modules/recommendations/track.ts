import {AnalyticsService} from '#/app/services/analytics';

/** The parts of the quiz, by their older names. */
type Part = 'S1' | 'S1_platform' | 'S2' | 'S2_liked' | 'S3' | 'S3_show' | 'results';

/** Reports a step of the quiz. The second service hears only of the beginning and the end. */
export const track = (part: Part, value: string | number, stage?: 'started' | 'finished') =>
  AnalyticsService.trackEvent(
    `RecommendationFeature_${part}`,
    String(value),
    stage && {event: `${stage} a recommendation`},
  );
