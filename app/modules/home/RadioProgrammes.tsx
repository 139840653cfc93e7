/*
 * Shows a carousel of the radio's programmes, each card with an icon, a title and a description.
 * The list is fixed in the code, and its slugs do three jobs: they key the slides, complete the
 * names of the texts, and tell the page of posts which tag to show. The language comes from the
 * caller and is passed on to that page unchanged. The cards' width follows the window's size and
 * orientation, while their height is fixed.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {SnapCarousel} from '#/app/components/ui/snapCarousel';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextHeading, TextName} from '#/app/theme/typography';

/** The radio's programmes, by the slug of their tag. Titles and descriptions are in the tables of texts. */
const programmes = [
  {slug: 'episode-pilote', icon: 'sparkles'},
  {slug: 'premiere-seance', icon: 'movie'},
  {slug: 'sans-spoiler', icon: 'eyeOff'},
  {slug: 'dans-les-coulisses', icon: 'camera'},
  {slug: 'cote-canape', icon: 'comment'},
  {slug: 'bande-originale', icon: 'bell'},
  {slug: 'retour-en-arriere', icon: 'undo'},
  {slug: 'seance-de-minuit', icon: 'clock'},
  {slug: 'generique-de-fin', icon: 'flag'},
] as const satisfies {slug: string; icon: IconName}[];

/** What there is to hear: each programme opens its broadcasts. */
export function RadioProgrammes({lang}: {lang: string}) {
  const {width, orientation, isWide} = useWindow();
  const push = usePush();
  // The part of the window's width that one card takes. A narrow window of 400 gives 0.8 * 400 =
  // 320; a wide one of 1000 in portrait gives 600, and one of 1200 in any other orientation also
  // gives 600. The result is rounded to whole units below.
  const share = isWide ? (orientation === 'PORTRAIT' ? 0.6 : 0.5) : 0.8;
  return (
    <View style={styles.programmes}>
      <TextHeading role="heading" moreStyle={styles.heading}>
        {getString('Home.radio.carousel.title')}
      </TextHeading>
      <SnapCarousel
        data={programmes}
        keyOf={({slug}) => slug}
        width={Math.round(share * width)}
        height={HEIGHT}
        renderItem={({slug, icon}) => {
          // One text serves as the card's title, its accessibility label and the title of the page
          // it opens. The key is put together from the slug, so a new programme needs both a title
          // and a description under its slug.
          const title = getString(`blog.emission-radio.title.${slug}`);
          return (
            <OpacityTouchable
              label={title}
              accessibilityRole="link"
              onPress={() => push('HomeWPCategoryPostsPage', {title, slug, lang})}
              style={styles.programme}
            >
              <LinearGradient colors={[Colors.lightBlue, Colors.deepBlue]} style={styles.sign}>
                <Icon name={icon} size={32} />
              </LinearGradient>
              <View style={styles.words}>
                <TextName numberOfLines={1}>{title}</TextName>
                <TextDetail numberOfLines={2}>
                  {getString(`blog.emission-radio.description.${slug}`)}
                </TextDetail>
              </View>
            </OpacityTouchable>
          );
        }}
      />
    </View>
  );
}

/**
 * The sign's height of 64 with the card's padding of 12 above and below: 64 + 2 * 12 = 88. Change
 * them together.
 */
const HEIGHT = 88;

const styles = StyleSheet.create({
  // To the window's edges, over the list's margins.
  programmes: {marginHorizontal: -MARGIN, gap: 12},
  heading: {paddingHorizontal: MARGIN},
  programme: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: Corners.medium,
    backgroundColor: Colors.darkGrey,
  },
  sign: {width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: Corners.small},
  words: {flex: 1, gap: 3},
});
