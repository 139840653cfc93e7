import {useState} from 'react';
import {RadioDrawer} from '#/app/modules/home/RadioDrawer';
import {RatingDialog} from '#/app/modules/ratings/RatingDialog';
import {ProgressDialog} from '#/app/modules/shows/ProgressDialog';
import {AppStore} from '#/app/store';
import type {Show} from '#/sdk/shows/types';
import {ButtonStandard} from '../buttons';
import {showToast} from '../toast';
import {Section} from './Section';

const show = {
  id: 1,
  title: 'The Tidewater Ledger',
  seasons: 3,
  episodes: 25,
  seasons_details: [1, 2, 3].map(number => ({number, episodes: 10})),
} as unknown as Show;

const say = (...chosen: unknown[]) => showToast({text: JSON.stringify(chosen), duration: 2000});

const broadcasts = [1, 2, 3].map(id => ({
  id,
  date: `2026-03-0${id}T20:00:00`,
  link: '',
  title: {rendered: `What we watched in week ${id}`},
  excerpt: {rendered: ''},
  author: 1,
  categories: [],
  acf: {podcast_url: 'https://a.example/broadcast.mp3', podcast_title: id === 2 ? undefined : 'Sans spoiler'},
}));

function openRadio() {
  const payload = {categoryId: 1455, limit: 15, excludedIds: [], posts: broadcasts};
  void AppStore.dispatch({type: 'FETCH_WP_POSTS_WITH_CATEGORY', payload});
}

/** Dialogs that no screen opens yet. */
export function Dialogs() {
  const [open, setOpen] = useState<'progress' | 'note' | 'radio'>();
  const close = () => setOpen(undefined);
  return (
    <Section
      title="ProgressDialog, RatingDialog, RadioDrawer"
      file="modules/shows, modules/ratings, modules/home"
    >
      <ButtonStandard title="How far are you?" onPress={() => setOpen('progress')} />
      <ButtonStandard title="Rate, and say something" onPress={() => setOpen('note')} />
      <ButtonStandard
        title="Latest broadcasts"
        onPress={() => {
          openRadio();
          setOpen('radio');
        }}
      />
      {open === 'radio' && <RadioDrawer onClose={close} />}
      <ProgressDialog show={show} isOpen={open === 'progress'} onClose={close} />
      <RatingDialog
        isOpen={open === 'note'}
        title="Rate this episode"
        comment={{of: {kind: 'episode', id: 1}, publishText: 'Publish the comment on the episode’s page'}}
        onRate={say}
        onClose={close}
      />
    </Section>
  );
}
