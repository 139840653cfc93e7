/*
 * Sends the start and the end of a track at once, while the player's frequent progress reports
 * only overwrite `latest`, which one shared timer sends at its own pace.
 */
import {AnalyticsService} from '#/app/services/analytics';
import {ApiSdk} from '#/sdk';
import type {PlayerTrack} from '../tracks';

const PACE = 20_000;

const labelOf = (...parts: (string | undefined)[]) =>
  parts.map(part => (part ?? '').replaceAll(' ', '_')).join('-');

const played = ({uuid, title, url}: PlayerTrack) => ({
  event: 'played a podcast',
  params: {trackId: uuid, trackTitle: title, trackUrl: url},
});

let latest: string | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Runs for the first report, then from its own timer. If nothing came since the last sending,
 * `timer` stays undefined and the next report goes out at once. Reports at 0, 1 and 2 seconds send
 * 0 immediately and 2 when the timer fires.
 */
function sendLatest() {
  timer = undefined;
  if (latest === undefined) return;
  AnalyticsService.trackEvent('podcast_progress', latest);
  latest = undefined;
  timer = setTimeout(sendLatest, PACE);
}

/** What the editors learn about their podcasts. */
export const Listening = {
  began: (track: PlayerTrack) =>
    AnalyticsService.trackEvent('play_podcast', labelOf(track.uuid, track.title, track.url), played(track)),
  ended: (track: PlayerTrack) =>
    AnalyticsService.trackEvent('podcast_end', labelOf(track.uuid, track.title), played(track)),
  /** At most every 20 seconds, and once more for where it stopped. */
  wentOn({uuid, title}: PlayerTrack, seconds: number) {
    const member = ApiSdk.user.userId || 'anonymous';
    latest = labelOf(uuid, title, `time=${Math.floor(seconds)}`, `userId=${member}`);
    if (timer === undefined) sendLatest();
  },
};
