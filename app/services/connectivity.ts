import {type NetworkState, network} from '#/app/platform/network';
import {ApiSdk} from '#/sdk';
import {fetchOnline} from '#/sdk/core/http';
import {AppStateTracker} from './appState';
import {DeviceConfig} from './deviceConfig';
import {events} from './events';

let type = 'unknown';
let state: NetworkState | null = null;
let isBannerUp = false;
let publicAddress: string | null = null;
let isLearning = false;

function raiseBanner() {
  if (isBannerUp) return;
  isBannerUp = true;
  events.emit('showConnectionBanner');
}

function refreshLastPage() {
  const page = AppStateTracker.getLastPage();
  if (page === 'HomePage') events.emit('refreshHomeEvent');
  if (page === 'EpisodesListPage') events.emit('refreshEpisodesListEvent');
}

function follow(next: NetworkState) {
  if (!publicAddress && !isLearning) void learnPublicAddress(next);
  const previous = type;
  state = next;
  type = next.type;
  // First of all: a tab that refreshes while the client still thinks it is offline is refused.
  if (type !== previous) ApiSdk.setUserConnection({netinfo: type});

  if (type === 'none') return raiseBanner();
  // The first look may have raised the banner without a report of "none".
  if (!isBannerUp || (previous !== 'none' && !next.isConnected)) return;
  isBannerUp = false;
  events.emit('hideConnectionBanner');
  refreshLastPage();
}

/** An app opened without a connection may get no report at all. */
async function lookOnce() {
  const {type: found, isConnected, isInternetReachable} = await network.read();
  if (!state || isConnected || isInternetReachable || !['unknown', 'none'].includes(found)) return;
  state = {...state, type: 'none', isConnected, isInternetReachable};
  raiseBanner();
}

async function learnPublicAddress({ipAddress}: NetworkState) {
  isLearning = true;
  try {
    const answer = await fetchOnline(DeviceConfig.getIpEchoUrl());
    if (answer.ok) publicAddress = (await answer.text()).trim() || ipAddress;
  } catch {} // the next change of the network asks again
  isLearning = false;
}

/** Watches the connection: tells the client, shows the banner, and refreshes the open tab when it is back. */
export const ConnectivityMonitor = {
  initialize() {
    const unsubscribe = network.subscribe(follow);
    const firstLook = setTimeout(() => void lookOnce(), 3000);
    return () => {
      unsubscribe();
      clearTimeout(firstLook);
    };
  },
  getConnectionType: () => type,
  /** Whether there is a network, whatever lies behind it. */
  hasNetwork: () => state?.type !== 'none' && state?.isConnected !== false,
  /** After a failure: whether the way to the service is to blame for it. */
  isOffline: () => !ConnectivityMonitor.hasNetwork() || !ApiSdk.api.isAnswering(),
  /** The public IP address, or else the local one. */
  getIp: () => publicAddress ?? state?.ipAddress ?? null,
};
