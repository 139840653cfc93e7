import {
  createContext,
  type ReactNode,
  startTransition,
  use,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeInDown, FadeInRight} from 'react-native-reanimated';
import {FailedState} from '#/app/components/ui/emptyState';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import type {PageBarProps} from '#/app/components/ui/pageBar';
import {type ParallaxHandle, ParallaxHeaderList} from '#/app/components/ui/parallax';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {LastSection} from '#/app/components/ui/titledSection';
import {useTopOnTabPress} from '#/app/components/ui/topOnTabPress';
import {getString, Words} from '#/app/i18n';
import {AdBannerStickyBottom, AdInterstitial, type AdView} from '#/app/modules/ads';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {OverTabs} from '#/app/services/navigation';
import {sharePage} from '#/app/services/sharePage';
import {type Load, useLoad} from '#/app/store/useLoad';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {SectionTabs, TABS_HEIGHT} from './SectionTabs';
import {type Sections, useSections} from './useSections';

/** A part of a page that has a tab. Without a `tab` it has none. */
export interface PageSection<Name extends string> {
  name: Name;
  tab?: string;
  /** Has its tab from the beginning, also while it is empty. */
  isFixed?: boolean;
  /** Calls `useSection`. */
  content: ReactNode;
}

interface TitlePageProps<Name extends string> extends Pick<PageBarProps, 'heading' | 'start' | 'action'> {
  /** With the id it names the event that tells when the page is scrolled: `NavBarListener_show_12`. */
  kind: 'show' | 'season' | 'episode' | 'movie' | 'actor' | 'member';
  id: number;
  /** Stands in the bar. */
  title: string;
  /** In another language. */
  otherTitle?: string;
  /** Of the page's own record. */
  load: Load;
  /** Whether the store has the whole record. Until then only header, actions and facts show, with what is known. */
  isCached: boolean;
  /** Returns the address of the picture in a size. */
  picture: (width: number, height: number) => string | null | undefined;
  isBlurred?: boolean;
  /** For much text on the picture. */
  isShaded?: boolean;
  /** People and members have a lower one. */
  isLow?: boolean;
  /** Behind the whole page: a `PageBackdrop`. */
  backdrop: ReactNode;
  /** On the picture. */
  header: ReactNode;
  /** Below the picture: what the member can do. */
  actions?: ReactNode;
  /** Below the actions: an ad, what there is to know. */
  facts: ReactNode;
  /** In place of all that stands below the picture, which doesn't exist meanwhile. */
  cover?: ReactNode;
  /** Its sections need no record to ask: they do so together with the page. */
  asksAtOnce?: boolean;
  /** False for those that the title can't have. */
  sections: readonly (PageSection<Name> | false)[];
  /** The web address to share. Without one it is the site's. */
  address?: string;
  /** The page as the ad network knows it. */
  ads?: AdView;
  /** It came from below, over the tabs. */
  isModal?: boolean;
}

/**
 * The frame of every page about a title or a person: the picture with the header on it, the bar that comes with the
 * scroll, the actions, the facts, the tabs, and the sections.
 *
 *     <TitlePage
 *       kind="movie"
 *       id={movieId}
 *       title={title}
 *       load={useLoad(() => fetchMovie(movieId), [movieId])}
 *       isCached={movie.description !== undefined}
 *       picture={(width, height) => getMoviePictureUrl(movieId, width, height)}
 *       backdrop={<PageBackdrop kind="movie" id={movieId} />}
 *       header={<MovieHeader movieId={movieId} />}
 *       actions={<MovieActions movieId={movieId} />}
 *       facts={<MovieDetails movieId={movieId} />}
 *       sections={[
 *         {name: 'comments', tab: getString('Router.comments.title'), isFixed: true, content: <CommentsSection … />},
 *         {name: 'actors', tab: getString('Show.actors'), content: <CharactersSection … />},
 *       ]}
 *     />
 *
 * Each section says by `useSection` how many items it has. Those with items have a tab, and each one shows when those
 * above it are known, so that nothing moves while they arrive. Give the screen a `key` of its id: another title is
 * another page.
 */
