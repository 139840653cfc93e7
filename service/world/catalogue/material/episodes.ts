/** Titles that could stand over an episode of nearly anything. A show uses none twice until it has used all. */
export const EPISODE_TITLES = `
The Long Way Down
What the River Kept
Sunday Best
Nobody’s Umbrella
A Door Left Open
The Good Scissors
Low Tide
Everyone but Marten
Second Helping
The Last Bus Home
Paper Weather
Left at the Chapel
Eleven Missed Calls
A Borrowed Coat
Things in Jars
The Wrong Funeral
Half a Map
Salt
Your Mother’s Handwriting
No Such Street
The Kindness of Mechanics
Before the Rain
Two Keys
Lost Property
The Night Has a Receipt
A Small Correction
Ask for Helen
Feathers
The Other Brother
Closed on Mondays
Every Second Stair
An Honest Mistake
The Cold Side of the Pillow
Three Candles
Whoever Is Awake
Fog, Clearing Later
Unsigned
The Piano Comes Too
Matches
Best Before
The Tenant Upstairs
A Week in the Wrong Shoes
Dogs Know
Last Orders
The Smaller Half
Return to Sender
Somebody’s Birthday
The Blue Folder
Nothing to Declare
Seven Minutes Late
The Sleepwalkers
A Table for One
Under the Floorboards
Good Fences
The Third Photograph
Ordinary Thunder
Spare Change
Kindling
A Fair Copy
The Whole Orchestra
Please Knock
Ten Thousand Bees
The Year of the Ladder
Terms and Conditions
The Ferryman’s Day Off
Crumbs
The Unreliable Clock
An Inventory of Ghosts
Thin Ice
What Ingrid Said
The Lemon Incident
Plan C
Old Money, New Locks
The View from the Roof
Wet Paint
A Visitor’s Guide to Hell
Both Sides of the Fence
The Quiet Carriage
A Hole in the Hedge
Ashes, Mostly
Rehearsal
The Snow Line
Not in Front of the Children
Bread and Nails
The Second Letter
Anyone Can Swim
The Day the Phones Stopped
Loose Threads
A Man with a Ladder
Half Past Never
The Taste of Copper
Homework
The Empty Chair
A Bridge Too Short
Apples in October
The Stranger’s Portion
Cheap Seats
The Long Table
Wintering
A Bed of Nettles
The Price of Eggs
Smoke Signals
Inside the Piano
Eight Bells
The Museum of Excuses
Yesterday’s Paper
Safe as Houses
The Understudy
A Single to Anywhere
Dust Sheets
Six Ways to Leave
The Trouble with Harbours
The Alibi Club
Mind the Step
The Colour of Rust
Swallows
Good News Travels Slowly
The Weight of Water
A Perfectly Good Tuesday
Borrowed Time, Returned Late
The Ninth Stair
Out of Season
The Bell Rope
An Education
Marbles
Whose Turn Is It
The Girl in the Yellow Raincoat
Two Truths
The Trapdoor
Far from the Lake
The Wrong End of the Telescope
Thirty Degrees in the Shade
A Toast to the Absent
Hide and Seek
The Tailor’s Measurements
Bad Weather Friends
Nothing Rhymes with Orange
The Foxes Came Back
A Reasonable Doubt or Two
The Loudest Room
Everything Must Go
Lamplight
The Apology
Cross Here
A Recipe for Eleven
Shallow Roots
The Second Moon
Overdue
The Butcher’s Dog
A Short History of Us
Unfinished Business Class
The Last Honest Mirror
Slow Train
Splinters
The Cartwheel
When the Music Stops
Neighbourhood Watch
The Hat on the Bed
Postcards from Nowhere Much
Gravity, Again
The Better Umbrella
Wide Awake
A Knife for the Cheese
The Third Act
Seconds Out
The Shape of the Bottle
High Water Mark
A Word with the Manager
The Fire Drill
Lies We Tell the Plumber
The Lighthouse Question
Gone Fishing
Unlucky for Some
The Wolf at the Back Door
A Room with No Corners
Carried Forward
The Shortest Day
The Longest Night
A Dance for Two Left Feet
Under New Management
Rust Never Asks
The Photograph That Wasn’t
Mustard
All the Way to the End
Lost in the Post
The Confidence of Cats
A Matter of Minutes
The Glass Half
Stone Soup
The Witness Box
Anchors
A Long Story
Trespassers Welcome
The Sound of One Shoe
The Uninvited
Northbound
Someone Else’s Dream
The Honey Trap
A Warm Day in February
The Ropes
Tomorrow, Probably
Black Ice
The Ballad of Room Nine
An Open Window
Small Hours
The Wedding Cake
Twenty Questions
Red Sky in the Morning
The Last Page
A Cup of Sugar
Dead Reckoning
Home by Dark
The Inheritance
No Hard Feelings
Bird in the House
The Deep End
A Change of Locks
Winter Coats
The Parade
What We Don’t Say at Dinner
Cloud Cover
The Second Shift
Grace, Period
`
  .trim()
  .split('\n');

