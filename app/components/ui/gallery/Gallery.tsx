/*
 * Runs the gallery as a small app of its own: it sets up the SDK, the store, the overlays and the
 * navigation that the samples need. Loading the module already has effects, since the SDK is
 * initialised and the text size is taken from the address before anything is drawn. `Gallery` then
 * supplies the wrappers, and `Pages` inside them keeps the name of the open page, draws one tab
 * for each name and shows the component that belongs to it.
 */
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {type ComponentType, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FilterNetflixSyncPage} from '#/app/modules/settings/FilterNetflixSyncPage';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {StoreProvider} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {setAccessibilityTextValue, TextName, useTextSize} from '#/app/theme/typography';
import {ApiSdk} from '#/sdk';
import {Overlays} from '../overlays';
import {OpacityTouchable} from '../touchable';
import {Buttons} from './Buttons';
import {Dialogs} from './Dialogs';
import {Filters} from './Filters';
import {Forms} from './Forms';
import {Headers} from './Headers';
import {Icons} from './Icons';
import {Keyboard} from './Keyboard';
import {Lists} from './Lists';
import {Notices} from './Notices';
import {Parallax} from './Parallax';
import {Pictures} from './Pictures';
import {PlainComments, PlainPage, PlainPosters, PlainTexts} from './Plain';
import {Player} from './Player';
import {Posters} from './Posters';
import {Signs} from './Signs';
import {Sliders} from './Sliders';
import {Surfaces} from './Surfaces';
import {SwipeRows} from './SwipeRows';
import {Texts} from './Texts';

/** Pages in a scroll view, and pages that scroll by themselves. */
const pages = {
  Texts,
  Surfaces,
  Icons,
  Buttons,
  Signs,
  Sliders,
  Forms,
  Filters,
  Headers,
  Notices,
  Dialogs,
  Player,
  Pictures,
};
/**
 * A page with a vertical list of its own belongs here, because a virtualized list inside a scroll
 * view of the same direction gets no bounded height and can't limit what it renders.
 */
const lists = {
  Lists,
  SwipeRows,
  Keyboard,
  Posters,
  Parallax,
  PlainPosters,
  PlainPage,
  PlainTexts,
  PlainComments,
};
/**
 * The order of the keys is the order of the tabs: first those of `pages`, then those of `lists`.
 * An entry added to either object gets its tab and its place in the `Page` type from here.
 */
const all = {...pages, ...lists};
type Page = keyof typeof all;

// The app, which isn't started, would do so.
ApiSdk.init({
  apiHost: DeviceConfig.getServerHost(),
  apiKey: DeviceConfig.getApiKey(),
  apiVersion: DeviceConfig.getApiVersion(),
});

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time and would lose its state.
 */
const Stack = createStackNavigator();

/**
 * Read once from the address of the web page, so later changes of the address don't reach it.
 */
const params = new URLSearchParams(globalThis.location.search);
// Without `text` in the address, `get` returns null and `Number(null)` passes 0. With `text=3` it
// passes 3.
setAccessibilityTextValue(Number(params.get('text')));

/** The page around several devices then opens it in all of them. */
function tellOthers(page: Page) {
  // When the page isn't in a frame, `window.top` is this same window, and the name only lands in
  // its own hash. Changing a hash doesn't reload the page.
  if (window.top) window.top.location.hash = page;
}

/**
 * The gallery of the UI kit. `/?gallery=Buttons&phone=android&text=3` opens one page, as on an Android phone, with the
 * largest text; `/gallery.html` shows it on several devices at once.
 */
export default function Gallery() {
  return (
    <StoreProvider>
      <Overlays>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{headerMode: 'float', headerShown: false}}>
            <Stack.Screen name="Gallery" component={Pages} />
            <Stack.Screen name="FilterNetflixSyncPage" component={FilterNetflixSyncPage as ComponentType} />
          </Stack.Navigator>
        </NavigationContainer>
      </Overlays>
    </StoreProvider>
  );
}

function Pages() {
  // `||` covers a missing and an empty parameter alike. Any other value has to be a key of `all`,
  // capitals included.
  const [page, setPage] = useState((params.get('gallery') || 'Texts') as Page);
  // The button that shows this step passes the next one, and -3 after 3, so that presses go round:
  // 2, 3, -3, -2.
  const step = useTextSize();
  // The capital letter matters, as JSX takes a lower-case tag for a built-in element. Another page
  // is another component type, so React drops the state of the page that is left.
  const Shown = all[page];
  function open(name: Page) {
    setPage(name);
    tellOthers(name);
  }
  return (
    <View style={styles.ground}>
      <View style={styles.bar}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
          {(Object.keys(all) as Page[]).map(name => (
            <OpacityTouchable key={name} label={name} onPress={() => open(name)}>
              <TextName color={name === page ? Colors.text : Colors.greyText} noResize>
                {name}
              </TextName>
            </OpacityTouchable>
          ))}
        </ScrollView>
        <OpacityTouchable
          label="Text size"
          onPress={() => setAccessibilityTextValue(step === 3 ? -3 : step + 1)}
        >
          <TextName font="regular" noResize>
            {`Aa ${step}`}
          </TextName>
        </OpacityTouchable>
      </View>
      {page in lists ? (
        <Shown />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <Shown />
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Pages that return a fragment put their sections directly into the scroll view's content, which
 * is why the `gap` of `page` separates them.
 */
const styles = StyleSheet.create({
  ground: {flex: 1, backgroundColor: Colors.darkBackground},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: MARGIN,
    gap: MARGIN,
    backgroundColor: Colors.tabBar,
  },
  tabs: {gap: MARGIN},
  page: {padding: MARGIN, gap: 28, paddingBottom: 80},
});
