/*
 * Shows a list of 20 messages that can be swiped away. `onGone` takes a message out of the state,
 * and the list is then drawn from what is left; `onSwiped` does nothing here.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {List} from '../list';
import {SwipeRow} from '../swipeRow';
import {Section} from './Section';

export function SwipeRows() {
  // The function builds ids 1 to 20 on the first render only. Removal filters the latest state by
  // id, so two rows that go shortly after each other are both taken out.
  const [messages, setMessages] = useState(() => Array.from({length: 20}, (_, index) => ({id: index + 1})));
  return (
    <List
      data={messages}
      header={
        <View style={styles.row}>
          <Section title="SwipeRow" file="swipeRow" />
        </View>
      }
      renderItem={({id}) => (
        <SwipeRow
          title="Hide"
          onSwiped={() => {}}
          onGone={() => setMessages(state => state.filter(message => message.id !== id))}
        >
          <View style={styles.row}>
            <TextBody>{`Message ${id}`}</TextBody>
          </View>
        </SwipeRow>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 64, justifyContent: 'center', padding: MARGIN, backgroundColor: Colors.darkBackground},
});
