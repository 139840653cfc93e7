import {StyleSheet} from 'react-native';
import {MARGIN} from '#/app/theme/layout';
import type {HomeBlock as Block} from '#/sdk/home/types';
import {AdBanner} from '../ads';
import {BannerBlock} from './BannerBlock';
import {PageBlock} from './PageBlock';
import {PostBlock} from './PostBlock';
import {PopularPostsBlock, PostsBlock} from './PostsBlock';
import {type BlockRow, keyOf} from './rows';
import {ShowsBlock} from './ShowsBlock';

export interface BlockProps {
  block: Block;
  /** Among the home's rows. Colours alternate by it. */
  place: number;
  /** What it has loaded is kept under it. */
  rowKey: string;
}

const MOST_ADS = 10;

/** A row of the home that the service composes. */
export function HomeBlock(row: BlockRow) {
  const Content = contentOf(row.block);
  const ad = row.place % 3 === 1 ? (row.place + 2) / 3 : undefined;
  return (
    <>
      <Content {...row} rowKey={keyOf(row)} />
      {ad && ad <= MOST_ADS && <AdBanner view="home" target={`Mobile_Pos${ad}`} style={styles.ad} />}
    </>
  );
}

function contentOf({type, endpoint}: Block) {
  if (type === 'post') return PostBlock;
  if (type === 'custom') return PageBlock;
  if (type !== 'meta') return PostsBlock;
  if (endpoint === 'popular_articles') return PopularPostsBlock;
  return endpoint === 'banner' ? BannerBlock : ShowsBlock;
}

const styles = StyleSheet.create({ad: {marginVertical: MARGIN}});
