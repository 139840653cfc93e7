/*
 * Shows a photo at full width in a scroll view, under two veils that leave a frame of the wanted
 * proportions clear in the middle. Scrolling moves the photo behind the frame, and the position is
 * kept as a share from 0 (top of the photo) to 1 (bottom). On confirmation the overlay closes
 * first, then the photo is redrawn from that share and the new path is handed on.
 */
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {type Photo, redrawPhoto} from '#/app/platform/photos';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useEdges, useWindow} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import {ButtonStandard} from './buttons';
import {Overlay} from './overlay';
import {Picture} from './picture';

interface PhotoPartProps {
  /**
   * Must be higher in proportion than `size`, since only the surplus height can be scrolled.
   * `PhotoSheet` compares the two ratios before it renders this.
   */
  photo: Photo;
  /** Of the part, in pixels. */
  size: {width: number; height: number};
  /** What it is for. */
  label: string;
  onClose: () => void;
  /** Gets the part's local address. */
  onPick: (path: string) => void;
}

/** Lets the member move a photo up and down behind a frame, until the part that is wanted lies in it. */
export function PhotoPart({photo, size, label, onClose, onPick}: PhotoPartProps) {
  const window = useWindow();
  const {header, bottom} = useEdges();
  const width = Math.min(window.width, 600);
  // With a width of 390, a size of 300 × 200 gives a frame 260 high, and a photo of 3000 × 4000 is
  // drawn 520 high.
  const frame = Math.round((width * size.height) / size.width);
  const height = Math.round((width * photo.height) / photo.width);
  // In a window 844 high, that photo gets a view of 506 and edges of 123. The edges also pad the
  // content, so the scroll range is 520 + 2 × 123 − 506 = 260, which is `height - frame`.
  const view = Math.min(height, Math.round(window.height * 0.6));
  /** Above the frame and below it, where the photo shows through a veil. */
  const edge = (view - frame) / 2;

  const scroll = useRef<ScrollView>(null);
  // A ref, so that scrolling renders nothing anew. It starts at the middle, like the scroll view.
  const place = useRef(0.5);
  async function pick() {
    onClose();
    // Fails with a file that is no picture.
    const path = await redrawPhoto(photo, size, place.current).catch(() => null);
    if (path) onPick(path);
  }
  return (
    <Overlay label={label} onBack={onClose}>
      <View style={[styles.page, {paddingTop: header, paddingBottom: bottom + MARGIN}]}>
        <TextHeading textAlign="center">{label}</TextHeading>
        <View style={{width, height: view}}>
          <ScrollView
            ref={scroll}
            // It begins with the middle.
            onLayout={() => scroll.current?.scrollTo({y: (height - frame) / 2, animated: false})}
            onScroll={({nativeEvent}) => {
              const share = nativeEvent.contentOffset.y / (height - frame);
              // Overscroll can report offsets outside the range.
              place.current = Math.min(1, Math.max(0, share));
            }}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{paddingVertical: edge}}
            testID="PhotoPart"
          >
            <Picture source={photo.uri} width={width} height={height} />
          </ScrollView>
          <View style={[styles.veil, {top: 0, height: edge, borderBottomWidth: 1}]} />
          <View style={[styles.veil, {bottom: 0, height: edge, borderTopWidth: 1}]} />
        </View>
        <View style={styles.buttons}>
          <ButtonStandard
            title={getString('ActionSheet.cancel.action')}
            height={44}
            backgroundColor={Colors.raised}
            onPress={onClose}
            style={styles.button}
          />
          <ButtonStandard
            title={getString('Modal.ok.action')}
            height={44}
            backgroundColor={Colors.darkNavBar}
            onPress={pick}
            style={styles.button}
          />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: Colors.darkBackground,
  },
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderColor: Colors.outline,
    backgroundColor: Colors.veil,
    pointerEvents: 'none',
  },
  buttons: {flexDirection: 'row', gap: MARGIN, width: '100%', maxWidth: 400, paddingHorizontal: MARGIN},
  button: {flex: 1},
});
