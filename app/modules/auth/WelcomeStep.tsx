import {useNavigation} from '@react-navigation/native';
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {useHeader} from '#/app/components/ui/headers';
import {Logo} from '#/app/components/ui/icon/Logo';
import {ThumborImage} from '#/app/components/ui/picture';
import {getString} from '#/app/i18n';
import {Colors, fade} from '#/app/theme/colors';
import {APP_HEADER, useWindow} from '#/app/theme/layout';
import {TextName, TextTitle} from '#/app/theme/typography';
import {Landing} from './Landing';

interface WelcomeStepProps {
  title: string;
  description: string;
  /** The address of a large picture. */
  picture?: string;
  /** The caption of a button that opens the import from other services. */
  secondButtonText?: string;
  nextText?: string;
  onNext: () => void;
  testID?: string;
  nextTestID?: string;
}

/** The first page of a part of the onboarding. */
export function WelcomeStep(props: WelcomeStepProps) {
  const {title, description, picture, secondButtonText, onNext, testID, nextTestID} = props;
  const {nextText = getString('Onboarding.welcome.button')} = props;
  const navigation = useNavigation();
  useHeader(header);
  const {width, height} = useWindow();
  return (
    <Landing
      testID={testID}
      isDark
      backdrop={
        picture && (
          <ThumborImage
            source={picture}
            width={width}
            height={Math.min(width * PICTURE_RATIO, height)}
            style={styles.picture}
            fallback={
              <View style={styles.noPicture} aria-hidden>
                <Logo size={96} accent={Colors.text} />
              </View>
            }
          >
            <LinearGradient colors={veil} locations={[0, 0.25, 0.6, 1]} style={StyleSheet.absoluteFill} />
          </ThumborImage>
        )
      }
      words={
        <>
          <TextTitle font="medium" textAlign="center" role="heading">
            {title}
          </TextTitle>
          <TextName font="regular" textAlign="center">
            {description}
          </TextName>
        </>
      }
    >
      {secondButtonText && (
        <ButtonStandard
          title={secondButtonText}
          onPress={() => navigation.navigate('FilterSynchronizationPage', {fromOnboarding: true})}
          font="medium"
          backgroundColor={Colors.white}
          height={48}
        />
      )}
      <ButtonStandard
        title={nextText}
        onPress={onNext}
        font="medium"
        backgroundColor={Colors.darkNavBar}
        icon={secondButtonText ? undefined : 'arrowRight'}
        height={48}
        testID={nextTestID}
      />
    </Landing>
  );
}

/** Height to width. */
const PICTURE_RATIO = 76 / 75;

/** Darkens the picture under the header, and fades out its lower edge. */
const veil = [
  fade(Colors.darkBackground, 0.6),
  fade(Colors.darkBackground, 0),
  fade(Colors.darkBackground, 0),
  Colors.darkBackground,
] as const;

/** The picture begins behind it. */
const header = {
  title: 'tellvantis',
  headerTitleAlign: 'center' as const,
  headerStyle: {height: APP_HEADER, backgroundColor: 'transparent'},
};

const styles = StyleSheet.create({
  picture: {position: 'absolute', top: 0},
  noPicture: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.darkNavBar},
});
