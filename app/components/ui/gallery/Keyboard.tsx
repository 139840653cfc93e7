/*
 * Lets one text field be tried in the two layouts that make room for a keyboard. `isPage` chooses
 * between `KeyboardRoom`, with a list above the field, and `KeyboardScroll`, with the field in the
 * content and a separate bar. Focus and blur of the field ask `tellvantis` to show and hide the
 * keyboard.
 */
import {useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, useFieldText} from '#/app/theme/typography';
import {ButtonStandard} from '../buttons';
import {KeyboardRoom, KeyboardScroll} from '../keyboard';
import {List} from '../list';
import {Section} from './Section';

const comments = Array.from({length: 30}, (_, index) => ({id: index + 1}));

/** Text fields, each of which brings the keyboard that `tellvantis` draws. */
export function Keyboard() {
  const [isPage, setIsPage] = useState(false);
  // Built before the choice of layout, so `useFieldText` runs on each render, whichever branch is
  // drawn. The two branches put the element under different parents, so a switch mounts a new
  // input and drops the typed text. `styles.field` comes last in the array for its colour to win.
  const field = (
    <TextInput
      aria-label="Comment"
      placeholder="Write a comment"
      placeholderTextColor={Colors.greyText}
      onFocus={() => tellvantis.showKeyboard()}
      onBlur={() => tellvantis.hideKeyboard()}
      style={[useFieldText(), styles.field]}
    />
  );
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <Section title={isPage ? 'KeyboardScroll with a bar' : 'KeyboardRoom'} file="keyboard">
          <ButtonStandard title="The other" onPress={() => setIsPage(!isPage)} />
        </Section>
      </View>
      {isPage ? (
        <View style={styles.page}>
          <KeyboardScroll
            bar={
              <View style={styles.bar}>
                <TextBody>Contains a spoiler</TextBody>
              </View>
            }
            contentContainerStyle={styles.top}
          >
            {field}
          </KeyboardScroll>
        </View>
      ) : (
        <KeyboardRoom>
          <List
            data={comments}
            renderItem={({id}) => <TextBody moreStyle={styles.row}>{`Comment ${id}`}</TextBody>}
          />
          <View style={styles.bar}>{field}</View>
        </KeyboardRoom>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  top: {padding: MARGIN},
  row: {padding: MARGIN},
  bar: {padding: MARGIN, backgroundColor: Colors.tabBar},
  field: {height: 44, color: Colors.text},
});
