/*
 * Supplies the English texts of the blog and the home as one constant object of the shape that the
 * German edition has too. Some blocks are finished texts, namely the articles, polls and reader
 * comments. Others are templates: news and remarks name no show and leave {title}, {a}, {b},
 * {maker} or {network} open, so that one row can be told of many shows. Guides sit between the
 * two, with a fixed opening and end around remarks that are filled in. The import is for the type
 * alone and leaves nothing at run time.
 */
import type {Edition} from './edition';

/**
 * In the blocks, line breaks, “ | ” and “ / ” are structure, so prose must not contain them by
 * chance. In `features` an empty line starts a new article, which is why headings follow their
 * paragraphs directly. A dollar sign before a placeholder’s brace would turn it into an
 * interpolation. Each guide’s title promises five shows, and the six remarks cover that without a
 * repeat. {season} has two senses in `news`: the season to come in the renewal, the last one in
 * the farewell. Each block ends in a line break and two spaces, so trim before splitting.
 */
export const en: Edition = {
  language: 'en',
  categories: {news: 'News', guides: 'What to watch', features: 'Long reads & lists'},
  home: {
    top: 'This week’s podium',
    popular_articles: 'Most read',
    reco: 'Because you liked it',
    post: 'Read this first',
    trailers: 'New trailers',
    crime: 'Crime, obviously',
    banner: 'Sunday quiz',
    popular_platform: 'Popular on Lanterna',
    popular: 'What everybody watches',
    custom: 'House rules',
  },
  banner: {title: 'The Sunday quiz is back', text: 'Ten questions, one sofa, no phones. Well, one phone.'},
  features: `
# Ten shows for a rainy week
The forecast says seven days of it. We say: good. Here is what to watch while the gutters sing.
There are two kinds of people in a rainy week: those who look at the sky, and those who have already made soup. This list is for the second kind. Nothing here needs good weather, and most of it is better with the lights off.
## [[The Tidewater Ledger]] – Season 2
{photo: The Tidewater Ledger | The harbour office, where nothing good has ever been filed}
Start by the sea, since everything is wet anyway. A harbour clerk reads her father’s handwriting and finds forty years of drownings, each dated a day too early. It is the kind of crime show that trusts you to remember a name from three episodes ago.
{show: The Tidewater Ledger}
## [[Second Breakfast Club]] – For Tuesday
Five retired crossing guards, one diner, no jurisdiction. If you only have twenty minutes between two showers, this is how to spend them.
> We don’t solve crimes, dear. We solve Tuesdays. — the third episode, and our kitchen wall ever since
{show: Second Breakfast Club}
## [[Night Ferry to Oslund]] – When it gets dark
Eleven passengers board, ten walk off, and the manifest insists that there were always ten. Eight episodes, no filler, one excellent coat.
{show: Night Ferry to Oslund}
### And if it really doesn’t stop
- [[Fourteen Minutes of Weather]], because somebody has to get the forecast right
- [[Marigold & Thrift]], for the knitwear alone
- [[The Lemon Grove Heist]], which is a movie, but so sunny that it counts as heating
The other four are up to you. Tell us in the comments what you watched, and whether the cellar stayed dry.

# The case for watching one episode a week
We had forgotten how good it is to not know what happens next. A love letter to waiting.
Last month I did something foolish. I found a show that I liked, all of it there, thirty episodes in a neat row, and I decided to watch one on Thursdays. Only on Thursdays. My sister asked whether I was ill.
## What happens on the other six days
You think about it. That is the whole trick. On Friday you remember the key on the table. On Sunday, in the shower, you realise whose key it is. By Tuesday you have a theory so beautiful that the truth can only disappoint, and on Thursday it doesn’t.
> A cliffhanger that lasts four seconds isn’t a cliffhanger. It’s a loading screen. — my sister, who has started to wait too
{show: Halfway to Halloran}
I tried it with [[Halfway to Halloran]], which moves at the speed of cattle and is made for this. Somewhere around the fourth week I noticed that I knew the names of the cows.
## Some rules, if you want to try
1. Pick the day before you pick the show.
2. No reading ahead. The comments will still be there on Thursday.
3. If somebody in the house breaks the rule, they make dinner until the finale.
It ends in three weeks. I’m not ready, and I have never been so glad about that.

# Who on earth knits the jumpers?
Every cosy crime show has one. We went to Whitby to find the woman behind eleven of them.
The door is opened by a cat, then by Maureen. She is seventy-four, she has three pairs of glasses on, and she has killed, by her own count, nobody. She has only dressed the people who found the bodies.
## Wool has to know its place
“A detective’s jumper must look as if somebody else chose it,” she says, and puts the kettle on. “If it fits, he did it.” For [[Marigold & Thrift]] she made nineteen, of which four were eaten by moths on purpose.
{photo: Marigold & Thrift | Number eleven, the one with the pocket that solves the case}
{show: Marigold & Thrift}
> I always leave one mistake in. That’s the clue, if anybody ever looks. — Maureen
We looked. It is in the left sleeve, in every episode, and we aren’t going to tell you what it says.

# A good ending is a small thing
Explosions, weddings, a city in flames. And then we remember a cup being put back on its shelf.
We asked four hundred members which ending they still think about. There was a meteorite among the answers, and two coronations. But the scene named most often lasts nine seconds and has no dialogue.
## The cup
[[Fourteen Minutes of Weather]] spent three seasons not explaining the blue cup. In the last minute somebody washes it. That’s all. Four members wrote that they had to get up and walk around the table.
{show: Fourteen Minutes of Weather}
## What the writers say
It was nearly cut. There was a longer version with a speech, and the actor refused to give it. “He said the cup would do it better,” the director remembers. “I was furious for a day.”
> Everybody wants to know how it ends. Nobody wants it explained.
{movie: A Piano in the Snow}
Which one is yours? The comments are open, and so is the box of tissues.
`,
  news: `
{title} gets another season | {network} has ordered new episodes, and the writers have already broken something. | {network} has renewed {title} for season {season}. Filming begins in spring, weather and goats permitting. / “We had an ending,” says {maker}. “Now we have a problem, which is much better.” {a} and {b} both return, though not, we hear, on speaking terms.
First look at the new {title} | A door, a dog and eleven seconds of {a} not answering a question: we watched the trailer so often that the dog knows us. | It’s short, it explains nothing, and we love it. The new trailer for {title} shows {a} on a staircase, {b} in the rain, and a suitcase that was definitely blue last season. / {maker} has let it be known that the colour is “not a mistake”. The forum has been awake since.
{a} on {title}: “I read the last page first” | We met {a} between two scenes and one very bad sandwich. | The caravan is cold, the sandwich is worse, and {a} is in a splendid mood. “I always read the last page first. If I’m dead, I ask for a better coat.” / About the new episodes of {title} there is little to get out of anybody here, least of all out of {b}, who listens at the door and laughs.
How {title} built a street out of nothing | Forty doors, no houses: a walk through the set with the people who painted the damp. | From the front it’s a street. From behind it’s plywood, tea and a man called Geoff. The team of {title} built forty doors for one scene in which {a} knocks on the wrong one. / “The damp is real now,” says {maker}. “We only painted it at first.”
{title}: the one detail that everybody missed | A member watched the first season eleven times. We have checked, and it’s true. | Look at the clock. In every kitchen scene of {title} it’s ten past four, until the episode in which {a} finally tells the truth. Then it’s eleven past. / We asked {maker}, who was silent for a while and then said a word that we can’t print.
{title} says goodbye, and so do we | The last day on set, told by those who were there and by one of the dogs. | At six in the evening somebody called “and that’s it”, and nobody moved. {a} kept the hat. {b} kept the key, and won’t say to what. / {title} leaves {network} after season {season}. We will be at the window, waving.
`,
  guides: `
crime | Five crime shows that play fair | All the clues are there. You just didn’t look at the curtains. | The best detectives are on the sofa, and these five know it. Each of them shows you everything that the inspector sees, and still gets away with it. | Did you solve one before the inspector did? Be honest. Your flatmates read the comments too.
comedy | Five comedies for people who say that they don’t laugh at comedies | We tested them on an uncle. He smiled twice. | Some people laugh through the nose, once, and call it a good evening. For them we have collected shows without a single pie in a face. | The uncle has asked for a sixth. We’re working on it.
scifi | Five trips into space that are really about your family | The stars are far away. Christmas isn’t. | Give people a spaceship and they’ll argue about the dishes. These five know that no galaxy is large enough to get away from a sibling. | Fasten your seat belts and ring your mother.
horror | Five shows to watch with the door locked | Then check the door. Then watch the next one. | None of them jumps out at you. They sit down next to you and wait, which is so much worse. | Sleep well. We left the hall light on.
history | Five costume dramas in which the costume matters | Corsets, coal dust and one very loaded hat. | In a good one the clothes know more than the people in them. Watch the buttons. | Our own favourite is the hat. You’ll know it when it enters.
mystery | Five mysteries that are solved, we promise | No smoke, no “it was all a dream”, no waiting for a season that never comes. | We have all been hurt. So here are five that ask a question and, astonishingly, answer it. | If you guess one before the fourth episode, write it down, seal the envelope and gloat later.
fantasy | Five kingdoms without a map at the beginning | You’ll find your way. Follow the wolf. | No glossary, no forty-seven royal cousins: you can start tonight and know everybody by name tomorrow. | The wolf is called Bertram. You are welcome.
documentary | Five documentaries that make everything else look invented | Sheep, trains, bread. You will cry at the bread. | Nobody explodes in these five, and nobody narrates as if the earth were ending. People do what they do well, and somebody filmed it. | Then go outside for a moment. It’s a documentary too.
`,
  remarks: `
{title} takes its time, and {a} makes you glad of it. Begin with the first episode, and cancel Wednesday.
Nobody plays tired like {a}. The rest of {title} is wide awake.
You come to {title} for the story and stay for the way {a} and {b} don’t look at each other.
What {maker} does here with one room and a kettle, others can’t do with an army.
Three friends recommended {title} to us. We were wrong to wait, and they let us know it.
{title} has the best last minute of the year, and the year isn’t over.
`,
  polls: `
The great spoon question | What do you eat in front of the screen? | Popcorn, like in the pictures / Soup, at my own risk / Whatever is within reach / Nothing, I concentrate | closed
Who has the remote? | It’s nine in the evening, and two people want two different things. | I do, always / Whoever cooked / The cat, who lies on it / We have two screens and a happy marriage | closed
How many at a time? | Be honest. | One, like a civilised person / Two or three / Until the app asks whether I’m still there / It asked. I was. | closed
Finales | How should a show end? | Happily / Sadly, but fairly / Open, so that we can argue / It shouldn’t
The intro | Do you skip it? | Never, I sing along / From the second episode on / Always / Only when somebody’s watching me sing
Subtitles or dubbing? | The oldest war in the living room. | Subtitles / Dubbing / Subtitles, and I complain about them / I learn the language instead
Spoilers | A colleague tells you how it ends. And now? | We no longer speak / I watch it anyway, and sigh / I had read it already / I’m the colleague
The best sidekick | Who really solves the case? | The friend who makes tea / The dog / The neighbour at the window / The one nobody listens to | video
Rewatching | Which one do you go back to? | The one from my childhood / The one I know by heart / Never, life is short / The same one, every autumn
Seasons | What is the right number? | One, perfect / Three, and out / As many as it likes / Seven, then a movie
Falling asleep | You wake up and it’s two episodes later. | I go back to where I was / I ask somebody / I pretend / I dreamt a better version
The weekend | It’s Saturday, it’s raining. What’s it going to be? | Something new / Something long / Something with a detective / Something I’ll deny on Monday
`,
  comments: `
The cellar stayed dry. The list did not: I cried into it at number four.
I voted with my heart and my heart was wrong.
My flatmate wrote this, surely.
Number six is missing, and number six is my favourite.
Reading this instead of working. The boss is reading it too, I can see her screen.
Finally somebody says it.
I disagree with every word and enjoyed it very much.
Thanks, that’s my weekend gone.
`,
};
