/*
 * Opens the app's screens one by one and checks that each shows a new heading, has no covered
 * button and reports no crash. The list comes from the router's own table, split into those of the
 * first run and the rest, so a new screen joins without a change here unless it needs params.
 * `visit` marks the old headings, navigates and hands over to `look`, which polls inside the page.
 * The marks in the DOM are what tells a new screen from the one before it.
 */
import type {Page} from '@playwright/test';
import {type ScreenName, screens, tabNames, tabs} from '#/app/routers/screens';
import type {RouteName, Routes} from '#/app/services/routes';
import {expect, test} from './test';

/**
 * Drops the routes whose params may be undefined by mapping their keys to `never`. Intersected
 * with `Partial<Routes>` below, it makes the compiler demand an entry for a route that needs
 * params and merely allow one for the others.
 */
type Needed = {[R in RouteName as undefined extends Routes[R] ? never : R]: Routes[R]};
/** Of all screens that need some, and of those that get their title or their bar by them. */
const params: Needed & Partial<Routes> = {
  ShowPagePage: {showId: 1},
  ShowModalPagePage: {showId: 1, modal: true},
  SeasonPagePage: {showId: 1},
  EpisodePagePage: {id: 1},
  MoviePagePage: {movieId: 1},
  ShowWrapperPage: {id: 1, wrapperType: 'show', title: 'The Tidewater Ledger', mediaType: 'characters'},
  ActorPage: {actor: {person_id: 1, name: 'Somebody'}},
  ActorWrapperPage: {actor: {person_id: 1}, title: 'Somebody', mediaType: 'shows'},
  MemberPage: {userId: 102},
  MemberWrapperPage: {userId: 102, mediaType: 'friends'},
  BadgeListPage: {userId: 101},
  FavoriteListPage: {isMainUser: true, type: 'show'},
  HistoryListPage: {isMainUser: true},
  SearchFriendListPage: {isMainUser: true},
  CommentsListPage: {id: 1},
  CommentItemPage: {id: 1},
  FilterCommentsPage: {modal: true},
  AddReviewPage: {type: 'show', id: 1},
  TimelineSinglePage: {eventId: 1},
  PollSinglePage: {pollId: 1},
  DiscoverPlatformsShowsPage: {title: 'Lanterna'},
  HomeWPPostPage: {refId: 14958},
  HomeWPCategoryPostsPage: {categoryId: 1, title: 'News'},
  EpisodeSubtitlesListPage: {of: {showId: 1}},
  FilterNetflixSyncPage: {cookie: '', profiles: []},
  OnboardingUserDataPage: {fromSettings: true},
  HomeWPMorePopularPostsPage: {title: 'Most read'},
  FilterCountryModalPage: {title: 'Country', modal: true},
  LoginPage: {modal: true},
  LostPasswordPage: {modal: true},
  ConfirmPasswordPage: {modal: true},
  RegisterPage: {modal: true},
};

const names = Object.keys(screens) as ScreenName[];
/**
 * A screen that is also reachable from another stack counts as a member's. The two filters on this
 * function complement each other, so no screen is visited twice or left out.
 */
const isOfFirstRun = (name: ScreenName) => screens[name].in.every(stack => stack === 'onboarding');
const ofMembers = names.filter(name => !isOfFirstRun(name));
/** Opened one after the other, since each start takes its time. */
const PART = 14;

/**
 * Shared by the marking in `visit` and the search in `look`. With two different selectors, an old
 * heading could go unmarked and pass for a new one.
 */
const HEADINGS = 'h1, h2, h3, [role=heading], [role=slider], input';

/**
 * Waits for a heading that wasn't there before, or for what stands in its place: the calendar's month, the field of a
 * search. Then for the time when each button is on top, at its middle.
 */
