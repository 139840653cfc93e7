import {AppStorage} from '#/app/services/storage';
import {getFullPosts} from '#/sdk/blog/selectors';
import type {Post} from '#/sdk/blog/types';
import {uniqueById} from '#/sdk/core/records';
import {AppStore} from '.';

/** How many letters of text are kept. An article has some 24,000. */
const MOST = 500_000;

const lengthOf = ({content}: Post) => content?.rendered.length ?? 0;

/** Stores the texts of the latest articles, so that they can be read without a connection. */
export function keepArticles() {
  const known = uniqueById([...getFullPosts(AppStore.getState()), ...AppStorage.articles.get()]);
  let left = MOST;
  const latest = known
    .sort((one, other) => other.date.localeCompare(one.date))
    .filter(post => {
      const isFitting = lengthOf(post) <= left;
      if (isFitting) left -= lengthOf(post);
      return isFitting;
    });
  AppStorage.articles.set(latest);
}

export const getKeptArticle = (postId: number) => AppStorage.articles.get().find(({id}) => id === postId);
