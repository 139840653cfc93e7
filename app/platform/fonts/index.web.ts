import {Asset} from 'expo-asset';

const files = {
  'Roboto-Light': require('@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf'),
  'Roboto-Regular': require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  'Roboto-Italic': require('@expo-google-fonts/roboto/400Regular_Italic/Roboto_400Regular_Italic.ttf'),
  'Roboto-Medium': require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  'Roboto-SemiBold': require('@expo-google-fonts/roboto/600SemiBold/Roboto_600SemiBold.ttf'),
  'Roboto-Bold': require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
  'Mulish-Light': require('@expo-google-fonts/mulish/300Light/Mulish_300Light.ttf'),
  'Mulish-LightItalic': require('@expo-google-fonts/mulish/300Light_Italic/Mulish_300Light_Italic.ttf'),
  'Mulish-Regular': require('@expo-google-fonts/mulish/400Regular/Mulish_400Regular.ttf'),
  'Mulish-Italic': require('@expo-google-fonts/mulish/400Regular_Italic/Mulish_400Regular_Italic.ttf'),
  'Mulish-Medium': require('@expo-google-fonts/mulish/500Medium/Mulish_500Medium.ttf'),
  'Mulish-SemiBold': require('@expo-google-fonts/mulish/600SemiBold/Mulish_600SemiBold.ttf'),
  'Mulish-Bold': require('@expo-google-fonts/mulish/700Bold/Mulish_700Bold.ttf'),
  'Montserrat-Regular': require('@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf'),
  'Montserrat-Medium': require('@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf'),
  'Montserrat-Bold': require('@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf'),
};

/** Names the fonts to the browser, which loads each when a text first uses it. */
export function loadFonts() {
  for (const [name, file] of Object.entries(files)) {
    globalThis.document?.fonts.add(new FontFace(name, `url(${Asset.fromModule(file).uri})`));
  }
}
