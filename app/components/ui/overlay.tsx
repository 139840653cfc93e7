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
import {Pressable, StyleSheet, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {getString, Words} from '#/app/i18n';
import {onBack} from '#/app/platform/back';
import {keepDragsFromPressing} from '#/app/platform/drags';
import {ErrorBoundary} from './errorBoundary';
import {useReadingStart} from './screenReader';

keepDragsFromPressing();

interface Layer {
  id: string;
  label: string;
  content: ReactNode;
  /** What lies below can't be used meanwhile. */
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
      setLayers(state =>
        state.some(({id}) => id === layer.id)
          ? state.map(other => (other.id === layer.id ? layer : other))
          : [...state, layer],
      ),
    hide: id => setLayers(state => state.filter(layer => layer.id !== id)),
  }));
  const highest = layers.findLastIndex(({isModal}) => isModal);
  return (
    <GestureHandlerRootView style={styles.fill}>
      <HostContext value={host}>
        <View style={styles.fill} {...(highest >= 0 && covered)}>
          {children}
        </View>
        {layers.map((layer, index) => (
          <ErrorBoundary
            key={layer.id}
            fallback={() => null}
            onError={() => {
              host.hide(layer.id);
              layer.leave?.();
            }}
          >
            <LayerView {...layer} isCovered={index < highest} />
          </ErrorBoundary>
        ))}
      </HostContext>
      {top}
    </GestureHandlerRootView>
  );
}

/** Neither a screen reader nor, in a browser, the keyboard gets there. */
const covered = {'aria-hidden': true, inert: true};

function LayerView({label, content, isModal, leave, isCovered}: Layer & {isCovered: boolean}) {
  const ground = useReadingStart(isModal);
  return (
    <View
      role={isModal ? 'dialog' : undefined}
      aria-label={isModal ? label : undefined}
      onAccessibilityEscape={leave}
      style={styles.layer}
      {...(isCovered && covered)}
    >
      {isModal && (
        <Pressable
          ref={ground}
          aria-label={label}
          accessibilityHint={leave && getString(Words.close)}
          onPress={leave}
          style={styles.ground}
        />
      )}
      {content}
    </View>
  );
}

let modals = 0;

/** Whether something lies over the whole app: a sheet, a dialog, a picture in full. */
export const isAppCovered = () => modals > 0;

function cover() {
  modals++;
  return () => void modals--;
}

interface OverlayProps {
  /** What a screen reader calls it, and says when it opens. */
  label: string;
  children: ReactNode;
  isModal?: boolean;
  /** A touch beside the content, Android's way back, VoiceOver's gesture for it, and Escape in a browser. */
  onBack?: () => void;
}

/** Lays its content over the whole app, wherever in the tree it is written. */
export function Overlay({label, children, isModal = true, onBack: leave}: OverlayProps) {
  const id = useId();
  const host = use(HostContext);
  const navigation = use(NavigationContext);

  // Before the screen is painted, so that what is shown here never lags behind its owner.
  useLayoutEffect(() => {
    const content = <NavigationContext value={navigation}>{children}</NavigationContext>;
    host?.show({id, label, content, isModal, leave});
  }, [host, id, label, navigation, children, isModal, leave]);
  useLayoutEffect(() => () => host?.hide(id), [host, id]);

  const goBack = useEffectEvent(() => leave?.());
  useEffect(() => (isModal ? onBack(() => goBack()) : undefined), [isModal]);
  useEffect(() => (isModal ? cover() : undefined), [isModal]);
  // It belongs to its screen. A link or a message may open another one meanwhile.
  useEffect(() => navigation?.addListener('blur', () => goBack()), [navigation]);

  // A screen that is drawn alone, as tests do, shows it in its own place.
  return host ? null : <View style={styles.layer}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  layer: {position: 'absolute', inset: 0, pointerEvents: 'box-none'},
  ground: {position: 'absolute', inset: 0, outlineWidth: 0},
});
