/*
 * Draws the answers of a poll as a radio group while the member can vote, and as results with
 * percentages otherwise. `isActive` and `vote` together decide which, and with it the text, the
 * roles and whether a touch does anything. The choice is kept by the parent: a touch hands the
 * number to `onSelect`, and it comes back as `selected`. The bar behind a row is full but
 * transparent until the row is chosen; after a vote each bar is as wide as its share.
 */
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {readablePercent} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextBody} from '#/app/theme/typography';
import type {Poll} from '#/sdk/polls/types';

interface AnswersProps {
  answers: Poll['answers'];
  /** They can still be chosen. */
  isActive: boolean;
  /** The member's answer, counted from 1 like the selected one. */
  vote: number | null;
  /**
   * Chosen but not sent yet. It counts only while the answers are open.
   */
  selected: number | null;
  onSelect: (answer: number) => void;
}

/** What can be answered or, after the member's vote or the end of the poll, what members have answered. */
export function Answers({answers, isActive, vote, selected, onSelect}: AnswersProps) {
  const isOpen = isActive && vote === null;
  // Without answers this is -Infinity, which no row gets to see. Answers that share the highest
  // percentage are all best.
  const highest = Math.max(...answers.map(({percentage}) => percentage));
  return (
    <View role={isOpen ? 'radiogroup' : undefined} style={styles.list}>
      {answers.map(({answer, percentage}, index) => {
        const number = index + 1;
        // In a closed poll without a vote this compares with null, so no row is marked even if
        // `selected` is still set.
        const isChosen = number === (isOpen ? selected : vote);
        // Rounded to one decimal: 33.333 becomes 333.33, then 333, then 33.3.
        const text = isOpen ? answer : `${answer} (${readablePercent(Math.round(10 * percentage) / 10)})`;
        // The leading answer stands out only once the poll is over; after a vote in an open one
        // the shares show, but no winner.
        const isBest = !isActive && percentage === highest;
        return (
          <OpacityTouchable
            key={number}
            label={text}
            accessibilityRole={isOpen ? 'radio' : 'none'}
            aria-checked={isOpen ? isChosen : undefined}
            aria-selected={isOpen ? undefined : isChosen}
            disabled={!isOpen}
            onPress={() => onSelect(number)}
            style={styles.answer}
          >
            <Animated.View
              style={[
                styles.bar,
                filling,
                {width: `${vote !== null ? percentage : 100}%`, opacity: vote !== null || isChosen ? 1 : 0},
              ]}
            />
            <TextBody
              font={isBest ? 'bold' : 'medium'}
              color={isChosen || isBest || vote !== null ? Colors.text : Colors.lightText}
              moreStyle={styles.text}
            >
              {text}
            </TextBody>
            {isChosen && (
              <View>
                <Icon name="check" size={18} />
              </View>
            )}
          </OpacityTouchable>
        );
      })}
    </View>
  );
}

/** The chosen answer lights up, and shrinks to its share of the votes. */
const filling = {transitionProperty: ['opacity' as const, 'width' as const], transitionDuration: 200};

const styles = StyleSheet.create({
  list: {gap: 8},
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: Corners.small,
    backgroundColor: Colors.darkBackground,
    overflow: 'hidden',
  },
  bar: {position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: Colors.darkNavBar},
  text: {flex: 1},
});
