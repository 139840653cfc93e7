/**
 * What members write, one comment a line. {a}, {b} and {c} are people of the story, {title} is an episode’s, {friend}
 * wrote before. Under articles and polls they write in the language of the edition.
 */

const SHOW = `
I came for the lighthouse and stayed for {a}. Didn’t expect to care this much about a filing cabinet.
Does it get better after the second episode? Asking for me, I’m on the second episode.
It gets so much better after the third one that I’ve lent my password to my mother.
Can we talk about {b}? Every scene. EVERY scene.
Started this with a cold and finished it without one. Coincidence? Yes. Still, five stars.
Everybody at work told me to watch it, and now I’m everybody at work.
Slow, and I mean that as the highest compliment.
[spoiler]I still don’t believe that {a} let the boat go. Twenty years of ropes, and then that knot.[/spoiler]
My dog leaves the room when {c} appears. My dog is right.
The title sequence alone. I’ve never skipped it, not once, and I skip birthdays.
Rewatching it for the third time. There’s a clock in the kitchen, look at the clock.
@{friend} you were right about the neighbour. I owe you a cake.
Not for me. I can see that it’s good, the way I can see that running is good.
The soundtrack is one cello and a kettle, and I’ve bought it.
Watched the whole of season one in a tent. The owls had opinions.
Why is nobody talking about the coats?
If {a} says “it’s nothing” once more, I’m calling somebody.
We watch it together, four hundred miles apart, and count to three before pressing play.
I paused it to write down a line and now there’s a page of them on the fridge.
Three stars for the story, five for {b}, minus one for my sleep.
The first ten minutes are a bit much. Then somebody makes soup and all is well.
Is there a map anywhere? I’d like to know how far the church is from the pub. For science.
[b]The dog is fine.[/b] You’re welcome. That’s all I wanted to know before starting.
It’s the only show my father and I both like. He calls it “the one with the harbour”, whatever we’re watching.
Been away for two weeks. No spoilers please, I’m looking at you, @{friend}.
I have a theory, and I have string.
My grandmother says it’s all wrong and that the aprons had buttons. She’s on season two.
Could have been one episode shorter. Could also have been eleven longer.
Somebody in that writers’ room has had a very specific aunt.
Can’t decide whether I want to live there or call the police there.
The subtitles translate a sigh. Correctly, I think.
{a} and {b} in the kitchen: best scene of the year, and all they do is not find the salt.
Anybody else learn a little of the language by accident? I can now say “the ferry is late” and “forgive me”.
Finished it on the train and missed my stop. Then I missed the next one because I was thinking.
Good grief, that last shot.
I was promised a comedy and have cried twice.
Season two, please. I’ve already put on the kettle.
`;

/**
 * These lines speak of a single episode rather than a whole show, so they feed only the `episode`
 * list. A line break ends a comment: the 28 lines become 28 entries, and the lone emoji is a full
 * entry like the others. A [spoiler] tag has to open and close on the same line, because a pair
 * stretched over two lines would be cut into two comments with half a pair each. It may cover just
 * a part of the line, as in the one about the postman.
 */
const EPISODE = `
Well, that escalated. And nobody raised their voice.
I gasped so loudly that the neighbour gasped back.
[spoiler]{a} KNEW. All the time. Go back to the breakfast scene and look at the spoon.[/spoiler]
Best one so far. I say that every week and I’m right every week.
Not much happens, and I couldn’t look away.
Who wrote the scene on the stairs? I’d like to send flowers.
{b} deserves a holiday and a better lock.
Is it just me, or was that door green last week?
Twenty-three minutes in. That’s all I’m saying. Twenty-three.
I need to lie down, and I was lying down.
A bit of a filler, but what a lovely one. More of {c} repairing things, please.
Five stars for the goat.
[spoiler]So the letter was never sent. It was never SENT.[/spoiler] I’m fine.
They cut to black exactly when my toast popped up. I live alone. I screamed.
The music at the end: does anybody know it?
Watched it on the bus. The man next to me watched too. We didn’t speak. We both got off at the wrong stop.
Every time {a} picks up a phone I get nervous.
Less rain, more answers, please.
More rain, fewer answers, please.
I’ll never look at a picnic in the same way.
That was worth the wait, and I’ve been waiting since the dentist.
Calling it now: it’s the postman. [spoiler]It’s always somebody with a bag.[/spoiler]
The silence after “did you?”. Give that silence a prize.
My partner fell asleep ten minutes before the end and now wants it told. No.
First time that I’ve liked {c}. I feel betrayed by myself.
👍
Paused to breathe. Twice.
Did the cameraman sneeze at 31:40? I love that they kept it.
`;

