import {lazy, Suspense} from 'react';
import {useQuestion} from '#/app/services/questions';
import {useSelector} from '#/app/store';

const QuestionSheet = lazy(async () => ({default: (await import('./QuestionSheet')).QuestionSheet}));

/** What the app asks the signed-in member by itself. */
export function Questions() {
  const question = useQuestion();
  const isSignedIn = useSelector(({user}) => Boolean(user.token));
  return (
    question &&
    isSignedIn && (
      <Suspense>
        <QuestionSheet key={question.kind} question={question} />
      </Suspense>
    )
  );
}
