/*
 * Lists subtitle files and downloads the one that is pressed. The files either come along with the
 * route, as for a single episode, or are fetched for the season named in `of`. Each row shows the
 * quality as bars, the language and a shortened file name. A download goes through the browser on
 * iOS and through `save` elsewhere.
 */
import {StyleSheet, View} from 'react-native';
import {ModalPage} from '#/app/components/ui/container';
import {Icon} from '#/app/components/ui/icon';
import {List} from '#/app/components/ui/list';
import {showToast} from '#/app/components/ui/toast';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {save} from '#/app/platform/files';
import {platformKind} from '#/app/platform/kind';
import {links} from '#/app/platform/links';
import type {ScreenProps} from '#/app/services/routes';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextSmall} from '#/app/theme/typography';
import type {Subtitle} from '#/sdk/subtitles/types';
import {shortFileName, sorted} from './subtitles';

/** Subtitle files to download. */
export function EpisodeSubtitlesListPage({route}: ScreenProps<'EpisodeSubtitlesListPage'>) {
  const {title = getString('EpisodesList.subtitles.title'), subtitles: given = [], of} = route.params;
  // Until the load has a result, the list shows what the route gave, which may be empty.
  const {result = given, ...load} = useLoad(async () => {
    // Given files are taken as they are, in the order of the sender. Without files and without
    // `of` there is nothing to ask for, and the list stays empty.
    if (given.length > 0 || !of) return given;
    const answer = await handle('subtitles').doFetchSeasonSubtitles(of);
    // Without an answer, that goes on to `useLoad` as it is, and nothing is sorted.
    return answer && sorted(answer.payload.subtitles);
  }, []);
  const {bottom} = useEdges();
  return (
    <ModalPage title={title} testID="EpisodeSubtitlesView">
      <List
        data={result}
        renderItem={drawRow}
        load={load}
        contentStyle={{...readableColumn, paddingBottom: bottom}}
      />
    </ModalPage>
  );
}

const drawRow = (subtitle: Subtitle) => <SubtitleRow {...subtitle} />;

function SubtitleRow(subtitle: Subtitle) {
  // Quality 5 lights three bars, 3 lights two, and whatever else lights one.
  const {file, language, quality} = subtitle;
  // The name is cut to fit the window, but a wide window counts only up to the column's greatest
  // width.
  const {width} = useWindow();
  return (
    <OpacityTouchable
      label={`${file}, ${language}`}
      onPress={() => void download(subtitle)}
      onLongPress={() => tellName(file)}
      style={styles.row}
    >
      <Quality level={quality === 5 ? 3 : quality === 3 ? 2 : 1} />
      <View style={styles.language}>
        <TextSmall font="medium" color={Colors.text} noResize>
          {language === 'VF' ? 'VF' : 'VO'}
        </TextSmall>
      </View>
      <TextBody numberOfLines={1} moreStyle={styles.name}>
        {shortFileName(file, Math.min(width, readableColumn.maxWidth))}
      </TextBody>
      <Icon name="download" size={18} color={Colors.greyText} />
    </OpacityTouchable>
  );
}

/** Up to three bars. */
const Quality = ({level}: {level: number}) => (
  <View style={styles.bars}>
    {[1, 2, 3].map(bar => (
      <View key={bar} style={[styles.bar, {height: 5 * bar}, bar <= level && styles.lit]} />
    ))}
  </View>
);

/**
 * Failures end in the alert below, so the press handler needn't wait for this or catch anything.
 */
async function download({url, file}: Subtitle) {
  try {
    if (!/^https?:\/\//i.test(url)) throw new Error('Subtitles come from the web alone.');
    // On iOS, the browser handles the download.
    if (platformKind === 'ios') await links.open(url);
    else if (await save(url, file)) {
      // Shown only if `save` resolves to something true; otherwise there is neither a toast nor an
      // alert.
      showToast({type: 'check', position: 'center'});
    }
  } catch {
    showAlert({
      title: getString('Modal.error.title'),
      message: getString('Modal.error.subtitle.message'),
      buttons: [{text: getString('Modal.error.retry.button'), style: 'cancel'}],
    });
  }
}

/**
 * The row may shorten the name, so a long press shows it in full.
 */
const tellName = (file: string) => showAlert(platformKind === 'ios' ? {title: file} : {message: file});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: MARGIN,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  bars: {flexDirection: 'row', alignItems: 'flex-end', gap: 2},
  bar: {width: 4, borderRadius: Corners.round, backgroundColor: Colors.raised},
  lit: {backgroundColor: Colors.navBar},
  language: {
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: Corners.small,
    backgroundColor: Colors.darkGrey,
  },
  name: {flex: 1},
});
