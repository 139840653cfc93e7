import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {readableDecimal} from '#/app/services/format';
import {unlessSecond} from '#/app/services/secondTap';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextDetail} from '#/app/theme/typography';
import {RatingDialog} from '../ratings/RatingDialog';

interface RatingsRowProps {
  /** Of all members. Without it, no figure stands beside the stars. */
  mean?: number;
  /** The member's own rating, 0 if there is none yet. Without it, no stars of their own are shown. */
  rating?: number;
  /** What is asked for a first rating: "Rate this show". */
  question: string;
  /** Not before the member may rate. */
  onRate?: (rating: number) => void;
}

/** What all members think of a title, and the member's own stars. Both open the rating. */
export function RatingsRow({mean, rating, question, onRate}: RatingsRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const title = rating ? getString('Modal.rating.show.update.title') : question;
  const open = () => setIsOpen(true);
  const all = (
    <>
      <Stars rating={mean ?? 0} size={18} />
      {mean !== undefined && <TextDetail>{`(${readableDecimal(mean)} / 5)`}</TextDetail>}
    </>
  );
  return (
    <View style={styles.row}>
      {onRate && rating === undefined ? (
        <OpacityTouchable label={title} onPress={open} hitSlop={13} style={styles.stars}>
          {all}
        </OpacityTouchable>
      ) : (
        // For the finger. Screen readers have the member's own stars.
        <Pressable
          accessible={false}
          focusable={false}
          disabled={!onRate}
          onPress={unlessSecond(open)}
          style={styles.stars}
        >
          {all}
        </Pressable>
      )}
      {rating !== undefined && (
        <OpacityTouchable label={title} disabled={!onRate} onPress={open} hitSlop={13} style={styles.stars}>
          <Stars rating={rating} size={18} color={Colors.navBar} />
          {rating > 0 && <TextDetail>{`(${rating} / 5)`}</TextDetail>}
        </OpacityTouchable>
      )}
      {onRate && (
        <RatingDialog
          isOpen={isOpen}
          title={title}
          rating={rating}
          onRate={onRate}
          onClose={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: MARGIN, rowGap: 12},
  stars: {flexDirection: 'row', alignItems: 'center', gap: 6},
});
