import {useState} from 'react';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import type {Routes, ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {getPerson} from '#/sdk/persons/selectors';
import type {Person} from '#/sdk/persons/types';
import {NewsSection} from '../titles/NewsSection';
import {PictureBackdrop} from '../titles/PageBackdrop';
import {TitlePage} from '../titles/TitlePage';
import {PersonFacts} from './PersonFacts';
import {PersonHeader} from './PersonHeader';
import {pictureOf, pictureOfWork} from './pictures';
import {TitlesSection} from './TitlesSection';
import {titlesOf} from './titlesOf';

export const ActorPage = ({route: {params}}: ScreenProps<'ActorPage'>) => (
  <PersonPage key={params.actor.person_id} {...params} />
);

function PersonPage({actor, title = '', isShowrunner = false}: Routes['ActorPage']) {
  const personId = Number(actor.person_id);
  const known = useSelector(state => getPerson(state, {personId}));
  const person: Partial<Person> = known ?? {name: actor.actor || title};
  const load = useLoad(() => handle('persons').doFetchPerson({personId}), [personId]);
  const [isFaceless, setIsFaceless] = useState(false);
  const picture = isFaceless ? pictureOfWork(person) : pictureOf(personId);
  const titles = titlesOf(person);
  const of = {kind: 'person', id: personId} as const;
  return (
    <TitlePage
      kind="actor"
      id={personId}
      title={person.name ?? ''}
      load={load}
      isCached={known !== undefined}
      picture={picture}
      isLow
      backdrop={<PictureBackdrop picture={picture} />}
      header={<PersonHeader personId={personId} person={person} onFaceless={() => setIsFaceless(true)} />}
      facts={<PersonFacts person={person} />}
      sections={[
        (isShowrunner || titles.showrunner.length > 0) && {
          name: 'showrunner',
          tab: getString('Show.showrunner.info.title'),
          content: <TitlesSection actor={actor} kind="showrunner" titles={titles.showrunner} />,
        },
        {
          name: 'shows',
          tab: titleOf('Feed.show.type'),
          content: <TitlesSection actor={actor} kind="shows" titles={titles.shows} />,
        },
        {
          name: 'movies',
          tab: titleOf('Feed.movie.type'),
          content: <TitlesSection actor={actor} kind="movies" titles={titles.movies} />,
        },
        {name: 'news', tab: getString('Home.news.title'), content: <NewsSection of={of} />},
      ]}
    />
  );
}
