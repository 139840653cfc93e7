import {StyleSheet, View} from 'react-native';
import {IconButton} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {MARGIN} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import {TimelineComments} from '../../comments/TimelineComments';

/** What readers say about an article. Members choose which comments come first. */
export function ArticleComments({id}: {id: number}) {
  const push = usePush();
  const isSignedIn = useSelector(({user}) => Boolean(user.token));
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <TextHeading role="heading">{getString('Router.comments.title')}</TextHeading>
        {isSignedIn && (
          <IconButton
            icon="sort"
            size={22}
            label={sentenceCase(getString('Filters.sort.title'))}
            onPress={() => push('FilterCommentsPage', {modal: true})}
          />
        )}
      </View>
      <TimelineComments of={{kind: 'article', id}} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {paddingVertical: 1.5 * MARGIN, gap: MARGIN},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
