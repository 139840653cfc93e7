import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {TextDetail} from '#/app/theme/typography';
import type {Target} from '#/sdk/comments/targets';

/** Whether the member hears of new comments on something. `known` is what the service said last. */
export function useSubscription({kind, id}: Target, known: boolean) {
  const [chosen, setChosen] = useState<boolean>();
  const isOn = chosen ?? known;
  async function toggle() {
    setChosen(!isOn);
    const {doAddCommentSubscription, doRemoveCommentSubscription} = handle('comments');
    const change = isOn ? doRemoveCommentSubscription : doAddCommentSubscription;
    const changed = await change({kind, id});
    if (!changed) setChosen(isOn);
  }
  return {isOn, toggle};
}

/** The button to hear of new comments, or no longer. It says what a touch does. */
export function SubscriptionButton({of, isSubscribed}: {of: Target; isSubscribed: boolean}) {
  const {isOn, toggle} = useSubscription(of, isSubscribed);
  const text = getString(isOn ? 'Settings.notif.disable.text' : 'Settings.notif.enable.text');
  const label = of.kind === 'poll' ? text + getString('Settings.notif.poll.text') : text;
  return (
    <OpacityTouchable label={label} onPress={() => void toggle()} hitSlop={6} style={styles.button}>
      <Icon name="bell" size={18} color={isOn ? Colors.lightText : Colors.greyText} isFilled={isOn} />
      <TextDetail color={Colors.text} moreStyle={styles.text}>
        {label}
      </TextDetail>
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 7, minHeight: 32},
  text: {flex: 1},
});
