import {LinkOpener} from '#/app/services/links';
import type {BlockProps} from './HomeBlock';
import {getArticleBase} from './pageViews';
import {SectionTitle} from './SectionTitle';

/** The way to a page of the blog that is no article. */
export const PageBlock = ({block: {title, slug = ''}, place}: BlockProps) => (
  <SectionTitle
    title={title}
    index={place}
    onMore={() => void LinkOpener.openURL(`${getArticleBase()}/${slug}`)}
  />
);
