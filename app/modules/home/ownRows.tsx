import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {useOnAction} from '#/app/store/onAction';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {getUser} from '#/sdk/members/selectors';
import {AdBanner} from '../ads';
import {SignInCard} from '../auth/SignInCard';
import {PollItem} from '../polls/PollItem';
import {useRowPosts} from './blocks';
import {getHomeLanguage} from './language';
import {PostCard, PostPlaceholders} from './PostCard';
import {PostCarousel} from './PostCarousel';
import {keyOf, type OwnRow} from './rows';
import {SearchCard} from './SearchCard';
import {SectionTitle} from './SectionTitle';
import {TrendingTitles} from './TrendingCard';
import {WelcomeCard} from './WelcomeCard';

/** How each row looks that the home has by itself. */
export const ownRows: Record<OwnRow, () => React.ReactNode> = {
  search: SearchCard,
  welcome: WelcomeCard,
  signIn: () => (
    <View style={styles.signIn}>
      <SignInCard />
    </View>
  ),
  featured: Featured,
  poll: Poll,
  trending: TrendingTitles,
  news: News,
  firstAd: () => <Ad target="Mobile_Pos1" />,
  lastAd: () => <Ad target="Mobile_Pos2" />,
};

function Featured() {
  const posts = useRowPosts(keyOf('featured'));
  if (posts?.length === 0) return null;
  return (
    <PostCarousel title={getString('Blog.featured')} posts={posts} autoplay={DeviceConfig.isNormalBuild()} />
  );
}

function Poll() {
  const push = usePush();
  const [reloads, setReloads] = useState(0);
  useOnAction('FETCH_HOME_BLOCKS', () => setReloads(reloads + 1));
  return (
    <View style={styles.poll}>
      <SectionTitle
        title={getString('Poll.router.title')}
        index={1}
        onMore={() => push('PollListPage')}
        moreTitle={getString('Poll.more.title')}
      />
      <PollItem refresh={reloads} />
    </View>
  );
}

/** Without posts there is still the way to them. */
function News() {
  const posts = useRowPosts(keyOf('news'));
  const push = usePush();
  return (
    <View>
      <SectionTitle title={getString('Blog.featured')} index={0} />
      <View style={styles.news}>
        {posts ? (
          posts.slice(0, 2).map(post => <PostCard key={post.id} post={post} isShort />)
        ) : (
          <PostPlaceholders count={2} />
        )}
      </View>
      <ButtonStandard
        title={getString('See.more.news')}
        onPress={() => push('HomeDiscoverNewsPage', {lang: getHomeLanguage()})}
        style={styles.more}
      />
    </View>
  );
}

/** Long-time members see none. */
function Ad({target}: {target: string}) {
  const isShown = useSelector(
    state => !state.user.token || Number(getUser(state)?.id) >= DeviceConfig.getAdUserID(),
  );
  return isShown && <AdBanner view="home" target={target} style={styles.ad} />;
}

const styles = StyleSheet.create({
  signIn: {marginHorizontal: MARGIN, borderRadius: Corners.medium, overflow: 'hidden'},
  poll: {marginBottom: MARGIN},
  news: {flexDirection: 'row', flexWrap: 'wrap', gap: MARGIN, paddingHorizontal: MARGIN},
  more: {margin: MARGIN},
  ad: {marginVertical: MARGIN},
});
