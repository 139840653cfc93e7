import {StyleSheet, View} from 'react-native';
import {ImageMoviePoster, ImageShowPoster} from '#/app/components/ui/picture';
import {useNamedGrid} from '#/app/components/ui/poster';
import {TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import type {Routes} from '#/app/services/routes';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail} from '#/app/theme/typography';
import {useSection} from '../titles/TitlePage';
import type {OwnTitle, TitlesKind} from './titlesOf';

interface TitlesSectionProps {
  actor: Routes['ActorPage']['actor'];
  kind: TitlesKind;
  titles: readonly OwnTitle[];
}

/** A line of what somebody made or played in, and the way to all of it. */
export function TitlesSection({actor, kind, titles}: TitlesSectionProps) {
  const {columns} = useNamedGrid();
  const push = usePush();
  useSection(titles.length);
  if (titles.length === 0) return null;
  const title = {
    showrunner: getString('Show.showrunner.info.title'),
    shows: titleOf('Feed.show.type'),
    movies: titleOf('Feed.movie.type'),
  }[kind];
  return (
    <TitledSection
      title={title}
      onMore={titles.length > 3 ? () => push('ActorWrapperPage', {actor, title, mediaType: kind}) : undefined}
    >
      <View style={styles.line}>
        {titles.slice(0, columns).map(own => (
          <TitleWithRole key={`${own.id} ${own.role}`} kind={kind} own={own} />
        ))}
      </View>
    </TitledSection>
  );
}

export function TitleWithRole({kind, own: {id, title, role}}: {kind: TitlesKind; own: OwnTitle}) {
  const {width, height} = useNamedGrid();
  const push = usePush();
  const Poster = kind === 'movies' ? ImageMoviePoster : ImageShowPoster;
  function open() {
    if (kind === 'movies') push('MoviePagePage', {movieId: id, title});
    else push('ShowPagePage', {showId: id, title});
  }
  return (
    <OpacityTouchable
      label={[title, role].filter(Boolean).join(', ')}
      onPress={open}
      style={[styles.cell, {width}]}
    >
      <Poster id={id} title={title} width={width} height={height} style={styles.poster} />
      {role ? (
        <TextDetail textAlign="center" numberOfLines={3}>
          {role}
        </TextDetail>
      ) : null}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', gap: MARGIN, paddingHorizontal: MARGIN},
  cell: {gap: 8},
  poster: {borderRadius: Corners.medium},
});
