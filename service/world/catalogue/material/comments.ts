/**
 * What members write, one comment a line. {a}, {b} and {c} are people of the story, {friend} is somebody who wrote
 * before. Under articles and polls they write in the language of the edition.
 */

const SHOW = `
I came for the lighthouse and stayed for {a}. Didn’t expect to care this much about a filing cabinet.
Does it get better after the second episode? Asking for me, I’m on the second episode.
It does. It gets so much better that I’ve lent my password to my mother.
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

const EPISODE = `
Well, that escalated. And nobody raised their voice.
I gasped so loudly that the neighbour gasped back.
[spoiler]{a} KNEW. All the time. Go back to the breakfast scene and look at the spoon.[/spoiler]
Best one so far. I say that every week and I’m right every week.
Not much happens, and I couldn’t look away.
Who wrote the scene on the stairs? I’d like to send flowers.
{b} deserves a holiday and a better lock.
Is it just me, or was that door green last week?
It was blue, @{friend}. I’ve checked. I have a problem.
Twenty-three minutes in. That’s all I’m saying. Twenty-three.
I need to lie down, and I was lying down.
A bit of a filler, but what a lovely one. More of {c} repairing things, please.
Five stars for the goat.
[spoiler]So the letter was never sent. It was never SENT.[/spoiler] I’m fine.
They cut to black exactly when my toast popped up. I live alone. I screamed.
The music at the end: does anybody know it?
It’s a cello and somebody humming, @{friend}. It’s on the soundtrack, track nine.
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

const MEMBER = `
Love your lists! Found three new favourites in them.
How do you watch so much and still have a tan?
Thanks for the tip, @{friend} and I are on episode six.
We agree on everything except the one with the bees. We’ll get over it.
Welcome back! The couch has missed you.
Your rating for that finale… we need to talk.
Same badge, same day. Do we live together?
`;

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

const lines = (text: string) => text.trim().split('\n');

export const COMMENTS = {
  show: lines(SHOW),
  episode: lines(EPISODE),
  movie: lines(MOVIE),
  member: lines(MEMBER),
  event: lines(EVENT),
  reply: lines(REPLY),
};