/**
 * The film counterpart has 14 lines. Neither they nor `MOVIE_REMARKS` use {c} or {title}, so two
 * people of the story, {a} and {b}, are enough to fill in any movie comment. A new line with {c}
 * would raise that to three for the whole `movie` list.
 */
const MOVIE = `
Saw it in an empty cinema on a Tuesday, which is how everything should be seen.
Two hours and I didn’t look at my phone once. My phone looked at me.
The last ten minutes are the film. The rest is the reason.
{a} does more with one eyebrow than others do with a sword.
Nice, but why does everybody whisper?
I wanted to hate it. I’ve hung up the poster.
[spoiler]The piano was never in tune. That’s the whole point, isn’t it?[/spoiler]
Took my mother. She talked. She was funnier than the film, and the film is funny.
Somebody please give {b} a film of their own.
Too long by one sunset.
Cried at the soup. You’ll know.
Better the second time, when you know what’s in the suitcase.
A perfect Sunday film. I watched it on a Monday and it worked.
Not a masterpiece, but it’s got a heart and a very good donkey.
`;

/**
 * Addressed to a person, not to something watched, so these go through `lines` alone: an opening
 * such as “Just finished.” would make no sense before a greeting. The only placeholder is
 * {friend}, and the @ before it belongs to the text, so what is filled in should bring no @ of its
 * own.
 */
const MEMBER = `
Love your lists! Found three new favourites in them.
How do you watch so much and still have a tan?
Thanks for the tip, @{friend} and I are on episode six.
We agree on everything except the one with the bees. We’ll get over it.
Welcome back! The couch has missed you.
Your rating for that finale… we need to talk.
Same badge, same day. Do we live together?
`;

/**
 * Reactions to something that somebody has just watched or rated. None of the 16 lines holds a
 * placeholder, so they can be shown as they are, without knowing the people of the story. Keep it
 * that way when adding one: a {a} here would demand a cast that the other lines don’t need.
 */
const EVENT = `
Oh, you’re there already! Say nothing.
Finally. I’ve been waiting to talk about this since March.
Only three stars? Was it the goat?
And? AND?
I’m two episodes behind. Cover your ears.
Told you.
That one broke me a bit.
Wait for the next one. Just wait.
Good choice. Bring tissues.
On a weekday! At that hour!
I’m starting tonight because of you.
👍
The end, though.
You always find the good ones.
Same here, same sofa, same biscuits.
Don’t trust the postman.
`;

/**
 * Answers to another comment, which is why several of them make sense only below one (“Exactly
 * this.”, “Same. My cat too.”). They have no placeholders either, and they get no openings, since
 * each already begins as a reply.
 */
const REPLY = `
Exactly this.
I hadn’t noticed, and now I can’t stop seeing it.
Respectfully: no.
You’ve just made me start it again from the beginning.
It’s in the third episode, around the kettle.
Thank you, I thought I was the only one.
Same. My cat too.
Careful, not everybody has got that far!
I read this out loud to the whole kitchen.
Come back when you’ve seen the finale.
We should watch the next one together.
That’s the nicest theory so far, and I’ve read them all.
`;

/** Any of these goes before any remark. */
const OPENINGS = `
Just finished.
Second time tonight.
Late to this one.
Well, well.
Okay.
Watched it with my brother.
Recommended by a taxi driver.
I have notes.
No words. Some words:
Hm.
Unpopular opinion?
Thirty-eight degrees of fever and this.
The whole sofa agrees:
My flatmate disagrees, but
`;

/**
 * Second halves of comments, each joined to every one of the 14 openings. They start in lower case
 * because some openings run straight on into them: “My flatmate disagrees, but” needs “it’s my new
 * rainy-day place.” and not “It’s”. Exceptions are words with a capital of their own, such as “I”,
 * and lines that start with a placeholder. One more line here adds 14 comments to the `show` list.
 */
const SHOW_REMARKS = `
{a} carries it all, and {b} carries {a}.
it’s the kitchen scenes that do it for me.
nobody does a silence like {b}.
I’d follow {a} into any basement.
the writing is so dry that I had to get a drink.
it’s my new rainy-day place.
four stars, and the fifth is in the post.
{c} is the best thing in it, and I’ll hear nothing else.
I’d like less plot and more of that bakery.
it looks like a painting that somebody forgot to finish, and I mean that kindly.
I’ve started to walk like {a}.
the second season is where it finds its feet.
it should be shown in schools, or at least on ferries.
whoever chose the songs has seen into my soul.
I miss them all already, even {c}.
the ending of season one still follows me around the supermarket.
it’s better if you don’t read anything about it first, so stop reading.
{b} and that scarf deserve a show of their own.
`;

