import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeInDown, FadeInRight} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {LinkOpener} from '#/app/services/links';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextPart} from '#/app/theme/typography';

/** Nobody joins without them. */
const rules = [
  {text: 'Register.cgu.text', link: 'Register.cgu.link', path: 'legal/terms'},
  {text: 'Register.cgu.text2', link: 'Register.cookies.link', path: 'legal/cookies'},
  {text: 'Register.cgu.text2', link: 'Register.data.link', path: 'legal/privacy'},
] as const;

interface ConsentsProps {
  wantsNewsletters: boolean;
  onNewsletters: (wants: boolean) => void;
  onSubmit: () => Promise<unknown>;
}

/** What a new member agrees to. */
export function Consents({wantsNewsletters, onNewsletters, onSubmit}: ConsentsProps) {
  const [accepted, setAccepted] = useState<readonly string[]>([]);
  const newsletters = getString('Register.cookies.text');
  return (
    <>
      <Row place={0}>
        <OpacityTouchable
          label={newsletters}
          accessibilityRole="checkbox"
          aria-checked={wantsNewsletters}
          onPress={() => onNewsletters(!wantsNewsletters)}
          style={styles.whole}
        >
          <Box isTicked={wantsNewsletters} />
          <TextBody moreStyle={styles.text}>{newsletters}</TextBody>
        </OpacityTouchable>
      </Row>
      {rules.map(({text, link, path}, index) => {
        const isTicked = accepted.includes(path);
        const sentence = `${getString(text)}\u00a0`;
        const end = getString('Register.cgu.suffix');
        return (
          <Row key={path} place={index + 1}>
            <OpacityTouchable
              label={`${sentence}${getString(link)}${end}`}
              accessibilityRole="checkbox"
              aria-checked={isTicked}
              onPress={() =>
                setAccepted(isTicked ? accepted.filter(other => other !== path) : [...accepted, path])
              }
              hitSlop={{left: MARGIN}}
            >
              <Box isTicked={isTicked} />
            </OpacityTouchable>
            <OpacityTouchable
              label={getString(link)}
              accessibilityRole="link"
              onPress={() => LinkOpener.openURL(path, false)}
              style={styles.text}
            >
              <TextBody>
                {sentence}
                <TextPart style={styles.link}>{getString(link)}</TextPart>
                {end}
              </TextBody>
            </OpacityTouchable>
          </Row>
        );
      })}
      <AnimatedEntryView entering={FadeInDown.duration(200).delay(400)}>
        <ButtonStandard
          title={getString('Register.title2').toUpperCase()}
          onPress={onSubmit}
          disabled={accepted.length < rules.length}
          font="medium"
          height={48}
          backgroundColor={Colors.white}
          style={styles.submit}
          testID="RegisterView_joinButton"
        />
      </AnimatedEntryView>
    </>
  );
}

const Row = ({place, children}: {place: number; children: React.ReactNode}) => (
  <AnimatedEntryView entering={FadeInRight.duration(200).delay(80 * place)} style={styles.row}>
    {children}
  </AnimatedEntryView>
);

const Box = ({isTicked}: {isTicked: boolean}) => (
  <View style={styles.room}>
    <View style={[styles.box, isTicked && styles.ticked]}>
      {isTicked && <Icon name="check" size={18} color={Colors.darkNavBar} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginBottom: 8},
  whole: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  room: {width: 44, height: 48, justifyContent: 'center'},
  box: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.small,
    borderWidth: 2,
    borderColor: Colors.outline,
  },
  ticked: {borderColor: Colors.white, backgroundColor: Colors.white},
  text: {flex: 1, minHeight: 44, justifyContent: 'center'},
  link: {textDecorationLine: 'underline'},
  submit: {marginTop: MARGIN},
});