export function TitlePage<Name extends string>(props: TitlePageProps<Name>) {
  const {kind, id, load, isCached, actions, facts, cover, asksAtOnce, address, ads, ...rest} = props;
  const {isModal = false, ...frame} = rest;
  const sections = props.sections.filter(section => section !== false);
  /** A page that is known comes in as a whole, with its card. */
  const [wasCached] = useState(isCached);
  /** Picture, title and actions come first. All else waits for the frame that shows them. */
  const [hasRoom, setHasRoom] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => startTransition(() => setHasRoom(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  const [hasAd, setHasAd] = useState(false);
  const {tabBar} = useEdges();
  const [hasAnswer, setHasAnswer] = useState(false);
  if (load.state === 'ready' && !hasAnswer) setHasAnswer(true);
  /** An answer is a record, whatever the service leaves out. */
  const hasRecord = isCached || hasAnswer;
  const hasFailed = !hasRecord && load.state === 'failed';

  const {counts, setCounts, shown, areAllKnown} = useSections(
    sections.map(({name}) => name),
    hasRecord,
  );
  const mayAsk = (hasRecord || asksAtOnce) && !hasFailed && !cover;
  const page = useTopOnTabPress<ParallaxHandle<Name>>();
  const jump = (name: string) => page.current?.scrollToSection(name as Name);
  const tabs = useTabs(
    sections.filter(({name, tab, isFixed}) => tab && (isFixed || counts[name])),
    jump,
  );
  const last = sections.findLastIndex(({name, isFixed}) => isFixed || counts[name] !== 0);
  const contents = sections.map(({name, content}, index) => [
    name,
    <Section key={name} name={name} setCounts={setCounts}>
      <LastSection value={index === last}>
        <View style={index >= shown && styles.waiting}>{content}</View>
      </LastSection>
    </Section>,
  ]);

  return (
    <OverTabs value={isModal}>
      <JumpContext value={jump}>
        <ParallaxHeaderList
          {...frame}
          ref={page}
          name={`${kind}_${id}`}
          isModal={isModal}
          backdrop={hasRoom && props.backdrop}
          action={
            frame.action ?? {
              icon: 'share',
              label: getString(Words.share),
              onPress: () => sharePage(address),
            }
          }
          header={
            <AnimatedEntryView entering={wasCached ? undefined : headerArrival} style={styles.page}>
              {props.header}
            </AnimatedEntryView>
          }
          intro={
            cover || (
              <>
                <AnimatedEntryView entering={wasCached ? undefined : introArrival} style={styles.intro}>
                  {actions}
                  {hasRoom && facts}
                </AnimatedEntryView>
                {hasFailed ? (
                  <FailedState {...load} />
                ) : (
                  <View style={styles.tabs}>
                    {areAllKnown ? (
                      <AnimatedEntryView entering={tabsArrival}>
                        <SectionTabs {...tabs} />
                      </AnimatedEntryView>
                    ) : (
                      hasRoom && <ActivitySpinner />
                    )}
                  </View>
                )}
              </>
            )
          }
          sections={Object.fromEntries(hasRoom && mayAsk ? contents : [])}
          onDragEnd={tabs.onDragEnd}
          footer={<View style={{height: 1.5 * MARGIN + (isModal ? 0 : tabBar) + (hasAd ? 40 : 0)}} />}
        />
        {ads && (
          <AdBannerStickyBottom
            view={ads}
            style={isModal && styles.lowest}
            onAdLoaded={() => setHasAd(true)}
          />
        )}
        {ads && <AdInterstitial view={ads} />}
      </JumpContext>
    </OverTabs>
  );
}

const headerArrival = FadeInRight.duration(250).delay(250);
const introArrival = FadeInDown.duration(250).delay(350);
const tabsArrival = FadeInDown.duration(200);

const isTablet = DeviceConfig.isTablet();

/** A chosen tab stays selected until the member scrolls by hand. On tablets it returns by itself. */
function useTabs<Name extends string>(tabs: PageSection<Name>[], scrollTo: (name: Name) => void) {
  const [chosen, setChosen] = useState<Name>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  function leaveIn(pause: number) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setChosen(undefined), pause);
  }
  return {
    titles: tabs.map(({tab = ''}) => tab),
    selected: Math.max(
      0,
      tabs.findIndex(({name}) => name === chosen),
    ),
    onSelect(index: number) {
      const tab = tabs[index];
      if (!tab || index === 0) return;
      clearTimeout(timer.current);
      setChosen(tab.name);
      scrollTo(tab.name);
      if (isTablet) leaveIn(500);
    },
    onDragEnd() {
      if (chosen && !isTablet) leaveIn(100);
    },
  };
}

const JumpContext = createContext((_section: string) => {});

/** Returns the function that brings a section of the page into view, by its name. */
export const useJump = () => use(JumpContext);

/** Tells the page how many items a section has. */
const CountContext = createContext((_count: number) => {});

interface SectionProps<Name extends string> extends Pick<Sections<Name>, 'setCounts'> {
  name: Name;
  children: ReactNode;
}

function Section<Name extends string>({name, setCounts, children}: SectionProps<Name>) {
  const reportCount = (count: number) =>
    setCounts(previous => (previous[name] === count ? previous : {...previous, [name]: count}));
  return <CountContext value={reportCount}>{children}</CountContext>;
}

/**
 * In each section: asks for what it shows, and tells the page how many items there are.
 * A section that has them already needs no request, or asks again and shows what it has meanwhile.
 *
 *     const videos = useSelector(state => getVideos(state, {showId})) ?? NO_RECORDS;
 *     useSection(videos.length, [showId], videos.length === 0 && (() => handle('shows').doFetchShowVideos({showId})));
 *     if (videos.length === 0) return null;
 */
export function useSection<T>(
  count: number,
  inputs: readonly (string | number)[] = [],
  request: (() => Promise<T | undefined>) | false = false,
) {
  const reportCount = use(CountContext);
  const load = useLoad<T | true>(async () => (request ? request() : true), inputs);
  const isKnown = count > 0 || load.state !== 'loading';
  // Before the page is drawn, so that what is cached already shows at once.
  useLayoutEffect(() => {
    if (isKnown) reportCount(count);
  }, [isKnown, count, reportCount]);
  return load;
}

const styles = StyleSheet.create({
  page: {flex: 1},
  intro: {gap: 1.25 * MARGIN, paddingVertical: MARGIN},
  tabs: {height: TABS_HEIGHT, justifyContent: 'center'},
  waiting: {display: 'none'},
  lowest: {bottom: 0},
});
