import {AnalyticsService} from '#/app/services/analytics';
import {events} from '#/app/services/events';
import {restartApp} from '#/app/session/restart';
import {AppStore} from '#/app/store';
import {displayPlayer} from './displayPlayer';
import {downloads, fileNameOf} from './downloads';
import {nextSpeed, player} from './player';
import {sleepAfter} from './sleepTimer';
import {findFinalAddress} from './sound/finalAddress';

jest.mock('#/app/platform/restart');
jest.mock('./sound/finalAddress');

/** The browser's own, as far as the player asks it. */
class Sound extends EventTarget {
  src = '';
  paused = true;
  readyState = 4;
  currentTime = 0;
  duration = 240.6;
  removeAttribute() {
    this.src = '';
  }
  load() {
    this.paused = true;
    this.tell('canplay');
  }
  async play() {
    this.paused = false;
    this.tell('play');
  }
  pause() {
    this.paused = true;
    this.tell('pause');
  }
  tell(event: string) {
    this.dispatchEvent(new Event(event));
  }
}
const sound = new Sound();
Object.assign(globalThis, {
  Audio: jest.fn(() => sound),
  HTMLMediaElement: {HAVE_FUTURE_DATA: 3},
  navigator: {},
});

const podcast = (uuid: string) => ({uuid, title: `Number ${uuid}`, url: `https://a.b/${uuid}.mp3`});
const shown = () => AppStore.getState().player.data.uuid;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.runAllTimers());

test('of several screens that put in a track at once, the first and the last are heard', async () => {
  void displayPlayer(true, podcast('1'));
  jest.advanceTimersByTime(100);
  void displayPlayer(true, podcast('2'));
  jest.advanceTimersByTime(100);
  const last = displayPlayer(true, podcast('3'));
  expect(shown()).toBe('1');
  jest.advanceTimersByTime(499);
  expect(shown()).toBe('1');
  jest.advanceTimersByTime(1);
  await last;
  expect(shown()).toBe('3');
  expect(sound.src).toBe(podcast('3').url);
});

test('a stream that turns out to have moved doesn’t replace what was chosen meanwhile', async () => {
  let find = (_: string) => {};
  const found = new Promise<string>(resolve => (find = resolve));
  jest.mocked(findFinalAddress).mockReturnValue(found);
  void displayPlayer(true, podcast('4'));
  sound.tell('error');
  jest.advanceTimersByTime(1000);
  void displayPlayer(true, podcast('5'));
  find('https://elsewhere/4.mp3');
  await found;
  expect(sound.src).toBe(podcast('5').url);
  expect(player.getPlayback()).toMatchObject({track: {uuid: '5'}, loading: false});
});

test.each([
  ['a player that was closed', () => displayPlayer(false)],
  ['an app that restarts', () => restartApp()],
])('nothing can start the sound of %s', async (_, close) => {
  await displayPlayer(true, {...podcast('10'), autoplay: true});
  expect(sound).toMatchObject({src: podcast('10').url, paused: false});
  jest.advanceTimersByTime(1000);
  await close();
  expect(sound).toMatchObject({src: '', paused: true});
});

test('a podcast that can’t be loaded says so once the member wants to hear it', async () => {
  const said = jest.fn();
  const stop = events.on('add_toast', said);
  jest.mocked(findFinalAddress).mockResolvedValue(null);
  await displayPlayer(true, podcast('11'));
  sound.tell('error');
  await jest.advanceTimersByTimeAsync(1000);
  expect(said).not.toHaveBeenCalled();
  sound.load = () => sound.tell('error');
  player.play();
  await jest.advanceTimersByTimeAsync(1000);
  expect(said).toHaveBeenCalledWith(
    expect.objectContaining({text: expect.stringContaining('can’t be played')}),
  );
  expect(player.getPlayback()).toMatchObject({playing: false, loading: false});
  sound.load = Sound.prototype.load;
  stop();
});

test('the player pauses after the time that is left to hear, which a pause keeps', async () => {
  await displayPlayer(true, {...podcast('12'), autoplay: true});
  const hear = (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      jest.advanceTimersByTime(1000);
      sound.tell('canplay');
    }
  };
  sleepAfter(10);
  hear(6);
  events.emit('lost_connection', true);
  jest.advanceTimersByTime(60_000);
  player.play();
  hear(3);
  expect(sound.paused).toBe(false);
  hear(1);
  expect(sound.paused).toBe(true);
});

test('a podcast that was downloaded plays from the phone, as fast and loud as the one before', async () => {
  const track = {...podcast('13'), title: 'Épisode 12 - Finale', url: 'https://a.b/files/ep12.mp3'};
  expect(fileNameOf(track)).toBe('episode_12___finale_ep12_mp3.mp3');
  jest.spyOn(URL, 'createObjectURL').mockReturnValue('blob:13');
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('sound'));
  await downloads.add(track);
  expect(downloads.getSize()).toBe(5);
  player.setSpeed(nextSpeed(1.5));
  player.setVolume(40);
  await displayPlayer(true, track);
  expect(sound).toMatchObject({src: 'blob:13', defaultPlaybackRate: 2, volume: 0.4});
  jest.advanceTimersByTime(1000);
  downloads.remove(track);
  await displayPlayer(false);
  jest.advanceTimersByTime(1000);
  await displayPlayer(true, track);
  expect(sound.src).toBe(track.url);
});

test('the editors learn every 20 seconds how far a podcast is heard, and where it stopped', () => {
  const told = jest.spyOn(AnalyticsService, 'trackEvent');
  void displayPlayer(true, {...podcast('6'), autoplay: true});
  for (let second = 1; second <= 45; second++) {
    sound.currentTime = second;
    sound.tell('timeupdate');
    jest.advanceTimersByTime(1000);
  }
  player.pause();
  jest.advanceTimersByTime(60_000);
  const times = told.mock.calls.map(([name, label]) => `${name} ${/time=\d+/.exec(String(label))}`);
  expect(times).toEqual([
    'play_podcast null',
    ...['time=0', 'time=20', 'time=40', 'time=45'].map(time => `podcast_progress ${time}`),
  ]);
  expect(told).toHaveBeenLastCalledWith('podcast_progress', '6-Number_6-time=45-userId=anonymous');
});

test.each([
  [100, 100],
  [240, 0],
])('a podcast that was left at second %i of 240 begins at %i the next time', async (left, begins) => {
  await displayPlayer(true, podcast('7'));
  player.seekTo(left);
  jest.advanceTimersByTime(1000);
  await displayPlayer(true, podcast('8'));
  jest.advanceTimersByTime(1000);
  await displayPlayer(true, podcast('7'));
  expect(player.getPlayback()).toMatchObject({track: {uuid: '7'}, currentTime: begins});
});
