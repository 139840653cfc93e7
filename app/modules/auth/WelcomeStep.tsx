import {useNavigation} from '@react-navigation/native';
import {LinearGradient} from 'expo-linear-gradient';
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {HeaderBackImage, useHeader} from '#/app/components/ui/headers';
import {Logo} from '#/app/components/ui/icon/Logo';
import {ThumborImage} from '#/app/components/ui/picture';
import {getString, Words} from '#/app/i18n';
import {Colors, fade} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import {TextName, TextTitle} from '#/app/theme/typography';
import {Landing} from './Landing';
import {choosePicture, type OnboardingPart} from './popularPictures';

interface WelcomeStepProps {
  part: OnboardingPart;
  title: string;
  description: string;
  /** The address of a large picture, if not one of the part's own. */
  picture?: string;
  /** The caption of a button that opens the import from other services. */
  secondButtonText?: string;
  nextText?: string;
  onNext?: () => void;
  /** In place of the one way on. */
  children?: ReactNode;
  testID?: string;
  nextTestID?: string;
}

/** The first page of a part of the onboarding. */
export function WelcomeStep(props: WelcomeStepProps) {
  const {part, title, description, secondButtonText, onNext, children, testID, nextTestID} = props;
  const {nextText = getString(Words.next)} = props;
  const [ownPicture] = useState(() => choosePicture(part));
  const {picture = ownPicture} = props;
  const navigation = useNavigation();
  useHeader({
    title: 'tellvantis',
    headerTitleAlign: 'center',
    // The picture begins behind it.
    headerStyle: {backgroundColor: 'transparent'},
    // A new account is not left again.
    ...(forMembers.includes(part) && {headerLeft: ({canGoBack}) => canGoBack && <HeaderBackImage />}),
  });
  const {width, height} = useWindow();
  return (
    <Landing
      testID={testID}
      isDark
      backdrop={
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
          <LinearGradient colors={veil} locations={[0, 0.24, 0.46, 0.6, 1]} style={StyleSheet.absoluteFill} />
        </ThumborImage>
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
      {onNext && (
        <ButtonStandard
          title={nextText}
          onPress={onNext}
          font="medium"
          backgroundColor={Colors.darkNavBar}
          icon={secondButtonText ? undefined : 'arrowRight'}
          height={48}
          testID={nextTestID}
        />
      )}
      {children}
    </Landing>
  );
}

/** Height to width. */
const PICTURE_RATIO = 76 / 75;

/** Darkens the picture under the header, so that its white words stand out on snow, and fades out its lower edge. */
const veil = [
  fade(Colors.darkBackground, 0.72),
  fade(Colors.darkBackground, 0.64),
  fade(Colors.darkBackground, 0),
  fade(Colors.darkBackground, 0),
  Colors.darkBackground,
] as const;

const forMembers: OnboardingPart[] = ['platforms', 'friends', 'notifications', 'congratulations'];

const styles = StyleSheet.create({
  picture: {position: 'absolute', top: 0},
  noPicture: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.darkNavBar},
});
