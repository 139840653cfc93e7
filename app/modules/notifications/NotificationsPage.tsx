import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {EmptyState} from '#/app/components/ui/emptyState';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {useTopOnTabPress} from '#/app/components/ui/topOnTabPress';
import {TransitionView} from '#/app/components/ui/transition';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import type {Notification} from '#/sdk/members/types';
import {NotificationRow} from './NotificationRow';
import {useNotifications} from './useNotifications';

type Row = {id: string; title: string} | {id: number; notification: Notification; isLast: boolean};

const sectionOf = (title: string, notifications: readonly Notification[]): Row[] =>
  notifications.length === 0
    ? []
    : [
        {id: title, title},
        ...notifications.map((notification, index) => ({
          id: notification.id,
          notification,
          isLast: index === notifications.length - 1,
        })),
      ];

/** What concerns the member: answers, new episodes, friends, badges. Each leads to its place. */
export function NotificationsPage() {
  useHeader({title: getString('Router.notifications.title')});
  const list = useTopOnTabPress();
  const {listed, load, hasHidden, refresh, hide, drop, markAsRead} = useNotifications();
  const rows = [
    ...sectionOf(
      getString('Notifications.section.new'),
      listed.filter(({seen}) => !seen),
    ),
    ...sectionOf(
      getString('Notifications.section.old'),
      listed.filter(({seen}) => seen),
    ),
  ];
  return (
    <TLContainer>
      <List
        ref={list}
        data={rows}
        load={load}
        onRefresh={refresh}
        empty={<Nothing hasHidden={hasHidden} />}
        renderItem={(row, index) => (
          <TransitionView duration={150} delay={3 * index}>
            {'title' in row ? (
              <View style={styles.title}>
                <TextHeading role="heading">{row.title}</TextHeading>
              </View>
            ) : (
              <NotificationRow
                notification={row.notification}
                isLast={row.isLast}
                onPress={markAsRead}
                onHide={hide}
                onGone={drop}
              />
            )}
          </TransitionView>
        )}
        contentStyle={readableColumn}
      />
    </TLContainer>
  );
}

/** In some languages the sentence has two parts. */
const Nothing = ({hasHidden}: {hasHidden: boolean}) => (
  <EmptyState
    drawing={hasHidden ? 'happyBell' : 'sadBell'}
    title={[
      getString(hasHidden ? 'Notifications.noMore.emptyState' : 'Notifications.zero.emptyState'),
      getString('Notifications.emptyState2'),
    ]
      .join(' ')
      .trim()}
  />
);

const styles = StyleSheet.create({
  title: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: MARGIN,
    backgroundColor: Colors.darkGrey,
  },
});
