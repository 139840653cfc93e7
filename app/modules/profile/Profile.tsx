import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {signedPicture} from '#/app/services/pictures';
import type {Routes} from '#/app/services/routes';
import {useMyId, useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {updateUserInfos} from '#/app/store/reloads';
import {orGone, useLoad} from '#/app/store/useLoad';
import {MARGIN} from '#/app/theme/layout';
import {getMember} from '#/sdk/members/selectors';
import type {CachedMember} from '#/sdk/members/types';
import {TitlePage} from '../titles/TitlePage';
import {AccountTitle} from './AccountTitle';
import {ActivitySection} from './ActivitySection';
import {CommentsSection} from './CommentsSection';
import {Figures} from './Figures';
import {Hidden} from './Hidden';
import {MemberActions} from './MemberActions';
import {MemberBackdrop} from './MemberBackdrop';
import {MemberHeader} from './MemberHeader';
import {MemberOptions, shareMember} from './MemberOptions';
import {PictureSheet, usePictures} from './pictures';
import {StatisticsSection} from './StatisticsSection';
import {FriendsStrip, ServicesStrip} from './strips';
import {TitlesSection} from './TitlesSection';

interface ProfileProps extends Pick<Routes['MemberPage'], 'title' | 'isBlocked'> {
  userId: number;
  /** The first page of its tab, with nothing to go back to. */
  isTab?: boolean;
}

/** A member's page. On their own one, members change their pictures and accounts. */
export function Profile({userId, title = '', isBlocked: wasBlocked = false, isTab = false}: ProfileProps) {
  const isMainUser = useMyId() === userId;
  const cached = useSelector(state => getMember(state, {memberId: userId}));
  const member: CachedMember = {...cached, id: userId, login: cached?.login || title};
  const load = useLoad(async () => {
    if (!isMainUser) return orGone(attempt('members').doFetchMember({memberId: userId}));
    // The app keeps the own record up to date, once there is one.
    return cached?.stats !== undefined || updateUserInfos();
  }, [userId, isMainUser]);
  const push = usePush();
  const pictures = usePictures(member);
  const [areOptionsOpen, setAreOptionsOpen] = useState(false);

  const isBlocked = !isMainUser && (cached?.is_blocked || (cached?.in_account === undefined && wasBlocked));
  // Private members show themselves to friends.
  const isPrivate = cached?.is_hidden || (cached?.is_private && cached.in_account === false);
  const isHidden = isBlocked || (!isMainUser && isPrivate === true);
  /** Until the service has answered, there may be no such member. */
  const isFound = isMainUser || isHidden || cached?.in_account !== undefined;
  const isKnown = isFound && (cached?.stats !== undefined || load.state === 'ready');
  const of = {userId, isMainUser};
  const actions = isFound && (
    <MemberActions member={member} {...{isMainUser, isBlocked, isHidden, pictures}} />
  );
  const banner = cached?.profile_banner || cached?.avatar;
  return (
    <>
      <TitlePage
        kind="member"
        id={userId}
        title={member.login}
        heading={isMainUser && <AccountTitle login={member.login} />}
        load={load}
        isCached={isKnown && !isHidden}
        picture={(width, height) =>
          pictures.picked.banner ?? (banner && signedPicture(banner, width, height))
        }
        isBlurred={!pictures.picked.banner && !cached?.profile_banner}
        isShaded
        isLow
        backdrop={<MemberBackdrop userId={userId} picked={pictures.picked.banner} />}
        start={
          isTab
            ? {
                icon: 'settings',
                label: getString('Router.settings.title'),
                onPress: () => push('FilterProfilePage'),
              }
            : undefined
        }
        action={
          isMainUser
            ? {
                icon: 'share',
                label: getString('Modal.profile.share.title'),
                onPress: () => shareMember(member.login),
              }
            : isFound && {
                icon: 'options',
                label: getString('Show.options'),
                onPress: () => setAreOptionsOpen(true),
              }
        }
        header={<MemberHeader member={member} {...{isMainUser, isFound, isHidden, pictures}} />}
        cover={
          isHidden && (
            <View style={styles.hidden}>
              {actions}
              <Hidden login={member.login} isBlocked={isBlocked} />
            </View>
          )
        }
        actions={actions}
        facts={
          isKnown && (
            <>
              <Figures member={member} />
              <View>
                <FriendsStrip {...of} />
                <ServicesStrip {...of} />
              </View>
            </>
          )
        }
        sections={[
          {
            name: 'stats',
            tab: getString('Profile.summary.stats'),
            isFixed: true,
            content: <StatisticsSection {...of} />,
          },
          {
            name: 'shows',
            tab: titleOf('Feed.show.type'),
            isFixed: true,
            content: <TitlesSection {...of} type="shows" />,
          },
          {
            name: 'movies',
            tab: titleOf('Feed.movie.type'),
            isFixed: true,
            content: <TitlesSection {...of} type="movies" />,
          },
          {
            name: 'comments',
            tab: getString('Router.comments.title'),
            isFixed: true,
            content: <CommentsSection {...of} />,
          },
          {
            name: 'feed',
            tab: getString('Profile.summary.activities'),
            isFixed: true,
            content: <ActivitySection {...of} />,
          },
        ]}
      />
      <PictureSheet member={member} pictures={pictures} />
      <MemberOptions
        member={member}
        isBlocked={isBlocked}
        isPrivate={cached?.is_private === true}
        isOpen={areOptionsOpen}
        onClose={() => setAreOptionsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({hidden: {paddingTop: MARGIN}});
