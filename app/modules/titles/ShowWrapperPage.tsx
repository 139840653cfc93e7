/*
 * Shows one section of a title's page at full length, chosen by the route's mediaType. The page
 * draws backdrop and bar, and Content picks the list, thread or settings from the same params.
 * Comments lead back to this route: an opened comment pushes it with 'replies', the bar's button
 * with 'filter', so each step is a new entry to go back from.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {PageBar} from '#/app/components/ui/pageBar';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {CommentSettings} from '../comments/CommentSettings';
import {CommentsList} from '../comments/CommentsList';
import {CommentThread} from '../comments/CommentThread';
import {CastList, FriendsList, PhotosList, SimilarsList, VideosList} from './lists';
import {PageBackdrop} from './PageBackdrop';

/** All of what a section of a title's page shows in part, over the picture of that title. */
export function ShowWrapperPage({route}: ScreenProps<'ShowWrapperPage'>) {
  const {id, title, wrapperType, noBG, mediaType} = route.params;
  const push = usePush();
  // Is false with noBG. The bar gets the same value, so page and bar agree on whether there is a
  // picture.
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
      <PageBar title={title} backdrop={backdrop} action={mediaType === 'comments' ? filter : undefined} />
      <Content {...route.params} />
    </View>
  );
}

function Content(params: ScreenProps<'ShowWrapperPage'>['route']['params']) {
  const {id, wrapperType: kind} = params;
  const push = usePush();
  // The id stays that of the title, while mediaData.id is the comment whose thread opens.
  const openComment = (commentId: number) =>
    push('ShowWrapperPage', {
      id,
      wrapperType: kind,
      mediaType: 'replies',
      mediaData: {id: commentId},
      title: getString('Comments.answer.title'),
    });
  // Switches on params.mediaType itself, so that each case narrows params.mediaData to what its
  // list needs.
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
      // SimilarsList takes shows and movies. An episode gets an empty page below the bar.
      return kind === 'episode' ? null : <SimilarsList of={{kind, id}} />;
    case 'comments':
      return (
        <TLContainer>
          <CommentsList of={{kind, id}} onOpen={openComment} />
        </TLContainer>
      );
    case 'replies':
      return (
        <TLContainer>
          <CommentThread commentId={params.mediaData.id} hidesSpoiler={params.mediaData.hideSpoiler} />
        </TLContainer>
      );
    case 'filter':
      return (
        <TLContainer>
          <ScrollView contentContainerStyle={styles.settings}>
            <CommentSettings of={{kind, id}} />
          </ScrollView>
        </TLContainer>
      );
  }
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkBackground},
  settings: {...readableColumn, paddingVertical: MARGIN / 2},
});
