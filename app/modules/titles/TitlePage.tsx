import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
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
import {useTopOnTabPress} from '#/app/components/ui/topOnTabPress';
import {getString} from '#/app/i18n';
import {AdBannerStickyBottom, AdInterstitial, type AdView} from '#/app/modules/ads';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {sharePage} from '#/app/services/sharePage';
import {type Load, useLoad} from '#/app/store/useLoad';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {SectionTabs, TABS_HEIGHT} from './SectionTabs';

/** A part of a page that has a tab. Without a `tab` it has none. */
export interface PageSection<Name extends string> {
  name: Name;
  tab?: string;
  /** Has its tab from the beginning, also while it is empty. */
  isFixed?: boolean;
  /** Asks before the others, since it stands where the page opens. */
  isFirst?: boolean;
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
  /** False for those that the title can't have. */
  sections: readonly (PageSection<Name> | false)[];
  /** The web address to share. Without one it is the site's. */
  address?: string;
  /** The page as the ad network knows it. */
  ads?: AdView;
  /** It came from below, over the tabs. */
  isModal?: boolean;
}

/** How long the page waits for the next section's answer, before it shows those below as well. */
const LONGEST_WAIT = 4000;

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
  const {kind, id, load, isCached, actions, facts, cover, address, ads, isModal = false, ...frame} = props;
  const sections = props.sections.filter(section => section !== false);
  const [counts, setCounts] = useState<Partial<Record<Name, number>>>({});
  const [hasWaited, setHasWaited] = useState(false);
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
  if (load.state !== 'loading' && !hasAnswer) setHasAnswer(true);

  const firstUnknown = sections.findIndex(({name}) => counts[name] === undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each answer the wait begins anew, also on a slow connection
  useEffect(() => {
    if (!isCached || !hasAnswer) return;
    const timer = setTimeout(() => setHasWaited(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isCached, hasAnswer, firstUnknown]);

  const known = hasWaited || firstUnknown < 0 ? sections.length : firstUnknown;
  const page = useTopOnTabPress<ParallaxHandle<Name>>();
  const jump = (name: string) => page.current?.scrollToSection(name as Name);
  const tabs = useTabs(
    sections.filter(({name, tab, isFixed}) => tab && (isFixed || counts[name])),
    jump,
  );
  const areFirstKnown = sections.every(({name, isFirst}) => !isFirst || counts[name] !== undefined);
  const contents = sections.map(({name, isFirst = false, content}, index) => [
    name,
    <Section
      key={name}
      name={name}
      hasTurn={hasAnswer && (isFirst || areFirstKnown || hasWaited)}
      setCounts={setCounts}
    >
      <View style={index > known && styles.waiting}>{content}</View>
    </Section>,
  ]);

  return (
    <PageContext value={{isModal, jump}}>
      <ParallaxHeaderList
        {...frame}
        ref={page}
        name={`${kind}_${id}`}
        isModal={isModal}
        backdrop={hasRoom && props.backdrop}
        action={
          frame.action ?? {
            icon: 'share',
            label: getString('Modal.episode.rating.option3'),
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
              {!isCached && load.state === 'failed' ? (
                <FailedState again={load.again} />
              ) : (
                <View style={styles.tabs}>
                  {isCached && known === sections.length ? (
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
        sections={Object.fromEntries(isCached && hasRoom && !cover ? contents : [])}
        onDragEnd={tabs.onDragEnd}
        footer={<View style={{height: (isModal ? 0 : tabBar) + (hasAd ? 40 : 0)}} />}
      />
      {ads && (
        <AdBannerStickyBottom view={ads} style={isModal && styles.lowest} onAdLoaded={() => setHasAd(true)} />
      )}
      {ads && <AdInterstitial view={ads} />}
    </PageContext>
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

/** What the parts of a page know of it. */
const PageContext = createContext({isModal: false, jump: (_section: string) => {}});

/** Returns the function that brings a section of the page into view, by its name. */
export const useJump = () => use(PageContext).jump;

interface Surroundings {
  /** What stands above has its answers, so that this section may ask. */
  hasTurn: boolean;
  /** Tells the page how many items there are. */
  reportCount: (count: number) => void;
}
const SectionContext = createContext<Surroundings>({hasTurn: true, reportCount: () => undefined});

interface SectionProps<Name extends string> {
  name: Name;
  hasTurn: boolean;
  setCounts: Dispatch<SetStateAction<Partial<Record<Name, number>>>>;
  children: ReactNode;
}

function Section<Name extends string>({name, hasTurn, setCounts, children}: SectionProps<Name>) {
  const reportCount = (count: number) =>
    setCounts(previous => (previous[name] === count ? previous : {...previous, [name]: count}));
  return <SectionContext value={{hasTurn, reportCount}}>{children}</SectionContext>;
}

/**
 * In each section: asks for what it shows when the page has its own record, and tells the page how many items there are.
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
  const {hasTurn, reportCount} = use(SectionContext);
  const load = useLoad<T | true>(
    async () => (request ? (hasTurn ? request() : new Promise<never>(() => {})) : true),
    [...inputs, hasTurn],
  );
  const isKnown = count > 0 || load.state !== 'loading';
  // Before the page is drawn, so that what is cached already shows at once.
  useLayoutEffect(() => {
    if (isKnown) reportCount(count);
  }, [isKnown, count, reportCount]);
  return load;
}

/**
 * Opens what a section leads to. On a page that came from below it is missing: the other pages would open behind that one.
 */
export function useOpen(): ReturnType<typeof usePush> | undefined {
  const push = usePush();
  return use(PageContext).isModal ? undefined : push;
}

const styles = StyleSheet.create({
  page: {flex: 1},
  intro: {gap: 1.25 * MARGIN, paddingVertical: MARGIN},
  tabs: {height: TABS_HEIGHT, justifyContent: 'center'},
  waiting: {display: 'none'},
  lowest: {bottom: 0},
});