/**
 * The three moods that sort the sentence stock below. Both EPISODE_STORIES and CLOSERS are records
 * over this union, so adding a fourth member stops the compilation until each has an entry for it,
 * and toneOf would still need a branch that returns it. A tone picks a matching pair of lists:
 * factual has ten first and eight second sentences, which allows 10 times 8, or 80, different
 * pairs, while serious has 20 and 16, which allows 320. The factual sentences contain no {a}, {b}
 * or {c}, so they also suit a programme without named characters.
 */
type Tone = 'serious' | 'funny' | 'factual';

/** Two sentences tell an episode. {a}, {b} and {c} are people of the show. */
export const EPISODE_STORIES: Record<Tone, {first: string[]; second: string[]}> = {
  serious: {
    first: [
      'A letter that {a} never sent turns up in the wrong hands.',
      '{a} comes home to find the locks changed and {b} waiting on the step.',
      'An old photograph puts {a} in a place where {a} swore never to have been.',
      '{b} asks {a} for one night of silence, and for once {a} agrees too quickly.',
      'The search goes on without {a}, who has stopped believing that there is anything to find.',
      'After the funeral, {a} and {b} divide what is left, down to the last spoon.',
      '{c} has an alibi, a good lawyer and wet shoes.',
      'While the power is out, {a} learns what {b} has been doing with the lights on.',
      '{a} makes a promise to a dying man and regrets it before he has finished dying.',
      'Someone has been paying the rent on an empty flat, and the signature is {a}’s.',
      'A storm keeps {a}, {b} and {c} under one roof with one secret too many.',
      '{b} finally tells the truth, to the one person who cannot afford to hear it.',
      'The stranger at the station knows {a} by a name that nobody has used in twenty years.',
      '{a} follows {c} across the city and ends up at the front door of the house next to home.',
      'With the hearing a day away, the only witness asks {a} for a lift in the opposite direction.',
      '{a} has until morning to decide whom to wake.',
      'What {b} took for an accident begins to look like a rehearsal.',
      'An empty chair at breakfast sets {a} and {b} against each other.',
      '{c} returns with a suitcase, an apology and somebody else’s passport.',
      'The doctor’s answer is clear. {a} keeps asking other people the same question.',
    ],
    second: [
      '{b} has already packed.',
      'Meanwhile {c} opens the drawer that was supposed to stay shut.',
      'By nightfall, two of them know and neither will say so.',
      'It would all be simpler if {b} were not such a bad liar.',
      '{c} waits at the bridge until the last train has gone.',
      'The price is higher than anybody at the table wants to say aloud.',
      'Only {b} notices that the clock in the hall has been set back.',
      'Outside, a car that nobody ordered keeps its engine running.',
      'For the first time, {a} and {c} want the same thing.',
      '{b} burns the wrong papers.',
      'What they find in the water is not what they lost.',
      '{c} offers help, and names no price, which worries everyone.',
      'There is one key missing from the board.',
      'Old loyalties last until about four in the afternoon.',
      'And then the phone rings in a house where it was cut off years ago.',
      '{a} signs without reading.',
    ],
  },
  funny: {
    first: [
      '{a} agrees to water the neighbours’ plants and is soon responsible for a funeral.',
      '{b} enters a competition under {a}’s name and, unfortunately, wins.',
      'A misheard message sends {a} to the wrong wedding with the right speech.',
      '{a} and {b} stop speaking, which makes the two-person bicycle difficult.',
      '{c} starts a rumour as an experiment and loses control of it before lunch.',
      'The new coffee machine has opinions, and {a} takes them personally.',
      '{a} pretends to speak Portuguese for one evening. It is now week three.',
      'Everyone has been invited to {b}’s surprise party except the person who is meant to pay for it.',
      '{a} finds a perfect parking space and refuses to leave it, for any reason, ever.',
      'An inspector is expected. {c} is mistaken for him and starts to enjoy it.',
      '{b} tries to return a gift that {a} spent two months making.',
      '{a} discovers that there is a group chat without {a} in it.',
      'A very small fire leads to a very long meeting.',
      '{a} decides to be honest for a whole day and is home by eleven.',
      'The goat is back.',
      '{c} has a system for the housework. {a} has a system for avoiding {c}.',
    ],
    second: [
      '{b} makes it worse by helping.',
      'Nobody thinks of simply asking, until it is much too late.',
      'Meanwhile, {c} is stuck in a revolving door with the mayor.',
      'There is cake, but it is evidence.',
      '{b} has a plan, and a whistle.',
      'By evening they owe an apology to an entire choir.',
      'It turns out that {c} has kept every receipt.',
      'The trombone was never part of the agreement.',
      '{a} learns a lesson, then loses it again.',
      'Somebody has to tell {b}’s mother.',
      'Only the dog behaves with any dignity.',
      'It is all on camera.',
    ],
  },
  factual: {
    first: [
      'The season begins with ice on the inside of the windows and forty hungry mouths.',
      'Before sunrise, the crew sets out for a place that the map marks with a question mark.',
      'A craft that takes nine years to learn is taught in one afternoon, badly and with great patience.',
      'The rains are three weeks late, and everyone has a theory.',
      'An archive box labelled “miscellaneous” turns out to hold the whole story.',
      'One family, one recipe and five versions of who invented it.',
      'At the market, the day’s most important deals are made without a word.',
      'What looks like an empty field is the busiest crossroads for miles.',
      'The oldest person in the valley remembers the winter nobody talks about.',
      'Scientists and fishermen compare notes and find that they have been measuring the same thing for decades.',
    ],
    second: [
      'Nobody expects the visitor who arrives on the fourth night.',
      'The camera stays on long after everybody thinks it is off.',
      'What they find changes the plan for the whole year.',
      'In the end, it comes down to a rope, a bucket and a very calm horse.',
      'There is one chance to film it, and it lasts eleven seconds.',
      'Everyone agrees on the ending; the middle is still disputed.',
      'The answer was in the kitchen all along.',
      'And for one evening, the road is closed for dancing.',
    ],
  },
};

