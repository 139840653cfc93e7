/** One movie a line, written as the shows are. */
export const MOVIES = `
The Lemon Grove Heist = Il colpo del limoneto | comedy crime | it | Four retired opera singers plan to rob the villa that once refused to book them.
A Piano in the Snow | drama music | no | A piano tuner crosses the mountains with a sledge, a debt and an instrument nobody has ordered.
Every Third Tuesday | comedy romance | us | They agreed to meet every third Tuesday and never to ask what the other does in between. Then she runs for office.
The Last Cartographer of Mars | scifi adventure | gb | The colony’s only mapmaker is ordered to leave one valley blank.
Wolf Summer = Vargsommar | drama family | se | A girl who has stopped speaking and an old wolf who has stopped hunting share a hut above the tree line.
Forty Winters | documentary | is | One farm, one family and the same window, filmed on the first day of snow for forty years.
Untitled Lighthouse Film | drama | ie | Nothing is known yet, except that there is a lighthouse.
Strangers at the Samovar | mystery drama | pl | Six travellers wait out a blizzard in a station buffet, and each of them claims to have pulled the emergency brake.
The Ambassador’s Umbrella | comedy thriller | gb | He borrowed the wrong umbrella after lunch, and three governments would like it back before it rains.
Eleven Kinds of Silence | drama | dk | A sound recordist returns to the farm where she grew up to record what her father never said.
The Horse Who Came to Dinner | family comedy | fr | On Christmas Eve a carthorse walks into a flat on the fifth floor and can’t be persuaded to use the stairs.
Last Dance at the Corona Hotel | romance drama | es | The hotel will be torn down in the morning, and the two people who met there in 1968 have both come for the piano.
Nobody Drowns in August | thriller | it | A lifeguard saves a man who insists that he was murdered.
Copper Sun, Paper Moon | western romance | mx | A travelling photographer develops a picture of a bank robbery, and of the woman who left it with nothing.
The Understanding | drama | us | Two surgeons have never spoken about the night they made the same mistake.
Zwei Mark für die Ewigkeit | comedy history | de | In the summer of 1990, with old money worthless at midnight, a kiosk owner in Magdeburg buys everything.
The Bear Who Wasn’t There | animation family | ca | Every child in the valley has seen the bear, except for the one who is sent to find him.
Meridian Blue | scifi drama | gb | The first crew to sleep its way to another star wakes up two hundred years late, and to an unpaid bill.
A Funeral in Spring Colours | comedy drama | kr | The deceased left strict instructions: no black, no tears and karaoke until dawn.
The Needle and the North | adventure history | no | A polar expedition of 1897 is led astray by its own compass, and by the man who carries it.
Four Rooms with a Sea View | drama | pt | Four guests, four nights, and one wall thinner than the hotel admits.
The Night Porter’s Opera | music romance | at | He sings only when the lifts are empty, and tonight somebody is waiting between floors.
Death of a Crossword Setter | mystery comedy | gb | Seventeen across: the name of the murderer.
The Girl Who Mended Kites | family drama | in | In Ahmedabad, on the roof of a house that is to be sold, a girl repairs everything that falls from the sky.
Sand Up to Here | comedy adventure | fr | A beach volleyball team gets off one stop too early, in the Sahara.
Winter Keeps Her Letters | romance history | se | In a mountain hotel closed since the war, a historian finds ninety-one letters and the pencil they were written with.
The Reluctant Arsonist | crime comedy | us | He can’t light a match, he’s in debt to the mob, and the restaurant is made of brick.
Where the Road Forgets | drama western | us | An old rancher drives his truck to the county line for the first time since his wife left by it.
Two Minutes to Midday | thriller scifi | fr | At 11:58 the whole world stands still, and one bus driver doesn’t.
My Father, the Avalanche | drama | ch | A mountaineer who has conquered everything comes home to learn how to make breakfast.
The Embroidered Map | adventure history | tr | The way out of the besieged city is stitched into a wedding dress, and the bride has other plans.
How to Bury a Piano | comedy drama | ie | It’s too heavy to move, too loved to burn, and the new owners arrive on Friday.
Blackbird, Whitebird | fantasy romance | pl | By day she is a bird and by night he is, and they meet at dusk for as long as it lasts.
The Tenor Is Missing | comedy music | it | Ninety minutes before La Scala’s gala, the greatest tenor alive is asleep on the wrong train.
A Very Small Earthquake | drama comedy | jp | It lasted four seconds, broke one cup and ended a marriage of thirty years.
Under a Tin Sky | drama | za | A girl collects raindrops in her village’s only bucket, until a company claims the clouds.
The Man Who Sold the Weather | comedy | us | He promises sunshine to brides and rain to farmers, and both on the same Saturday.
Sister Moon, Brother Wolf | history drama | it | In thirteenth-century Umbria, a girl thrown out of her convent talks a wolf out of a village.
The Glass Harmonica Player | horror music | de | It was said that the sound drove people mad. In 1789 a widow in Kassel gives one last concert.
Tomorrow We Were Young | scifi romance | us | They meet on the day he starts to age backwards.
The Forty-Ninth Key | mystery thriller | us | A hotel burns to the ground with forty-eight rooms, and the firemen find forty-nine keys.
The Cook, the Colonel and the Cow | comedy history | in | In 1858, a regiment’s survival depends on one dish and the animal it mustn’t contain.
The Smallest Orchestra in the World | documentary music | fi | Four musicians, one sauna and a tour of Lapland by kick-sled.
Drift Ice | thriller drama | is | Two brothers are carried out to sea on a piece of ice that gets smaller with every argument.
Goodbye to the Elephants | drama family | de | When the circus closes, its oldest trainer walks his last elephant home, from Hanover to the sea.
The Lord Chief Squatter | comedy crime | gb | A squatter moves into the Lord Chief Justice’s country house and starts to win cases.
The Wrong Side of the Waterfall | adventure fantasy | br | Behind the falls is the same jungle, the same camp and the same expedition, a day older.
Somebody Else’s Marathon | sport comedy | us | With the wrong number on her chest, a spectator finishes third.
A Swarm in Småland | drama | se | He lost his hives and his country, and finds a swarm in the roof of a Swedish school.
Three Nights of the Comet | history romance | fr | In May 1910 Paris expects the end of the world, and a baker’s wife decides to spend it elsewhere.
A Lullaby for Robots | scifi family | kr | The nursery robot is to be recycled on Monday, and eleven toddlers have a plan.
The Clerk of Miracles | comedy drama | es | He has turned down four thousand miracles on formal grounds. Then his own leg gets better.
One Foot in Trieste | comedy drama | it | The border runs through her kitchen, and both countries want the stove.
The Silence of Snowmen | horror | no | They weren’t there last night.
Love, Longitude and Other Errors | romance history | gb | In 1761 an astronomer sails to the wrong island to see Venus, and sees somebody else.
The Second Bullet | western thriller | us | The duel is over, both men are alive, and only one of them fired.
The Apricot Line | drama adventure | tr | A grandfather and his grandson carry a single tree across four borders.
Tuesday’s Ghost | family fantasy | gb | He can only haunt once a week, and Tuesdays are swimming.
The Piano Teacher’s Hands | thriller music | at | After a transplant she plays better than ever, and things that she has never learnt.
All the Lights of Leith | drama romance | gb | A lighthouse engineer and a fishmonger’s widow share a bench, and very nearly a life.
Der letzte Tanz der Frau Immenhof | drama music | de | At ninety-one she enters the ballroom competition that she lost in 1951, with the same partner.
Un Hiver sans Toi | drama | fr | She has been dead for a year, and he still gets her weather alerts.
He Calls at Nine | horror romance | us | He comes at nine, leaves at ten and casts no reflection in the good silver.
Zebra at the Crossing | comedy | gb | The zebra has escaped, the mayor is colour-blind, and it’s market day.
Twelve Steps to the Sea | drama | au | A recovering gambler bets his last hundred dollars that he can walk across a continent.
The Midnight Sun Motel | crime drama | fi | There is no dark to hide in, and nobody has slept for a week.
Lose in Eleven Moves | sport drama | pl | A prison chess champion is offered his freedom if he loses.
Bring Me the Hat of Alfredo Quintanar | comedy western | mx | Four outlaws, one hat and a very sentimental general.
The Cartographer’s Daughter | adventure romance | pt | He drew the world for kings. She corrects it.
Six Feet of Snow | comedy crime | ca | Somewhere under it are a getaway car, the money and Gary.
Small Hours at the Observatory | documentary | ar | One night with the cleaners, cooks and astronomers of a mountain in the Atacama.
The Lacemaker’s Code | history thriller | be | In occupied Bruges, the pattern is the message.
The People v. a Kangaroo | comedy | au | The defendant has fur, the prosecutor a bandage, and the judge a farm.
Ferry to the Forgotten | fantasy drama | it | On the late boat to a nameless island, everybody remembers one person whom nobody else does.
The Whistleblower’s Wedding | thriller comedy | us | Two hundred guests, and half of them are wearing a wire.
A Bed for the King | comedy history | fr | The king is to sleep one night in the poorest village of Poitou, and there is only one bed.
The Quiet Side of the Moon | scifi thriller | us | For forty-seven minutes of each orbit he is the loneliest man alive. This time somebody knocks.
Children of the Tide Clock | drama fantasy | nl | When the sea comes back for the polder, the village school sails on with the register.
The Bricklayer of Babel | history fantasy | in | He can’t read, can’t count, and is the only one on the tower who still understands everybody.
Cats of the Old Harbour | documentary family | tr | A year in the life of Istanbul’s least employable citizens.
Under the Marquee | drama music | us | A gospel choir on tour in 1963 has one bus, eleven voices and a list of places where it can stop.
Heartbeat of the House | horror | es | The radiators have been knocking since October. The heating was never connected.
Miss Tennick Takes the Train | mystery comedy | gb | She has solved the murder before Crewe. It will be committed after Carlisle.
The Bridge Inspector | drama thriller | it | He signed the report. The bridge stands. He can’t sleep.
The Marzipan King | family comedy | de | A boy who hates sweets inherits the most famous confectioner’s in Lübeck.
When the Parrots Left | documentary drama | br | One morning the town was quiet.
The Seventeenth Camel | comedy family | tr | Seventeen camels for three heirs, and a grandmother who is good at fractions.
Snowfall in Manaus | fantasy drama | br | It snows for one day on the equator, and four strangers do what they had put off until then.
A Suitcase for Ilse | history drama | de | For sixty years a left-luggage ticket has been passed from hand to hand. Today someone redeems it.
The Pickpocket’s Apprentice | crime family | pl | Wrocław, 1947: a boy with quick fingers and a man with only one hand make a living, and a home.
The Last Honest Ghostwriter | comedy drama | us | She has written the memoirs of nine presidents, and one of them has just read his.
Salt Roses | drama | fr | In the salt pans of the Guérande a mother and daughter work the same square, in different years.
The Perfect Getaway Driver’s Ed | comedy crime | us | To keep his licence, the mob’s best wheelman must attend evening classes with sixteen-year-olds.
Fever Chart | medical history | in | Calcutta, 1896: a nurse, a tram conductor and a bookkeeper trace an epidemic to a tap.
The Ice Cream Armistice | comedy history | it | Two armies, one hot afternoon and the only gelato cart in the valley.
Black Sand, White Wedding | thriller romance | is | The groom has been washed up on the beach, and so has his passport, in another name.
The Mountain Postman’s Son | drama family | in | He must deliver one letter before the pass closes, and it’s addressed to him.
Do Not Feed the Poet | comedy drama | ie | A Nobel laureate hides in a petting zoo.
The Fourth Wall Street | comedy scifi | us | A stockbroker notices the audience.
Dark Honey | thriller | nz | The rarest honey on earth comes from a valley that is on no map, and its keeper has had visitors.
After the Carnival | drama | br | On Ash Wednesday, a street sweeper in Olinda finds a queen’s crown, and the queen.
Grey Geese over Gdynia | drama history | pl | An old shipbuilder is invited to the christening of a vessel that carries the name of his accuser.
The Paper Umbrella | animation romance | jp | It was painted for one summer, and has lasted three hundred.
The Bus to Paradise, Nevada | comedy drama | us | Nine passengers, eight winning lottery tickets.
The Orchid Smuggler | adventure crime | mx | He has carried the rarest flower in the world across eleven borders, in his hat.
Sleeping Beauty Retires | comedy fantasy | fr | After a hundred years in bed, she would like to see some countries.
The Replacement Mr Fairlie | scifi thriller | gb | The insurance paid for a replacement, and then the original came home.
The Year Nobody Danced | music drama | mx | When the ballroom loses its licence, the orchestra goes from house to house.
The Stairs at Montefalco | drama thriller | it | Each day she climbs three hundred steps to a convent where nobody remembers letting her in.
Every Other Christmas | comedy romance | us | Since the divorce they alternate the holidays. This year they both have the same wrong date.
Rain on the Tin Soldiers | drama family | se | A boy’s toy army takes in a deserter.
The Man in the Yellow Submersible | adventure comedy | fr | To win back his wife, a timid librarian descends to the deepest point of Lake Geneva.
Eight Rehearsals for a Murder | mystery drama | gb | An amateur company stages the crime that its director has yet to commit.
The Colour of Distance | scifi romance | kr | With eleven light minutes between them, every quarrel has to be planned.
Pigeons over Peckham | comedy drama | gb | A racing pigeon worth two million pounds has moved in with Doreen.
The Last Shepherd of Lozère | documentary drama | fr | Eight hundred sheep, two dogs and a wolf that was here before all of them.
Nobody’s Sonata | music mystery | cz | A student finds a masterpiece behind a radiator, signed with her own name.
The Train That Waited | romance history | in | In August 1947, an engine driver holds the last train to Lahore for one passenger.
Dinner for One Thousand | comedy | de | The caterer has prepared for ten. The fax said otherwise.
The Patron Saint of Pickpockets | crime comedy | es | During Holy Week in Seville, nine thieves carry the statue that they came to steal.
Harbour Lights Out | thriller history | gb | In the blackout of 1942 a pilot boat leads a convoy into port by the sound of one violin.
The Ladder to Nowhere Special | fantasy family | ie | It leans against a cloud at the bottom of the garden.
Red Dust Wedding | drama romance | au | A mail-order groom arrives in the outback with the wrong name and the right hands.
An Inventory of Small Regrets | drama | ca | Before she moves into the home, Marguerite returns everything she ever borrowed.
The Cold Kitchen | thriller crime | dk | The new chef is brilliant, the old one is missing, and the freezer is locked.
When Giants Sleep | animation adventure | is | The hills have begun to snore, and that is new.
The Assistant Undertaker | comedy drama | pl | He’s cheerful by nature, which is a problem.
Three Coins for the Ferryman | fantasy thriller | it | She pays to cross, pays to return, and keeps one coin back.
The House on Wheels | family drama | us | When the landlord calls, a family of seven takes the house with it.
Seventh Night | horror | tr | For six nights the storyteller has kept it outside, and he has run out of stories.
The Accordionist of Pier Six | music drama | fr | He plays for ships that leave, and one day one turns round.
Four Minutes in Naples | crime thriller | it | That’s how long the lights are red.
A Tent in the Ballroom | comedy romance | at | After the roof falls in, a countess and her last tenant camp beneath the chandelier.
Sheepdog Trials | comedy crime | gb | The dog is the only witness, and she has been called.
The Northernmost Bookshop | drama romance | no | She orders one book a year, and he rows it out.
Operation Paper Hat | comedy history | it | In 1944 four bakers dress a village up as a field hospital.
The Second Sun | scifi drama | es | On the day it rises, a farmer has to decide which one to plant by.
Nobody Told the Goat | comedy | tr | The feast is tomorrow, the guests have arrived, and the main course has become a friend.
Room for a Small Piano | drama music | jp | In a flat of eleven square metres in Osaka, a boy practises on a keyboard drawn on cardboard.
The Unmarked Bus | thriller | mx | It stops for those who don’t want to be found.
Sunflower Seeds for General Wójcik | comedy history | pl | A field kitchen is promoted, by mistake, to army headquarters.
How Far Is the Moon by Bicycle | family documentary | nl | Twelve children and a physics teacher find out.
The Lemon Tree Verdict | drama crime | it | A judge is asked to decide who owns the shade.
Somewhere South of Sorry | drama romance | us | He has driven nine hundred miles to apologise, and she has moved.
The Girl Who Counted Trains | mystery drama | in | She has counted them every night for six years, so she knows that one is missing.
A Crown of Nettles | fantasy action | ie | The queen is dead, the heir is nine, and the wolves have been invited.
Postcards from the Front Room | comedy drama | gb | He hasn’t left the house since 1999 and has been everywhere.
The Fish That Ate Venice | documentary comedy | it | It came with the ships, it eats wood, and the city stands on wood.
One More Song for Esperanza | music romance | mx | She was promised a serenade in 1966.
Blue Smoke over Bogliasco | crime drama | it | A fireworks maker blows up the one thing that he wanted to keep.
The Interpreter’s Silence | thriller drama | ch | Two presidents wait for her to translate a sentence that will start a war.
Winter Apples | drama | pl | In a storehouse in the Carpathians, two sisters sort the good from the bad.
The Legend of Big Maureen | comedy sport | ie | She lifts a tractor, then a trophy, then the spirits of County Clare.
The Museum Closes at Five | horror comedy | gb | Kevin was in the lavatory.
Grandmother’s Rifle | western drama | us | She has kept it loaded since 1931, in case he comes back.
Sixteen Pages Missing | mystery | fr | The diary stops on the third of June and goes on, in another hand, on the nineteenth.
A Boat for Mister Lindgaarden | drama family | no | He can’t walk any more, so the village carries the sea to him, bucket by bucket.
Ten Thousand Paper Cranes and a Forklift | comedy drama | jp | A warehouse clerk is to deliver a wish, and it weighs four tonnes.
The Second Life of Lazlo Birkett | thriller scifi | gb | He has been declared dead, and his replacement is better at it.
Cold Coffee, Warm Engine | crime | us | Two policemen sit outside a house for eleven nights, and on the twelfth they’re invited in.
The Snow Globe Affair | comedy mystery | at | The evidence is in the snow globe, and there are nine thousand of them.
When the Well Ran Sweet | fantasy drama | in | One morning the water tastes of mango, and a village forgets to quarrel.
Concrete Flowers | drama music | de | On the nineteenth floor of a Leipzig tower, a retired soprano teaches the lift mechanic to sing.
The Diplomat’s Dog | comedy thriller | be | Peace depends on it having eaten the right treaty.
Salt Flats, 4 a.m. | sport thriller | ar | He has built the fastest car in the world out of nine slower ones.
Love Is a Rented Tuxedo | comedy romance | us | In the pocket is a proposal, and it isn’t his.
The Bridge at Low Water | history drama | fr | In the drought of 1921, a submerged village rises, and so does the question of who opened the dam.
The Umbrella Pine | drama | it | Three brothers own a tree that none of them can see from his own window.
Always Eleven Minutes Past | scifi mystery | ca | The clock has stopped, and it’s the only one telling the truth.
The Last Sardine | documentary | pt | From the net to the tin with the women of Matosinhos.
Strictly Speaking, a Miracle | comedy | es | The statue weeps, the pilgrims come, and the plumber knows why.
Nightfall in Nagano | thriller | jp | Every snow monkey has left the valley, and the tourists have not been told.
Good Boy, Bad Moon | horror comedy | us | He is the best dog in the world for twenty-seven days of the month.
Her Majesty’s Chimney Sweep | family history | gb | Ten-year-old Nell gets stuck in Buckingham Palace and hears something about a war.
The Uninvited Astronaut | scifi comedy | in | On the nation’s first Moon mission, they count three heartbeats, and there are two on the list.
Marble Dust | drama romance | it | The sculptor can’t finish the face, and the model can’t wait.
Seven Ways to Cross a River | adventure drama | br | A doctor, a midwife and a smuggler, and the same river each time.
The Bookbinder’s War | history thriller | nl | He rebinds forbidden books as cookery, and half the city learns to cook.
Everything Is Under the Snow | drama crime | fi | A widow shovels her drive every morning, and one day she stops.
The Tango Inspector | comedy music | ar | The ministry wants to know whether it’s still danced correctly.
Long Shadows at Noon | western | us | The stranger wants his horse back, and he sold it to nobody.
The Secret Ingredient Is Doris | comedy family | gb | The soup factory can’t retire her. It has tried.
A Cathedral of Matchsticks | drama documentary | fr | For thirty-one years he has been building Chartres in a garage in Reims.
Tides Never Apologise | drama | gb | A ferry pilot goes back to the harbour where he made his only mistake.
The Orchestra Pit | thriller music | cz | During the second act, somebody below the stage changes the ending.
What the Snowplough Found | mystery comedy | ca | One boot, one tuba and the deputy mayor.
Polaroids of Strangers | romance drama | us | She buys a box of old photographs, and finds the same man in the background of all of them.
The Sleep of the Just-in-Case | comedy | se | He has insured himself against everything, and it happens on a Thursday.
Lanterns for the Drowned | drama fantasy | kr | Once a year the river gives an hour back.
The Runner from Row Nine | sport drama | ng | In the stadium’s cheapest row sits the fastest girl in Africa, selling oranges.
A Pocketful of Gravel | crime family | cz | Two boys pay their debts in stones, until one of them turns out to be worth a castle.
The Ice Cutters’ Ball | romance history | us | In the winter of 1899, the lake is cut into blocks, and she is on the other side.
Nineteen Steps to the Cellar | horror | pl | There were eighteen when we moved in.
Grand Hotel Nowhere | comedy drama | ch | It has five stars, a view and no road.
The Man Who Rented the Sea | fantasy comedy | pt | Paid in advance, with a deposit for the waves.
Children of the Night Market | family adventure | kr | When the grown-ups fall asleep, somebody has to sell the noodles.
Your Call Is Important to Us | thriller comedy | in | He’s in a queue, she’s in a call centre, and there’s a bomb in the lift.
The Weaver of Waterloo Street | history drama | gb | She weaves the names of the fallen into a carpet for the generals to walk on.
Return of the Lesser Spotted Aunt | comedy family | gb | She was last seen in 1987, over the Serengeti, in a balloon.
Thunder in the Teacups | documentary drama | jp | Living next to a volcano that has been about to erupt for forty years.
Half a Loaf Is a Weapon | comedy action | fr | A baker in Lyon defends his street with what he has, and it’s yesterday’s.
The Apple Thief’s Confession | drama | de | He stole one in 1944, and it saved somebody’s life.
Bridge of Borrowed Ropes | adventure family | in | To reach the school across the gorge, every house gives up its washing line.
The Sculptor of Smoke | mystery romance | fr | His works last eleven seconds, and she has seen one twice.
Once More unto the Beach | comedy history | gb | The Home Guard of Little Wexcombe prepares to repel an invasion and gets a hen party.
The Clockmaker of Kampala | drama | ng | His clocks all run ten minutes slow, out of kindness.
Midnight Inventory | crime thriller | us | She counts the stock of a department store by torchlight, and counts one mannequin too many.
An Elephant Never Regrets | animation comedy | in | She has eaten the wedding cake, and would do so again.
The Sugar Bowl Spy | thriller history | at | In the Vienna of 1955 a waiter reads the future of Europe in who takes how many lumps.
A Room without a Clock | drama | us | In the family waiting room of a county hospital, one night lasts three generations.
The Lobster Who Knew Too Much | comedy crime | ca | It’s evidence, it’s dinner, and it’s gone.
Dust on the Violin Case | crime music | pl | He has not opened it since the robbery.
Three Summers in Skagen | romance drama | dk | The same beach, the same two people, and each time one of them is married.
The Cave of Forgotten Laundry | comedy adventure | es | A school trip gets lost under the Alhambra with eleven children and one packed lunch.
The Healer of Silver Fork | western drama | us | A healer walks into a silver town where only the horses are well.
Nobody Leaves Port Vila | thriller | nz | The customs officer has stamped the same passport twice, and both men were smiling.
My Mother’s Other Kitchen | drama family | in | In the house across the river there’s a woman who cooks exactly like her.
The Lighthouse Inspector’s Wife | history romance | fr | He counts the flashes. She counts the days.
Borrowed Thunder | music drama | us | The drummer is deaf, the band is broke, and the storm is in four-four time.
Still Life with Burglar | comedy crime | be | The painter won’t call the police until he’s finished the portrait.
The Great Tulip Caper | history comedy | nl | In 1637 one bulb is worth a house, and the cook has just fried it.
The Colder Half of the Bed | drama | se | He sets two places, cuts two slices and sleeps on the left.
Satellite of Lunch | scifi comedy | us | Their sandwiches are in orbit, and so is Kyle.
The Sea Has No Corners | adventure drama | pt | A fourteen-year-old stowaway learns to steer by the only man aboard who can’t see.
Wolves in Tailored Suits | thriller | gb | At the firm’s annual hunt, the newest partner notices that there are no horses.
When Grandpa Joined the Circus | family comedy | it | He said he was going out for bread.
The Vineyard of the Drowned | horror drama | fr | It’s an exceptional vintage, and nobody should ask why.
A Minor Constellation | romance scifi | jp | He names a star after her, and it goes out.
Chasing the Bread Van | crime comedy | ie | It’s carrying forty loaves and the takings of nine bookmakers.
The Cellist of Block Nine | music history | pl | She plays behind a wall in Warsaw, and the whole house breathes in time.
Hotel Room Number Zero | mystery horror | de | The guest has checked out, in every sense.
Tell Me When It’s Over | drama romance | us | They agree to break up after the film. It’s a very long film.
The Pearl Diver’s Breath | documentary sport | kr | At eighty-two she still goes down twenty metres, on a single one.
Seven Donkeys for Seven Sins | comedy adventure | it | A penance in the Abruzzi, on four-legged terms.
The Invisible Ferryman | fantasy family | no | He takes you across if you don’t look round.
The Mayor, the Mare and the Missing Million | comedy western | us | Only one of them can be trusted, and she bites.
Glacier Express to Nowhere | thriller | ch | The tunnel is nine kilometres long, and they have been in it for an hour.
Letters to a Lighthouse | romance family | gb | She is nine and writes to the light, and one day it writes back.
Ash Wednesday in Oruro | drama | ar | The devils take off their masks, and one of them keeps his on.
An Orchestra of Kettles | music comedy | gb | It boils down to timing.
The Woman Who Folded the Sky | fantasy history | jp | For the emperor’s birthday she is to make a paper heaven, and he wants to live in it.
Sorry, Wrong Avalanche | comedy sport | at | The rescue dog has found somebody else.
The Last Coal Ship | drama history | gb | Seven men take the Eleanor Marsh to the scrapyard, the long way round.
The Understudy’s Revenge Is Postponed | comedy mystery | us | The star is allergic, the nuts are ready, and it’s snowing.
The Night Market Killings | crime thriller | kr | Each victim has paid, eaten and tipped.
A Keeper among Lions | documentary family | za | A zookeeper’s first year in the wild, observed by lions.
The Nine Lives of Oskar Reinbeker | history comedy | de | An escape artist gets out of everything, including the twentieth century.
Snow on the Pyramid | scifi mystery | tr | The forecast was for sand.
Somewhere a Piano Is Falling | comedy romance | fr | Four removal men, two lovers and the fifth floor.
The Thief of Lost Hours | fantasy thriller | cz | He steals the time that nobody misses, until somebody does.
The Road He Was Told to Forget | crime drama | gb | A detective returns to the road that he was told to forget.
The Watermelon Treaty | comedy history | tr | Peace talks break down over the seeds.
She Drove All Day | drama adventure | au | Twelve hundred kilometres with her husband’s ashes, his dog and his other wife.
The Weight of a Feather Bed | romance history | pl | For her dowry she plucks nine hundred geese, and falls for the gooseherd.
One Tent, Two Mothers | family comedy | ca | His, hers, and a bear.
A Comma in the Death Sentence | history thriller | in | The clerk moves it by one word, and a man walks free.
Night Shift at the Snow Globe Factory | fantasy romance | at | Someone inside is waving.
The Mole of Monte Carlo | crime comedy | fr | He has been digging for eleven years, and comes up in the wrong bank.
Our Last Good Ladder | drama comedy | ie | Two neighbours, one gutter and forty years of borrowing.
The Lioness of Gate Eleven | action thriller | in | A baggage handler has ninety seconds, one trolley and the minister’s suitcase.
The Cinnamon Bear | family fantasy | se | He was baked on a Monday, and has left the kitchen.
Fugue for Two Burglars | music crime | at | One steals the manuscript, the other can’t stop humming it.
Where the Ice Road Ends | thriller drama | ca | In April the road melts, and somebody has to drive it last.
Twenty-Six Letters to Leningrad Street | romance drama | fi | One for each letter of the alphabet, and she is stuck on X.
The Amateur Volcano | animation comedy | is | Little Hekla has hiccups.
A Widow for All Seasons | comedy drama | it | She has buried four husbands and is in mourning for the fifth, who is at the door.
The Carpet Seller’s Last Flight | fantasy adventure | tr | It has moth holes, a mind of its own, and one more trip in it.
The Third Row from the Back | drama | us | A bus driver in Montgomery keeps a seat free for somebody who won’t get on any more.
Quicksand Waltz | thriller romance | mx | The more they struggle, the closer they get.
A Pension for Pirates | comedy adventure | gb | Captain Orrell is sixty-five, and the fund has been buried.
Silence, Camera, Chickens | comedy documentary | in | A village near Madurai makes its own action film, on one phone and no budget.
When the River Wore Red | horror history | de | Every hundred years the dyers of Rothenfels are owed a colour.
The Astronomer’s Umbrella | romance comedy | es | He only looks up, she only looks down, and they meet in the middle of the road.
The Truth about Tuesday’s Soup | mystery family | gb | The whole school is asleep, except for Winifred, who brought sandwiches.
Fifty Ways to Boil a Frog | thriller drama | us | The terms of employment change a little every month.
The Lighthouse at the End of the Street | family fantasy | nl | Nobody remembers building it, and the sea is forty miles off.
Marathon of the Sands and Sofas | comedy sport | gb | They have trained for it all their lives, mostly lying down.
The Eleventh Tulip | scifi thriller | nl | A flower that doesn’t exist blooms in eleven laboratories at once.
The Boy with the Tin Drumsticks | music family | br | He plays on everything: gutters, buses, and the mayor’s car.
Return to Sandcastle Bay | drama romance | au | At low tide you can still see where they wrote it.
The Innkeeper’s Third Daughter | fantasy romance | ie | The first married a prince and the second a fool, and she has read the contract.
Eight Days of Fog | mystery crime | it | In the Po valley nobody sees his own hand, and somebody lifts it.
Please, Not the Tuba | comedy music | ch | On the alp they have one instrument left for the new boy.
The Grandmother Algorithm | scifi comedy | kr | She predicts the stock market from her knees.
A Horse Named Monday | drama western | us | Nobody likes him, and he’s never lost.
Candles for the Power Company | comedy drama | ng | The lights go out at the worst possible moment, on purpose.
The Jaw of Bone Creek | adventure history | us | In the Badlands of 1877 two professors fight over a jaw that hasn’t finished biting.
The Bell under the Lake | fantasy mystery | at | On still evenings you hear it. Tonight somebody is ringing.
The Twenty-Sixth of December | comedy family | it | It’s the twenty-sixth of December and no one has gone home.
The Girl on the Other Escalator | romance comedy | jp | Every morning she goes up while he goes down.
The Hangman’s Vegetarian Phase | comedy history | gb | The rope-maker is worried, the prisoners are delighted.
The Parrot’s Testimony | crime comedy | br | He saw everything and repeats it, with improvements.
Nordwand im Nebel | adventure thriller | ch | Two ropes go up the mountain, and three come down.
Les Gants de Madame Roussanne | mystery drama | fr | She never takes them off, not even to play the piano.
Ein Koffer voller Regen | family fantasy | de | In the drought, a girl remembers what her aunt has in the attic.
La Última Función | drama music | es | The theatre will be sold at midnight, and the company refuses to reach the end of the play.
Il Ladro di Campane | comedy crime | it | He steals church bells, and the villages have never slept so well.
Das Gewicht der Möwen | drama | de | A harbour pilot who can no longer see the sea hears exactly where it is.
Une Chaise pour Personne | comedy drama | fr | At the Sunday table there’s always one place too many, and today somebody sits down.
La Casa de los Relojes Parados | horror | es | When she winds the first one, someone upstairs gets out of bed.
Die Tante aus Übersee | comedy family | de | She arrives with nine trunks, and one of them sneezes.
Le Bal des Contrôleurs | romance comedy | fr | A ticket inspector falls for a woman who has never once bought one.
O Silêncio das Amendoeiras | drama romance | pt | When the almond trees bloom, he speaks, for three weeks a year.
Sote ved Havet | drama history | no | The last chimney sweep of the coast climbs down into a secret of the war.
Kızıl Kayık | drama adventure | tr | His father painted the boat red, so that somebody would see it go.
Ostatni Fotograf | drama mystery | pl | In his window hang the portraits of a whole town, and all of them look at the same spot.
`;