async function look(page: Page, name: RouteName) {
  // The polled function returns a string that explains the failure: 'no heading', or the labels of
  // the covered buttons. The empty string is success, so a screen still loading or moving simply
  // gets another round.
  await expect
    .poll(
      () =>
        page.evaluate(wanted => {
          // The hit test returns the innermost element, often an icon or text inside the button,
          // hence `contains` instead of a comparison.
          const isOnTop = (element: Element) => {
            const {left, top, width, height} = element.getBoundingClientRect();
            const above = document.elementFromPoint(left + width / 2, top + height / 2);
            return above !== null && element.contains(above);
          };
          const isSeen = (element: Element) =>
            element.checkVisibility({opacityProperty: true, visibilityProperty: true}) &&
            !element.closest('[aria-hidden=true], [inert], [aria-disabled=true]');
          const headings = [...document.querySelectorAll(wanted)];
          if (!headings.some(heading => !heading.hasAttribute('data-old') && isSeen(heading)))
            return 'no heading';
          const covered = [...document.querySelectorAll('button, [role=button]')].filter(button => {
            const {left, top, width, height} = button.getBoundingClientRect();
            const [x, y] = [left + width / 2, top + height / 2];
            // Buttons without a width or with their middle outside the window are skipped, as
            // there is nothing to hit. In a window 400 wide, one at left 390 with width 40 has its
            // middle at 410 and is left out.
            if (!width || x < 0 || x > innerWidth || y < 0 || y > innerHeight || !isSeen(button))
              return false;
            if (isOnTop(button)) return false;
            // In a list it may lie below a bar, until one scrolls.
            button.scrollIntoView({block: 'center', inline: 'center', behavior: 'instant'});
            // `isOnTop` measures afresh, so it sees the position after scrolling. That works
            // because the scroll is instant; a smooth one would still be under way here.
            return !isOnTop(button);
          });
          return covered.map(button => button.getAttribute('aria-label') ?? button.textContent).join(', ');
        }, HEADINGS),
      {message: `${name}: buttons that something covers`},
    )
    .toBe('');
}

/** From the start, of a member's app and of the first run. */
const areThere: RouteName[] = ['HomePage', 'WelcomeShowsPage'];

async function visit(page: Page, show: (name: RouteName, given?: never) => Promise<void>, all: RouteName[]) {
  for (const name of all) {
    await test.step(name, async () => {
      // Gives -1 for a screen that is no tab. Otherwise the index is also the position in the bar,
      // so `tabNames` must keep the order in which the tabs are shown.
      const tab = tabNames.findIndex(each => tabs[each] === name);
      // These two are already on display when their turn comes. Marking their headings would leave
      // `look` waiting for a new one.
      if (!areThere.includes(name)) {
        await page.evaluate(wanted => {
          for (const heading of document.querySelectorAll(wanted)) heading.setAttribute('data-old', '');
        }, HEADINGS);
      }
      // A page may have tabs of its own, above the bar.
      if (tab >= 0) await page.getByRole('tablist').last().getByRole('tab').nth(tab).click();
      else await show(name, params[name as keyof typeof params] as never);
      await look(page, name);
      expect(await page.evaluate(() => tellvantis.recorded.crashReports), name).toEqual([]);
    });
  }
}

test.describe('each screen opens, and nothing covers its buttons', () => {
  test.describe('for a member', () => {
    test.use({accounts: ['ada']});
    // With 30 screens the parts start at 0, 14 and 28, and the last holds 2, since `slice` stops
    // at the end.
    for (let first = 0; first < ofMembers.length; first += PART) {
      const part = ofMembers.slice(first, first + PART);
      test(`from ${part[0]} to ${part.at(-1)}`, async ({page, open, show}) => {
        await open();
        // Matched by its beginning, because a counter may follow the word, as in "Home, 3".
        await page.getByRole('tab', {name: /^Home/}).waitFor();
        await visit(page, show, part);
      });
    }
  });

  // No account is set here, so the app starts for a visitor. The clicks must reach the start of
  // the first run before `visit` begins, since it takes `WelcomeShowsPage` as already there.
  test('in the first run', async ({page, open, show}) => {
    await open();
    await page.getByRole('tab', {name: 'Calendar'}).click();
    await page.getByRole('button', {name: 'GET GOING', exact: true}).click();
    await page.getByRole('button', {name: 'Add my shows manually'}).waitFor();
    await visit(page, show, names.filter(isOfFirstRun));
  });
});