/** A last sentence for what a show or a movie is about, with two of its people. */
export const CLOSERS: Record<Tone, string[]> = {
  serious: [
    '{a} would rather let it rest. {b} will not.',
    'And {b} knows more than a friend should.',
    'The closer {a} comes to an answer, the less {b} wants to hear it.',
    '{a} trusts nobody, {b} trusts everybody, and both are wrong.',
    'It falls to {a} and {b}, who have not spoken since the trial.',
    '{b} has kept one promise for twenty years, and this is the week it runs out.',
    'Between {a} and the truth stands {b}, who is only trying to help.',
    'What begins as a favour to {b} will cost {a} a name, a house and a winter.',
    '',
    '',
    '',
  ],
  funny: [
    '{a} is sure that it will work. {b} has made a list of reasons why not, in colour.',
    'Luckily there is {b}, who has never once been on time.',
    '{a} takes it calmly, for about a minute.',
    'It would go better without {b}, but it would not be half as much fun.',
    'All they need is a permit, a van and for {b} to stop talking.',
    '{a} and {b} agree on nothing except the soup.',
    '',
    '',
    '',
  ],
  factual: [''],
};

/**
 * Reduces a list of genres to one key for EPISODE_STORIES and CLOSERS. The tests run from
 * strongest to weakest: documentary anywhere, then comedy in first place or family anywhere, and
 * serious for whatever remains. The order of the list therefore matters, but just for comedy.
 * Matching is exact, so the words must be in lower case as in the movie lines; Comedy with a
 * capital would fall through to serious. An unknown genre ends there too, and so does an empty
 * list, whose first element is undefined and equals nothing. The list is only read, which the
 * readonly parameter type lets callers rely on.
 */
export function toneOf(genres: readonly string[]): Tone {
  // This test has to come before the next one, because documentaries often carry a second genre
  // that would win there. With documentary and comedy, as in The Fish That Ate Venice, comedy
  // leads when the order is turned round, and the result would be funny; with family and
  // documentary, as in How Far Is the Moon by Bicycle, family alone would be enough for that.
  // Returning early keeps both factual, so they draw on the sentences that need no characters
  // instead of jokes about {a} and {b}.
  if (genres.includes('documentary')) return 'factual';
  // Comedy counts just as the leading genre, while family counts in any position. So comedy and
  // crime, as in The Lemon Grove Heist, gives funny, but crime and comedy, as in The Reluctant
  // Arsonist, gives serious, because the first element is crime and family is absent. Drama and
  // family, as in Wolf Summer, gives funny although drama leads. Replacing the index by a second
  // includes would move every title with comedy in a later place to the funny lists. The
  // conditional applies to the whole or-expression, since the question mark binds more loosely
  // than the two bars.
  return genres[0] === 'comedy' || genres.includes('family') ? 'funny' : 'serious';
}
