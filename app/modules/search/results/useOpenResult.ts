/*
 * Gives the result rows and posters one handler per kind of result. Each handler reports the
 * choice to analytics first and then pushes the page, with the parameters under the names that
 * page expects.
 */
import {AnalyticsService} from '#/app/services/analytics';
import {usePush} from '#/app/services/navigation';
import type {FoundArticle, FoundPerson, FoundTitle} from '../engine/documents';

/**
 * The kind builds the parameter names: a show sends `showId` and `showTitle`, a person `personId`
 * and `personName`.
 */
const track = (kind: string, title: string, event: string, id: number) =>
  AnalyticsService.trackEvent('search', title, {
    event,
    params: {[`${kind}Id`]: id, [`${kind}${kind === 'person' ? 'Name' : 'Title'}`]: title},
  });

/** Opens what was found, and reports that it was. */
export function useOpenResult() {
  const push = usePush();
  return {
    show({id, title}: FoundTitle) {
      track('show', title, 'searched a show', id);
      push('ShowPagePage', {showId: id, title});
    },
    movie({id, title}: FoundTitle) {
      track('movie', title, 'searched a movie', id);
      push('MoviePagePage', {movieId: id, title});
    },
    // One work as showrunner is enough to open the page as a showrunner's.
    person({id, name, picture, showrunners}: FoundPerson) {
      track('person', name, 'searched a person', id);
      push('ActorPage', {
        title: name,
        actor: {person_id: id, actor: name, picture},
        isShowrunner: showrunners > 0,
      });
    },
    article({id, title}: FoundArticle) {
      track('article', title, 'searched an article', id);
      push('HomeWPPostPage', {refId: id, title});
    },
  };
}
