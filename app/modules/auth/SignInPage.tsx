/*
 * Lays a form over a still wall of posters, darkened by a gradient. The title and the way back go
 * both to the navigator's header and, for a modal, to a header drawn here. The children scroll
 * above the wall and can be blocked while the header stays in reach.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeaderBackImage, HeaderModal, useHeader} from '#/app/components/ui/headers';
import {KeyboardScroll} from '#/app/components/ui/keyboard';
import {useBack} from '#/app/components/ui/useBack';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {PosterWall} from './PosterWall';
import {loadPosters} from './popularPictures';

interface SignInPageProps {
  title: string;
  /** Over the tabs, where it draws its own header. */
  modal?: boolean;
  /** What the way back does instead of leaving the page. */
  onBack?: () => void;
  /** Disables the page while a sign-in is under way. */
  isBusy?: boolean;
  testID?: string;
  children: ReactNode;
}

/** The frame of the pages for signing in. */
export function SignInPage({title, modal = false, onBack, isBusy, testID, children}: SignInPageProps) {
  const edges = useEdges();
  useHeader({
    title,
    headerLeft: () => <HeaderBackImage onPress={onBack} />,
    // An iPhone's swipe back leaves the page in any case.
    gestureEnabled: onBack ? false : undefined,
  });
  useBack(onBack);
  // Fetches only if the store has no posters yet. The void keeps the promise from being returned,
  // since React expects a cleanup function or nothing.
  useEffect(() => void loadPosters(), []);
  return (
    <View testID={testID} style={[styles.page, !modal && {paddingTop: edges.header}]}>
      <PosterWall isStill />
      <LinearGradient colors={veil} locations={[0.35, 0.7, 0.95]} style={StyleSheet.absoluteFill} />
      {modal && (
        <HeaderModal
          title={title}
          leftIcon={onBack ? 'back' : 'cross'}
          onPress={onBack}
          style={styles.header}
        />
      )}
      <KeyboardScroll
        contentContainerStyle={[
          styles.content,
          {paddingBottom: edges.bottom + MARGIN},
          isBusy && styles.busy,
        ]}
      >
        {children}
      </KeyboardScroll>
    </View>
  );
}

export const Explanation = ({children}: {children: string}) => (
  <TextBody moreStyle={styles.explanation}>{children}</TextBody>
);

/**
 * Goes with the three locations of the gradient: opaque down to 35 % of the height, 85 % opaque at
 * 70 %, and opaque again from 95 %. The posters shine through only in between.
 */
const veil = [Colors.darkNavBar, fade(Colors.darkNavBar, 0.85), Colors.darkNavBar] as const;

/**
 * On a window 800 wide the content is 480 wide with 160 free on either side; on a phone narrower
 * than 480 it fills the width.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkNavBar},
  header: {backgroundColor: 'transparent'},
  busy: {pointerEvents: 'none'},
  explanation: {marginBottom: MARGIN},
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: 20,
  },
});
