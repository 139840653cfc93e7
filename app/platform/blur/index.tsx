import {BlurView} from 'expo-blur';
import {StyleSheet} from 'react-native';

/** Fills its parent and blurs what lies below. Android can't do so while the page scrolls. */
export const Blur = () => <BlurView intensity={40} tint="dark" style={StyleSheet.absoluteFill} />;
