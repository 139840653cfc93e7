import {act, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';
import type {ScreenProps} from '#/app/services/routes';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import type {Rule} from '#/service/control';
import {Mention} from './Mention';

const Sentence = ({route}: ScreenProps<'CommentItemPage'>) => (
  <Text testID="text">
    <Mention text={route.params.title ?? ''} />
  </Text>
);

const search = (answer: Partial<Rule>): Rule => ({path: 'members/search', times: 1, ...answer});
const finds = (...users: {id: number; login: string}[]) => search({body: {users}});

test.each<[string, string, Rule[], string[], string | undefined]>([
  ['a name that ends in a sign', '@ben-', [finds({id: 7, login: 'Ben-'})], ['ben-'], '@Ben-'],
  [
    'such a name before a full stop',
    '@cy_.',
    [finds(), finds({id: 8, login: 'cy_'})],
    ['cy_.', 'cy_'],
    '@cy_',
  ],
  ['a name before the signs of a sentence', '@ben...', [], ['ben...', 'ben..', 'ben'], '@ben'],
  ['a name that couldn’t be looked up', '@ada-', [search({status: 500})], ['ada-'], undefined],
])('%s', async (_, typed, rules, names, link) => {
  const {asked} = await openSdk(...rules);
  openScreen(Sentence, {id: 1, title: typed});
  await waitFor(async () => expect((await asked()).map(({query}) => query.login)).toEqual(names));
  await act(async () => undefined);
  expect(screen.queryByRole('link')?.props.children).toBe(link);
  expect(screen.getByTestId('text')).toHaveTextContent(typed, {normalizer: text => text.toLowerCase()});
});
