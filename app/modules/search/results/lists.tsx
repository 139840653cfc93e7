/*
 * Lists the found persons or articles in full. Both lists hand their data and a function that
 * draws one item to `Rows`, which adds the sign-in card for visitors, the column width and the
 * ads. The rows themselves are the ones the overview uses.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {List} from '#/app/components/ui/list';
import {useSelector} from '#/app/store';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {AdBanner} from '../../ads';
import {SignInCard} from '../../auth/SignInCard';
import type {FoundArticle, FoundPerson} from '../engine/documents';
import {ArticleRow} from './ArticleRow';
import {PersonRow} from './PersonRow';

export const PersonsList = ({persons}: {persons: FoundPerson[]}) => (
  <Rows data={persons} draw={person => <PersonRow person={person} />} />
);

export const ArticlesList = ({articles}: {articles: FoundArticle[]}) => (
  <Rows data={articles} draw={article => <ArticleRow article={article} />} />
);

/** An ad follows every third row, six times. */
function Rows<T extends {id: number}>({data, draw}: {data: T[]; draw: (item: T) => ReactNode}) {
  // No token means a visitor. The ads below stand after the indexes 2, 5, 8, 11, 14 and 17, and
  // their targets run from Mobile_Pos5 (5 + 0) to Mobile_Pos10 (5 + 5).
  const isVisitor = useSelector(({user}) => !user.token);
  return (
    <List
      data={data}
      header={isVisitor && <SignInCard />}
      contentStyle={styles.list}
      renderItem={(item, index) => (
        <View style={[readableColumn, index === 0 && styles.first]}>
          {draw(item)}
          {index % 3 === 2 && index < 18 && (
            <AdBanner view="annuaire" target={`Mobile_Pos${5 + Math.floor(index / 3)}`} style={styles.ad} />
          )}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: {paddingBottom: MARGIN / 2},
  first: {marginTop: MARGIN / 2},
  ad: {marginTop: MARGIN, marginBottom: 8},
});
