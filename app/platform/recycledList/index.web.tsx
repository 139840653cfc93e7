/** In a browser, rows that are used again are four times slower to draw than new ones. */
export {FlatList as RecycledList} from 'react-native';