/** By the movie’s first genre. */
export const TAGLINES: Record<string, string[]> = {
  drama: [
    'Some doors only open once.',
    'What you leave behind packs its own bags.',
    'Everybody comes home to something.',
    'The truth keeps. People don’t.',
    'One winter. One house. One last chance to say it.',
    'It was never about the money.',
    'Forgiving is the easy part.',
    'You can’t hurry the tide.',
    'Nobody asked her. That was the mistake.',
    'A small life, told at full height.',
  ],
  comedy: [
    'It seemed like a good idea at breakfast.',
    'What could possibly go right?',
    'Bring a spare.',
    'Nobody panic. Somebody else already has.',
    'They had one job, and it wasn’t this one.',
    'A story of love, honour and inadequate parking.',
    'The plan was perfect. The people weren’t.',
    'Please remain seated until the goat has come to a complete stop.',
    'Half as clever. Twice as lucky.',
  ],
  thriller: [
    'Count the exits.',
    'Someone has already read this.',
    'The last one to know is the first to go.',
    'Trust is a matter of timing.',
    'He checked twice. It was there the third time.',
    'You are exactly where they want you.',
    'Don’t answer.',
  ],
  mystery: [
    'Everybody has an answer. Nobody has asked the question.',
    'The clue is in the room with you.',
    'One of them is telling the truth.',
    'Read the small print.',
    'The past has kept the receipt.',
  ],
  crime: [
    'Steal from the best.',
    'The perfect crime needs one imperfect friend.',
    'Every job is the last one, until it isn’t.',
    'Honest work, dishonestly done.',
    'Crime pays. Badly.',
  ],
  scifi: [
    'Tomorrow called. It’s running late.',
    'The future has been here before.',
    'Four light years from the nearest help.',
    'Somebody left the universe running.',
    'They found out what we are for.',
  ],
  romance: [
    'Some people you meet. Some you miss.',
    'Right person, wrong platform.',
    'Love is a matter of standing in the same rain.',
    'He wrote every day. She answered once.',
    'It only takes one summer.',
  ],
  horror: [
    'Leave the light on. It won’t help.',
    'It has your mother’s voice.',
    'The house was here first.',
    'Do not count them twice.',
    'Sleep well.',
  ],
  adventure: [
    'Beyond the last map.',
    'The way back is another story.',
    'Take bread, rope and somebody you trust.',
    'No road. No matter.',
  ],
  fantasy: [
    'Every wish has a return address.',
    'Once upon a time was yesterday.',
    'Magic is just work that nobody saw.',
    'The forest remembers its guests.',
  ],
  history: [
    'The ones who weren’t in the painting.',
    'History was made by people with other plans.',
    'Before the books were written, somebody had to live it.',
    'An empire, a secret and a very long winter.',
  ],
  family: [
    'Big trouble. Small shoes.',
    'For everyone who was ever too young to go along.',
    'Home is where they save you the last pancake.',
    'Every hero has a bedtime.',
  ],
  western: [
    'The law was a long ride away.',
    'One town. Two stories. No witnesses.',
    'Dust settles. Debts don’t.',
  ],
  sport: [
    'Last place has the best view of the race.',
    'You only lose when you count.',
    'Run like nobody’s timing.',
  ],
  music: [
    'Listen for the one who isn’t singing.',
    'Every song has an owner.',
    'Play it like you mean to leave.',
  ],
  documentary: ['It was there all along.', 'Look closer.', 'Nothing happens. Then everything does.'],
  animation: ['Small wings. Enormous plans.', 'Drawn to trouble.', 'Bring a grown-up. They’ll need you.'],
  action: ['No brakes. No backup. No breakfast.', 'Run now. Explain later.', 'She was only asked to drive.'],
  medical: ['First, do no harm. Then, do something.', 'The night is long, and the list is longer.'],
};
