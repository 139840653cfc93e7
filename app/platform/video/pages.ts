import type {VideoReport, VideoSource} from './types';

type Hosted = Extract<VideoSource, {host: string}>;

/** Each begins by itself and tells what happens, by the names of `VideoReport`. */
const players: Record<Hosted['host'], string> = {
  youtube: `
    const states = {0: 'ended', 1: 'playing', 2: 'paused'};
    window.onYouTubeIframeAPIReady = () => {
      const player = new YT.Player('player', {
        width: '100%', height: '100%', videoId: slug,
        playerVars: {autoplay: 1, playsinline: 1, rel: 0, start: Math.floor(from)},
        events: {
          onReady: () => {tell({state: 'ready'}); player.playVideo();},
          onStateChange: ({data}) => states[data] && tell({state: states[data], seconds: player.getCurrentTime()}),
          onError: () => tell({state: 'failed'}),
        },
      });
    };`,
  dailymotion: `
    window.onHostScript = async () => {
      const player = await dailymotion.createPlayer('player', {video: slug, params: {startTime: from}});
      const {VIDEO_PLAYING, VIDEO_PAUSE, VIDEO_END, PLAYER_ERROR} = dailymotion.events;
      const follow = (event, state) => player.on(event, ({videoTime}) => tell({state, seconds: videoTime}));
      follow(VIDEO_PLAYING, 'playing');
      follow(VIDEO_PAUSE, 'paused');
      follow(VIDEO_END, 'ended');
      follow(PLAYER_ERROR, 'failed');
      tell({state: 'ready'});
      player.play();
    };`,
};

/** What `frameScript` says. */
const SIZE = /^{"state":"(enlarged|reduced)"}$/;

/** An iPhone enlarges the video alone, and says so only in the frame of its host. This runs there, too. */
export const frameScript = `
  for (const [event, state] of Object.entries({webkitbeginfullscreen: 'enlarged', webkitendfullscreen: 'reduced'})) {
    addEventListener(event, () => top.postMessage(JSON.stringify({state}), '*'), true);
  }
  true;`;

/** A page with nothing but the video. */
export function pageOf({host, slug, script}: Hosted, from: number): string {
  // A text in a script must not end it.
  const safe = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
  const address = script.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
  return `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <style>html, body, #player {width: 100%; height: 100%; margin: 0; overflow: hidden; background: #000}</style>
    <div id="player"></div>
    <script>
      const app = window.ReactNativeWebView || {postMessage: text => parent.postMessage(text, '*')};
      const tell = report => app.postMessage(JSON.stringify(report));
      document.addEventListener('fullscreenchange', () =>
        tell({state: document.fullscreenElement ? 'enlarged' : 'reduced'}));
      addEventListener('message', ({data}) => ${SIZE}.test(data) && app.postMessage(data));
      const slug = ${safe(slug)}, from = ${safe(from)};
      ${players[host]}
    </script>
    <script src="${address}" onload="window.onHostScript?.()" onerror="tell({state: 'failed'})"></script>`;
}

const states = ['ready', 'playing', 'paused', 'ended', 'failed', 'enlarged', 'reduced'];

/** Reads a message of the video's page. Gives null for those that the host's script sends too. */
export function readReport(text: unknown): VideoReport | null {
  try {
    const report = JSON.parse(String(text));
    return states.includes(report?.state) ? report : null;
  } catch {
    return null;
  }
}
