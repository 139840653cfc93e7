import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {ScrollView, TextInput} from 'react-native';
import {Cards, useCardSize, useCardState} from './Cards';

const ids = Array.from({length: 12}, (_, id) => id);
let room = 0;

function Page() {
  room = useCardSize().room;
  return <Cards data={ids} keyOf={String} renderItem={id => <Card id={id} />} onCard={() => {}} />;
}

function Card({id}: {id: number}) {
  const [text, setText] = useCardState('text', '');
  return <TextInput testID={`card ${id}`} value={text} onChangeText={setText} />;
}

async function swipeTo(card: number) {
  const size = {width: room, height: 500};
  const nativeEvent = {
    contentOffset: {x: card * room, y: 0},
    contentSize: {...size, width: ids.length * room},
    layoutMeasurement: size,
  };
  const list = screen.UNSAFE_getByType(ScrollView);
  fireEvent(list, 'layout', {nativeEvent: {layout: size}});
  fireEvent(list, 'contentSizeChange', ids.length * room, size.height);
  fireEvent.scroll(list, {nativeEvent});
  return screen.findByTestId(`card ${card}`);
}

test('what was typed on a card is still there after a long way and back', async () => {
  render(<Page />);
  fireEvent.changeText(await swipeTo(3), 'The boat');
  await swipeTo(9);
  await waitFor(() => expect(screen.queryAllByTestId('card 3').length).toBe(0));
  expect((await swipeTo(3)).props.value).toBe('The boat');
  expect(screen.getByTestId('card 2').props.value).toBe('');
});
