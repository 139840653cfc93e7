import {Hono} from 'hono';
import type {Env} from './env';

/**
 * The scripts that the hosts of videos give to other pages, and their stream. All play the radio's waltz to a still.
 */
export const videos = new Hono<Env>()
  .get('/youtube/iframe_api', ({var: {world}}) => script(show(`${world.host}/youtube/vi`) + YOUTUBE))
  .get('/dailymotion/libs/player.js', ({var: {world}}) =>
    script(show(`${world.host}/dailymotion/thumbnail/video`) + DAILYMOTION),
  )
  .get('/video/:slug/downloads/*', ({redirect}) => redirect('/stream/video.wav'));

const script = (text: string) => new Response(text, {headers: {'Content-Type': 'text/javascript'}});

const show = (pictures: string) => `
  function show(id, slug, from = 0) {
    const video = document.createElement('video');
    Object.assign(video, {
      controls: true,
      poster: '${pictures}/' + slug + '/hqdefault.jpg',
      src: '${new URL(pictures).origin}/stream/video.wav#t=' + from,
    });
    video.style = 'width: 100%; height: 100%';
    document.getElementById(id).replaceWith(video);
    return video;
  }`;

/** The owner of the video "refused" lets no other page show it. */
const YOUTUBE = `
  window.YT = {Player: function (id, {videoId, playerVars, events}) {
    const video = show(id, videoId, playerVars.start);
    for (const [data, event] of ['ended', 'playing', 'pause', 'waiting'].entries()) {
      video.addEventListener(event, () => events.onStateChange({data}));
    }
    this.getCurrentTime = () => video.currentTime;
    this.playVideo = () => video.play();
    setTimeout(() => (videoId === 'refused' ? events.onError({data: 150}) : events.onReady({target: this})));
  }};
  window.onYouTubeIframeAPIReady();`;

const DAILYMOTION = `
  window.dailymotion = {
    events: {VIDEO_PLAYING: 'playing', VIDEO_PAUSE: 'pause', VIDEO_END: 'ended', PLAYER_ERROR: 'error'},
    async createPlayer(id, {video: slug, params}) {
      const video = show(id, slug, params.startTime);
      return {
        on: (event, listener) => video.addEventListener(event, () => listener({videoTime: video.currentTime})),
        play: () => video.play(),
      };
    },
  };`;
