import {useEffect} from 'react';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getBlogAuthors, getBlogCategories} from '#/sdk/blog/selectors';

function load() {
  const state = AppStore.getState();
  if (getBlogAuthors(state).length === 0) void handle('blog').doFetchBlogAuthors();
  if (getBlogCategories(state).length === 0) void handle('blog').doFetchBlogCategories();
}

/** The authors and categories of the blog. They load with the home, or with the first page that a link opens. */
export function useBlogNames() {
  useEffect(load, []);
  return {authors: useSelector(getBlogAuthors), categories: useSelector(getBlogCategories)};
}
