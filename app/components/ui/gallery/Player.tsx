/*
 * Puts the audio player, its sleep timer, timed chapters and downloads behind plain buttons, along
 * with the radio drawer. What is playing isn't kept here: the hooks read it from the player's
 * modules, and the buttons call those modules, whose changes come back through the hooks. Local
 * state covers only whether the drawer is open and the track downloaded. The drawer gets its
 * broadcasts through the store, not through props.
 */
import {useState} from 'react';
import {RadioDrawer} from '#/app/modules/home/RadioDrawer';
import {displayPlayer} from '#/app/modules/player/displayPlayer';
import {downloads} from '#/app/modules/player/downloads';
import {nextSpeed, player, usePlayback} from '#/app/modules/player/player';
import {sleepAfter, useSleepTime} from '#/app/modules/player/sleepTimer';
import {useTimedEvent} from '#/app/modules/player/timedEvents';
import {AirPlayButton} from '#/app/platform/airPlay';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {events} from '#/app/services/events';
import {readableTimeDuration} from '#/app/services/format';
import {AppStore} from '#/app/store';
import {TextBody} from '#/app/theme/typography';
import {ButtonStandard} from '../buttons';
import {Slider} from '../slider';
import {Section} from './Section';

/**
 * Shaped like the posts that the store action carries. The second one has no `podcast_title`, to
 * show a broadcast without it. The `0` before the id in `date` fits only ids of one digit.
 */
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

/**
 * The first chapter ends at 4 and the next starts at 8, so a position such as 6 belongs to
 * neither. The second has no `end`.
 */
const chapters = [
  {id: 1, time: 0, end: 4, title: 'Once around the room'},
  {id: 2, time: 8, title: 'And back'},
];

/** What the player can do, and no screen asks for yet. */
export function Player() {
  const [isOpen, setIsOpen] = useState(false);
  const [isKept, setIsKept] = useState(false);
  // Selects the whole playback instead of a part, since the page shows nearly all of it, the
  // running time included.
  const {playing, speed, volume, currentTime} = usePlayback(playback => playback);
  const left = useSleepTime();
  const {event: chapter, isShown} = useTimedEvent(chapters, currentTime);
  // Made anew on each render, but with the same `uuid` and address, so the player and `downloads`
  // are given equal tracks each time.
  const track = {uuid: '1', title: 'A waltz', url: `${DeviceConfig.getRadioStreamHost()}/stream/waltz.wav`};
  function openDrawer() {
    const payload = {categoryId: 1455, limit: 15, excludedIds: [], posts: broadcasts};
    // Hands the posts to the store before the drawer is mounted. The result isn't awaited, which
    // `void` makes plain.
    void AppStore.dispatch({type: 'FETCH_WP_POSTS_WITH_CATEGORY', payload});
    setIsOpen(true);
  }
  async function keep() {
    if (isKept) downloads.remove(track);
    else await downloads.add(track);
    // Reached only once `add` has finished. If it rejects, the flag stays false and the button
    // still offers the download.
    setIsKept(!isKept);
  }
  // The drawer is mounted only while it is open, so each opening starts it afresh.
  return (
    <>
      <Section title="RadioDrawer" file="modules/home">
        <ButtonStandard title="Latest broadcasts" onPress={openDrawer} />
        {isOpen && <RadioDrawer onClose={() => setIsOpen(false)} />}
      </Section>
      <Section title="player, sleepAfter, useTimedEvent, downloads" file="modules/player">
        <TextBody>{`${readableTimeDuration(currentTime)}, ${left} seconds left to hear`}</TextBody>
        <TextBody>{isShown ? chapter?.title : 'Between two chapters'}</TextBody>
        <ButtonStandard
          title={playing ? 'Pause' : 'Play'}
          onPress={() => (playing ? player.pause() : displayPlayer(true, {...track, autoplay: true}))}
        />
        <ButtonStandard title={`Speed ${speed}`} onPress={() => player.setSpeed(nextSpeed(speed))} />
        <Slider label="Volume" value={volume} max={100} onChange={player.setVolume} thumbSize={24} />
        <ButtonStandard title="Sleep after 10 seconds" onPress={() => sleepAfter(10)} />
        <ButtonStandard title="Lose the connection" onPress={() => events.emit('lost_connection', true)} />
        <ButtonStandard
          title={isKept ? `Remove the download of ${downloads.getSize()} bytes` : 'Download'}
          onPress={keep}
        />
      </Section>
      <Section title="AirPlayButton" file="platform/airPlay">
        <AirPlayButton />
      </Section>
    </>
  );
}
