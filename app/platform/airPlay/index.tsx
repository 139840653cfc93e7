import {VideoAirPlayButton} from 'expo-video';

const size = {width: 44, height: 44};

/** The system's button to choose where the sound is heard. Android has none. */
export const AirPlayButton = () => (
  <VideoAirPlayButton prioritizeVideoDevices={false} tint="white" style={size} />
);