/**
 * The only texts in these lists with {title}, so whoever fills in an `episode` comment needs the
 * episode’s title besides the three people. The quotation marks around it are part of the remark.
 * A remark has to read well after any opening, whether that is a finished sentence, a colon or a
 * “but”; only its first character is ever adapted, so sentences further on in the line carry their
 * capitals already.
 */
const EPISODE_REMARKS = `
“{title}” is exactly the right name for it.
I had to stop when {a} opened the drawer.
that look between {a} and {b} says more than the whole season.
the middle drags a little, the end doesn’t.
{c} was right all along, and it hurts.
I’d have called the police at minute four.
there’s a whole novel in the way {b} closes that door.
I’m not ready for the next one. Pressing play.
the weather deserves a credit.
I laughed, I stopped, I looked at my own kitchen.
“{title}” goes straight into my top five.
somebody hug {b}. Not you, {c}.
[spoiler]it was {c}. It was always {c}.[/spoiler]
I believed every word that {a} said, which was the mistake.
the best scene has no people in it.
it’s all in the first minute, go back and look.
next time I’ll watch with the lights on.
{a} has never been better, or more wrong.
I counted three clues and missed the fourth.
not one wasted line, except for the joke about the pear.
`;

/**
 * The shortest of the three lists of remarks: 12 lines times 14 openings give 168 comments. As
 * with the others, a remark must not lean on one particular opening, since it will also follow the
 * remaining 13.
 */
const MOVIE_REMARKS = `
it stayed with me until the bus stop, and then on the bus.
{a} should be in everything.
it’s two films, and I liked the second.
the trailer lies, thank goodness.
I’d see it again for the train alone.
{b} steals it in a single scene.
the ending is either very brave or a mistake with the reels.
I knew how it would end, and cried on time.
it smells of oranges, I can’t explain it.
nobody coughed. In a cinema. In February.
it’s the kind that you lend to people to find out who they are.
bring a jumper, it’s a cold film with a warm heart.
`;

/**
 * The trim comes before the split because each text starts and ends with a line break just inside
 * its backticks; without it the first and the last entry would be empty strings. It touches only
 * the two ends of the whole text: an empty line in the middle would become an empty comment, and a
 * space at the end of an inner line would stay. An empty text gives one empty string, not an empty
 * array.
 */
const lines = (text: string) => text.trim().split('\n');

/** Long pages of comments need more of them than anybody can write. */
const withOpenings = (texts: string, remarks: string) => [
  ...lines(texts),
  ...lines(OPENINGS).flatMap(opening =>
    lines(remarks).map(remark => {
      // Decides whether the remark starts a sentence. Eleven of the 14 openings end in a full stop
      // or a question mark, so “Okay.” gives “Okay. It’s my new rainy-day place.” The two that end
      // in a colon and the one that ends in “but” leave the remark in lower case. An opening
      // ending in “!” would count as unfinished, and so would one with a space after its full
      // stop. The replacement below changes only a plain letter in first place: a remark that
      // begins with {a}, “ or [ passes through unaltered.
      const isNewSentence = /[.?]$/.test(opening);
      return `${opening} ${isNewSentence ? remark.replace(/^\w/, letter => letter.toUpperCase()) : remark}`;
    }),
  ),
];

/**
 * Built once, when the module loads, with the placeholders still in the texts. The sizes are 37 +
 * 14 × 18 = 289 for shows, 28 + 14 × 20 = 308 for episodes and 14 + 14 × 12 = 182 for movies,
 * against 7, 16 and 12 for the plain lists. The handwritten lines come first, then the
 * combinations grouped by opening: in `show`, entries 37 to 54 all begin with “Just finished.” and
 * 55 is the first with “Second time tonight.” Taking neighbours from that part therefore repeats
 * the opening. One more opening adds 18 + 20 + 12 = 50 comments in all.
 */
export const COMMENTS = {
  show: withOpenings(SHOW, SHOW_REMARKS),
  episode: withOpenings(EPISODE, EPISODE_REMARKS),
  movie: withOpenings(MOVIE, MOVIE_REMARKS),
  member: lines(MEMBER),
  event: lines(EVENT),
  reply: lines(REPLY),
};
