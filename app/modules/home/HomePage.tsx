import {StyleSheet, View} from 'react-native';
import {useHeader} from '#/app/components/ui/headers';
import {ToCome} from '#/app/components/ui/toCome';
import {useSelector} from '#/app/store';
import {bottomInset, tabBarSize} from '#/app/theme/layout';
import {Welcome} from '../auth/WelcomePage';

/** The first tab. Visitors are welcomed here; there is nothing for members yet. */
export function HomePage() {
  const isVisitor = useSelector(({user}) => user.token === false);
  useHeader({headerShown: !isVisitor});
  if (!isVisitor) return <ToCome name="HomePage" />;
  return (
    <View style={styles.aboveTabs}>
      <Welcome />
    </View>
  );
}

const styles = StyleSheet.create({aboveTabs: {flex: 1, paddingBottom: tabBarSize - bottomInset}});
