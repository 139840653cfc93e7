/*
 * Opens two dialogs from two buttons. A single state names the open one, so they can't both be
 * open, and closing either clears it.
 */
import {useState} from 'react';
import {RatingDialog} from '#/app/modules/ratings/RatingDialog';
import {ProgressDialog} from '#/app/modules/shows/ProgressDialog';
import type {Show} from '#/sdk/shows/types';
import {ButtonStandard} from '../buttons';
import {showToast} from '../toast';
import {Section} from './Section';

/**
 * Holds just a few fields. The cast through `unknown` silences the compiler, so a dialog that
 * comes to read another field finds it undefined here.
 */
const show = {
  id: 1,
  title: 'The Tidewater Ledger',
  seasons: 3,
  episodes: 25,
  seasons_details: [1, 2, 3].map(number => ({number, episodes: 10})),
} as unknown as Show;

/**
 * Takes however many arguments `onRate` passes and shows them as one JSON array, in which an
 * undefined argument appears as null.
 */
const say = (...chosen: unknown[]) => showToast({text: JSON.stringify(chosen), duration: 2000});

/** Dialogs that no screen opens yet. */
export function Dialogs() {
  const [open, setOpen] = useState<'progress' | 'note'>();
  const close = () => setOpen(undefined);
  return (
    <Section title="ProgressDialog, RatingDialog" file="modules/shows, modules/ratings">
      <ButtonStandard title="How far are you?" onPress={() => setOpen('progress')} />
      <ButtonStandard title="Rate, and say something" onPress={() => setOpen('note')} />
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
