import {StyleSheet, View} from 'react-native';
import {PageBar} from '#/app/components/ui/pageBar';
import {ToCome} from '#/app/components/ui/toCome';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {Colors} from '#/app/theme/colors';
import {CastList, FriendsList, PhotosList, SimilarsList, VideosList} from './lists';
import {PageBackdrop} from './PageBackdrop';

/** All of what a section of a title's page shows in part, over the picture of that title. */
export function ShowWrapperPage({route}: ScreenProps<'ShowWrapperPage'>) {
  const {id, title, wrapperType, noBG, mediaType} = route.params;
  const push = usePush();
  const backdrop = !noBG && <PageBackdrop kind={wrapperType} id={id} />;
  const filter = {
    icon: 'filter',
    label: getString('Filters.sort.title'),
    onPress: () =>
      push('ShowWrapperPage', {
        id,
        wrapperType,
        mediaType: 'filter',
        title: getString('Router.comments.title'),
      }),
  } as const;
  return (
    <View style={styles.page}>
      {backdrop}
      <Content {...route.params} />
      <PageBar title={title} backdrop={backdrop} action={mediaType === 'comments' ? filter : undefined} />
    </View>
  );
}

function Content(params: ScreenProps<'ShowWrapperPage'>['route']['params']) {
  const {id, wrapperType: kind} = params;
  switch (params.mediaType) {
    case 'friends':
      return <FriendsList {...params.mediaData} />;
    case 'characters':
      return <CastList of={{kind, id}} />;
    case 'videos':
      return <VideosList {...params.mediaData} />;
    case 'photos':
      return <PhotosList showId={id} />;
    case 'similars':
      return kind === 'episode' ? null : <SimilarsList of={{kind, id}} />;
    default:
      // The lists of comments come with the screens for comments.
      return <ToCome name={params.mediaType} />;
  }
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.darkBackground}});
