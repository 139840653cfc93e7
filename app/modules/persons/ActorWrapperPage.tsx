import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {List} from '#/app/components/ui/list';
import {PageBar} from '#/app/components/ui/pageBar';
import {useNamedGrid} from '#/app/components/ui/poster';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {getPerson} from '#/sdk/persons/selectors';
import {PictureBackdrop} from '../titles/PageBackdrop';
import {pictureOf, pictureOfWork} from './pictures';
import {TitleWithRole} from './TitlesSection';
import {titlesOf} from './titlesOf';

/** All that somebody made or played in. */
export function ActorWrapperPage({route}: ScreenProps<'ActorWrapperPage'>) {
  const {actor, title, mediaType} = route.params;
  const personId = Number(actor.person_id);
  const person = useSelector(state => getPerson(state, {personId}));
  const [isCached] = useState(person !== undefined);
  const load = useLoad(async () => isCached || handle('persons').doFetchPerson({personId}), [personId]);
  const {columns} = useNamedGrid();
  const {header, tabBar} = useEdges();
  const [isFaceless, setIsFaceless] = useState(false);
  const backdrop = (
    <PictureBackdrop
      picture={isFaceless ? pictureOfWork(person) : pictureOf(personId)}
      onFail={() => setIsFaceless(true)}
    />
  );
  return (
    <View style={styles.page}>
      {backdrop}
      <PageBar title={title} backdrop={backdrop} />
      <List
        data={person && titlesOf(person)[mediaType]}
        load={load}
        columns={columns}
        keyOf={({id, role}) => `${id} ${role}`}
        contentStyle={{paddingTop: header + MARGIN, paddingBottom: tabBar + MARGIN}}
        renderItem={own => (
          <View style={styles.cell}>
            <TitleWithRole kind={mediaType} own={own} />
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkBackground},
  cell: {marginLeft: MARGIN, marginBottom: 1.25 * MARGIN},
});
