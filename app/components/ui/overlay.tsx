import {NavigationContext} from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {onBack} from '#/app/platform/back';
import {keepDragsFromPressing} from '#/app/platform/drags';

keepDragsFromPressing();

interface Layer {
  id: string;
  content: ReactNode;
  /** The rest of the app can't be used meanwhile. */
  isModal: boolean;
  leave?: () => void;
}
interface Host {
  show(layer: Layer): void;
  hide(id: string): void;
}
const HostContext = createContext<Host | null>(null);

/**
 * Draws the app, and over it whatever asks for the whole window. All of it is one tree of views, so that it keeps its
 * order on every phone, and one sheet can open while another still slides away. The systems' own windows do neither.
 */
export function OverlayHost({children, top}: {children: ReactNode; top?: ReactNode}) {
  const [layers, setLayers] = useState<Layer[]>([]);
  const [host] = useState<Host>(() => ({
    show: layer =>
      setLayers(held =>
        held.some(({id}) => id === layer.id)
          ? held.map(other => (other.id === layer.id ? layer : other))
          : [...held, layer],
      ),
    hide: id => setLayers(held => held.filter(layer => layer.id !== id)),
  }));
  const isCovered = layers.some(({isModal}) => isModal);
  return (
    <GestureHandlerRootView style={styles.fill}>
      <HostContext value={host}>
        <View style={styles.fill} aria-hidden={isCovered}>
          {children}
        </View>
        {layers.map(({id, content, leave}) => (
          <View key={id} style={styles.layer} onAccessibilityEscape={leave}>
            {content}
          </View>
        ))}
      </HostContext>
      {top}
    </GestureHandlerRootView>
  );
}

interface OverlayProps {
  children: ReactNode;
  isModal?: boolean;
  /** Android's way back, VoiceOver's gesture for it, and Escape in a browser. */
  onBack?: () => void;
}

/** Its content lies over the whole app, wherever in the tree it is written. */
export function Overlay({children, isModal = true, onBack: leave}: OverlayProps) {
  const id = useId();
  const host = use(HostContext);
  const navigation = use(NavigationContext);

  // Before the screen is painted, so that what is shown here never lags behind its owner.
  useLayoutEffect(() => {
    const content = <NavigationContext value={navigation}>{children}</NavigationContext>;
    host?.show({id, content, isModal, leave});
  }, [host, id, navigation, children, isModal, leave]);
  useLayoutEffect(() => () => host?.hide(id), [host, id]);

  const goBack = useEffectEvent(() => leave?.());
  const takesBack = isModal && leave !== undefined;
  useEffect(() => (takesBack ? onBack(() => goBack()) : undefined), [takesBack]);
  // It belongs to its screen. A link or a message may open another one meanwhile.
  useEffect(() => navigation?.addListener('blur', () => goBack()), [navigation]);

  // A screen that is drawn alone, as tests do, shows it in its own place.
  return host ? null : <View style={styles.layer}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  layer: {position: 'absolute', inset: 0, pointerEvents: 'box-none'},
});
