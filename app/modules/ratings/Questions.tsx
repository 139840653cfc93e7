import {lazy, Suspense} from 'react';
import {useSelector} from '#/app/store';
import {useQuestion} from './question';

const RatingSheet = lazy(async () => ({default: (await import('./RatingSheet')).RatingSheet}));

/** What the app asks the signed-in member by itself. */
export function Questions() {
  const question = useQuestion();
  const isSignedIn = useSelector(({user}) => Boolean(user.token));
  return (
    question &&
    isSignedIn && (
      <Suspense>
        <RatingSheet key={question.kind} question={question} />
      </Suspense>
    )
  );
}
