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
The Day of Two Suns | scifi drama | es | On the day it rises, a farmer has to decide which one to plant by.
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
The Woman in the Weather Balloon | adventure comedy | us | She only meant to check the valve.
Cinnamon and Gunpowder Street | drama history | in | A spice warehouse in old Cochin hides a rebellion under eleven tonnes of pepper.
The Last Tram to Ostend | thriller drama | be | Nobody gets off between Knokke and the end of the line, and one seat is empty.
Half-Term at the End of the World | family scifi | gb | The sirens go off during a school trip to a nuclear bunker, and only Miss Pellow has the packed lunches.
The Carpenter’s Paradox | scifi drama | ca | He builds a door, goes through it, and finds the tree he made it from.
Her Name Was on the Boat | drama mystery | pt | The trawler came home without its crew, freshly painted and renamed.
A Watched Kettle | comedy | gb | A support group for people who can’t wait.
The Quarryman’s Requiem | drama music | fr | In a disused quarry near Nîmes, eighty workers sing for the one who is still inside.
Second Class to Yesterday | romance scifi | cz | The ticket was cheap because the carriage is attached to 1938.
The Bears of Brasov Street | comedy family | pl | They come down for the bins and stay for the karaoke.
A Good Day to Sell Umbrellas | comedy crime | kr | It’s raining, the bank is open, and everybody looks the same.
The Girl with the Borrowed Voice | fantasy music | it | She trades her silence for a song, and the owner wants it back.
Last Orders in Longyearbyen | comedy drama | no | The northernmost pub in the world is sinking, one centimetre a round.
The Man Who Photographed Wind | documentary | es | Forty years of laundry, grass and hats.
No Vacancy in Valhalla | fantasy comedy | is | Leif dies of an allergy and is put on a waiting list.
Five Men and a Gold Tooth | western crime | mx | It has been in the mouths of five men, and all of them are dead.
Swimming Lessons for Soldiers | drama history | dk | In 1943 a lifeguard teaches forty men to cross the Sound by night, and says nothing about where to.
The Very Patient Assassin | comedy thriller | ch | He’s been undercover as a kindergarten teacher for nine years, and the play is on Friday.
The Orchard Keeper’s Ghost Story | horror family | gb | She tells it every autumn, and every autumn it’s a little longer.
The Longest Penalty Shoot-out | sport comedy | ar | It’s the two hundred and eleventh kick, and the goalkeepers have become friends.
The Stone Collector | drama romance | it | Every stone on her windowsill stands for somebody who said he’d be back.
Wintering with Wolves | documentary adventure | ca | She followed one pack for a winter, and in the end it followed her.
The Bank Holiday Murders | crime comedy | gb | It always rains, somebody always dies, and there’s always a queue.
Under the Same Leaking Roof | drama comedy | in | Three generations, eleven buckets, one monsoon.
The Chess Player of Cell Four | drama history | tr | They tap the moves on the pipes, and he has never seen his opponent.
Bring a Plate | comedy family | au | The new vicar takes the invitation literally and brings one plate.
The Second Winter of Agnes Halvorne | drama | no | The doctor gave her one, and she has plans for another.
Ping Pong with the Enemy | sport history | kr | In 1991 two halves of a country have forty-six days to become one team.
The Elevator Operator’s Dream | romance drama | us | For thirty years he has taken people where they wanted to go.
Hard Cheese | comedy crime | it | Ninety wheels of parmesan, one forklift, and the slowest getaway in history.
The Fisherman Who Couldn’t Lie | family fantasy | ie | It was this big. It really was.
Every Window in Havana Street | drama romance | mx | A glazier repairs what the storm has left, and sees how everybody lives.
The Doll Hospital of Rua Nova | horror drama | pt | In Lisbon’s oldest repair shop one patient discharges herself.
A Tenor in the Trenches | history music | be | On Christmas Eve somebody sings, and nobody knows from which side.
The Quiet Revolution of Mrs Dobrzycka | comedy history | pl | In 1980 she refuses to queue, and by the evening four thousand people stand behind her.
Nineteen Candles Too Few | comedy drama | fr | She has been forty for some time.
The Whale in the Reservoir | fantasy mystery | us | It is eleven hundred miles to the sea, and the fishermen have stopped laughing.
Moonlight Removals | crime comedy | gb | They move people who can’t be seen moving.
Three Days to Timbuktu Road | adventure thriller | fr | To save the manuscripts, a librarian hires the only driver who can’t read.
The Pumpkin Kings | documentary comedy | us | Nine hundred kilos, one pick-up truck and a marriage at stake.
Everyone’s Favourite Stranger | thriller drama | se | He’s at every wedding in the photographs, and nobody invited him.
The Milliner’s War | history drama | gb | In 1917 she sews hats for widows, and hides the names of deserters in the ribbon.
Once There Was a Bridge | romance drama | it | They grew up on two banks of one river, and the war took the middle.
Robot Wanted, No Experience Necessary | scifi comedy | jp | The noodle bar at Ueno needs a pair of hands, and gets eleven.
The Bride of Birkett’s Mill | horror history | gb | The wheel turns whenever there’s a wedding, with or without water.
The Cloud Painter | animation fantasy | kr | Somebody mixed the wrong grey.
Seventy-Two Steps of Snow | sport drama | at | The hill is closed, the record stands, and she is sixty-one.
The Rain Dancer’s Accountant | comedy drama | us | Results can’t be guaranteed, says the invoice.
Trouble at the Garden Centre | comedy horror | gb | The carnivorous section has been watered by mistake with something else.
Night Swimmers of Ohrid Lake | drama romance | it | Every night they meet in the middle, and neither has ever seen the other on land.
The Salt Merchant’s Donkey | family adventure | tr | She knows the way, the tricks and the price of salt.
An Alibi for Antonia | mystery romance | es | He swears that she was with him, and he has never met her.
The Last Laugh of Lorenzo Gambacorta | comedy music | it | The greatest clown of his time is buried to thunderous applause, which wakes him up.
The Stoker of the Brocken | drama history | de | The last stoker on the Harz railway is told that the future is diesel, and takes the future for a ride.
Echoes in the Ski Lift | thriller | at | The lift has stopped, it’s Sunday evening, and it opens again on Friday.
The Dressmaker’s Dummy | horror comedy | fr | It’s a perfect size thirty-eight and can’t stand the autumn collection.
Two Tickets to Elsewhere | romance adventure | us | They win the same honeymoon, separately.
The Grave of the Unknown Comedian | comedy drama | us | At the funeral of a man who never got a laugh, somebody starts.
Barefoot over Broken Hill | drama sport | au | He runs because the bus doesn’t come.
The Owl and the Auditor | comedy family | nl | A wildlife park is to be closed for lack of order, by a man with a very tidy briefcase and a bird on his head.
A Map of Other People’s Gardens | romance comedy | gb | He cuts through nine of them on his way to work, and in the seventh somebody has put out a chair.
The Winter Palace Plumber | history comedy | pl | In October 1917 he’s the only man in Petrograd who knows where the water goes.
Before the Ferry Leaves | drama thriller | dk | She has eleven minutes to find out which of her two sons is aboard.
The Great Sardinian Sheep Strike | comedy documentary | it | They have laid down their wool.
The Weight of Small Birds | drama | br | A boy from São Luís trains finches for a man who doesn’t want them to sing.
Kite Season in Lahore Street | family drama | in | The string is glass, the sky is full, and there’s only one red kite.
The Tax Inspector’s Tango | romance comedy | ar | He came for the books and stayed for the second lesson.
The Forger’s Daughter Signs | crime drama | nl | For the first time in her life she puts her own name on a picture.
Polar Opposites Attract Bears | comedy romance | no | Two researchers who can’t stand each other share one hut, one heater and one very interested neighbour.
The Man Who Came Back as Himself | mystery scifi | us | It’s his face, his voice and his dog, and the dog isn’t fooled.
Ten Past Midnight in Macao Street | action thriller | kr | The croupier has seen the card, the gun and the exit, in that order.
A Spoon for the Devil | horror history | tr | Whoever sups with him should bring a long one, and she carves them.
The Amazing Mrs Featherstone-Haugh | family fantasy | gb | She’s eighty, she’s airborne, and she would like her hat back.
Everything but the Goat | comedy drama | fr | In the divorce they have agreed on everything else.
The Understudy of Don Quintanar | comedy history | es | For one night in Salamanca the servant plays the knight, and the knight is a much better servant.
Signals from Station Nine | scifi thriller | fi | The station was never built, and it asks for supplies.
Mountain of Wool | documentary family | in | Six hundred goats, one pass, and a shawl that fits through a ring.
Eleven Fishermen and a Pop Song | music comedy | gb | A failed pop star records an album with eleven fishermen, who don’t do second takes.
The Bailiff’s Piano | drama music | de | He has come to take it away, and he can play.
Grandma Got the Getaway | crime family | us | The loot is in the knitting.
The Invisible Half of Alice Orrell | fantasy drama | gb | It’s the left one, and it’s having a much better time.
The Lake That Swallowed the Music | mystery music | ch | Every summer a grand piano is played on the raft, and this summer it plays on from below.
The Day the Cows Come Down | comedy documentary | at | The day of the descent, with flowers, bells and a strike.
The Fog Horn Sonata | music romance | ca | He has tuned it to her favourite key.
Bus Stop at the End of Time | scifi comedy | gb | There’s a replacement service.
The Cold Case of Warm Milk | mystery family | nl | Eleven-year-old Sofie wants to know who drinks it.
Tomorrow’s Fish | thriller comedy | jp | At Toyosu market the paper round the tuna is dated the day after.
An Ordinary Man’s Guide to Volcanoes | comedy adventure | is | Step one: don’t.
The Silver Anniversary Job | crime romance | fr | After twenty-five years of marriage they rob the bank where they met.
The Night They Moved the Border | history comedy | de | In the morning half the skittles club is abroad.
Dancing on Frozen Ponds | romance sport | pl | He skates in circles, she skates away.
Old Dogs, New Crimes | crime comedy | us | The retired sniffer dog can’t stop finding things.
The Tower of Unsent Letters | fantasy romance | it | They’re delivered at night, to those who would have liked to get them.
La Caisse de 2140 | mystery family | fr | In a museum’s attic two children open the crate that says “not before 2140”.
Der Mann, der den Regen zählte | drama | de | He has written down every drop since she left, and it has stopped.
Las Tortugas de Doña Pilar | comedy family | mx | They’re older than the house, slower than the law, and they own both.
Il Silenzio del Campanaro | drama mystery | it | When he stops ringing the bells, the village discovers how late it is.
Un Train pour Tante Odette | comedy romance | fr | She wants to go to the sea, and the whole carriage decides to take her.
Neun Tage Nebel | thriller | de | On Heligoland there are no cars, no ferries and, since Monday, no mayor.
El Jardín de los Ausentes | drama fantasy | ar | She plants a rose for everybody who has left, and one of them comes up in winter.
The Cello under the Ice | drama music | fi | In March the lake gives back the case, and it isn’t empty.
Hands Up, It’s the Caterers | comedy crime | us | The hostages are hungry, the robbers are hungry, and the buffet is for a wedding.
One Hundred Days of Rice | documentary drama | jp | From the first seedling to the last bowl, with a family that eats in silence.
The Wolf of Platform Nine | family fantasy | de | He’s big, he’s grey, and he only wants to go to Bremen.
An Evening with the Poisoners | mystery comedy | gb | Eleven guests, ten of them experts, and a soup.
The Ballad of the Broken Lift | romance music | es | The caretaker sings up the shaft, and from the sixth floor somebody answers.
Southbound with Somebody’s Mother | comedy adventure | us | She got into the wrong car at the petrol station and likes the music.
Blood Orange Season | crime drama | it | The harvest is ripe, the pickers have stopped, and the landowner’s son is in the well.
The Sleepwalker’s Marathon | sport comedy | kr | Awake he can’t run for a bus.
A Lantern for Lieutenant Skarsvik | history thriller | no | In 1942 a girl on skis has to find one man in eleven hundred square kilometres of dark.
The Truth Is in the Trifle | comedy mystery | gb | Somebody at the parish fête has used the good sherry.
House of Nine Daughters | drama family | in | He wished for a son, and got a cricket team.
The Astronaut’s Allotment | scifi drama | gb | After fourteen months in orbit all he can talk to are the beans.
Le Secret de la Pâte Feuilletée | comedy crime | fr | The recipe has seven hundred and twenty-nine layers, and a corpse in one of them.
When the Lighthouse Blinked | horror | ca | For two hundred years it had not.
The Rabbit Who Read Maps | animation adventure | nl | She’s the only one in the burrow who knows what’s beyond the carrots.
Payday at the Mirage Mine | western thriller | us | The wages come up the valley once a month, and today the whole town is waiting for them with a gun.
The Second Honeymoon of Mr and Mrs Death | fantasy comedy | mx | He’s been working too hard.
The Bandstand | drama romance | gb | Every Sunday since the war there have been six musicians, and this Sunday there are five.
A Hat Full of Thunder | western family | ca | The boy has a horse, a drum and nobody who believes him about the dam.
The Interpreter of Storms | drama thriller | is | Three ships ask her for the way home, and she can only answer one.
Tea at the Edge of the Crater | documentary adventure | in | On Barren Island lives a man who has been measuring the ground with his feet for thirty years.
The Last Word in Luggage | comedy romance | it | They have the same suitcase, the same flight and very different underwear.
Somebody Fed the Ghost | family horror | us | Now it wants breakfast.
The Boxer from Bakery Lane | sport drama | pl | At four he kneads, at six he fights, and his left is full of flour.
The Red Ink Editor | thriller drama | tr | An editor crosses out a name in a manuscript, and the next day its bearer is missing.
The Summer of the Borrowed Boat | family romance | se | They were only going to take it as far as the island.
Love in a Cold Store | romance comedy | dk | Minus eighteen degrees, two night workers and four tonnes of prawns.
The Canary in Apartment Twelve | thriller | fr | It has stopped singing, and the neighbours have a headache.
Eleven Ways to Say No | comedy drama | jp | He’s to dismiss forty people and can’t bring himself to say it.
The Glassmaker’s Breath | history romance | cz | In the last vase that her husband blew, there’s still some of his air.
The Teaspoon Tunnel | crime comedy | ie | They are going to dig their way in.
The Snow Leopard’s Accountant | comedy adventure | in | The reserve has been sponsored, the leopard has to be counted, and she declines.
Dead Man’s Deckchair | mystery comedy | gb | He’s been sitting there since Tuesday, and he’s paid until Friday.
The Hour of the Heron | drama | nl | At dusk two brothers stand on the same dyke and wait for the other to begin.
Cinema Under the Stairs | family drama | tr | In a house without electricity, a boy shows films with a candle and his fingers.
Ashes and Accordions | music drama | ar | Before he died he asked for a tango at the southern tip of the continent.
A Perfectly Good Explanation | comedy scifi | us | There is one, and it’s standing in the garden.
The Beekeeper’s Alphabet | drama family | pl | Grandfather has forgotten the words but not the bees.
Gravity Takes a Holiday | scifi family | fr | From the fourteenth to the twenty-first of July, everyone should hold on to something.
The Smuggler’s Knitting Pattern | history crime | gb | Knit one, purl one, landing at midnight.
Blind Date with a Lighthouse Keeper | romance comedy | no | She takes three ferries and a helicopter, and he’s forgotten to tidy up.
The Night Has Eleven Doors | horror fantasy | es | She’s opened ten of them.
The Overnight Success of Wilma Quandt | comedy music | de | It took fifty-two years.
A Baby Camel for Bethlehem Street | family comedy | it | They’re late, they’re lost, and she won’t leave their side.
The Weight of the Crown Prince | comedy history | at | To be weighed in gold, he’s been eating since Easter.
Between Two Songs | thriller music | us | On the tape, between two songs, somebody is being murdered.
What the Tide Owes Us | drama crime | pt | Nine families live off what is washed ashore, and this morning it’s a man with a key.
The Botanist Who Fell Upwards | fantasy comedy | gb | She only let go of the branch for a second.
Hello from the Other Hemisphere | romance drama | nz | Her summer is his winter, and they’ve agreed to meet in autumn.
The Yellow Coat of Dorpstraat | mystery thriller | be | Everybody in the village remembers the coat, and nobody the child.
The Understaffed Apocalypse | comedy scifi | ca | Two of the four horsemen have called in sick.
A Choir of Carpenters | music documentary | ch | They build the stage by day and stand on it at night.
The Postmistress Reads Ahead | comedy drama | ie | By the time that you get your letter, she has answered it.
Nine Nights in the Bell Tower | horror history | de | The plague is below, the rats are on the stairs, and the ringer counts.
The Invention of Sunday | history family | fr | In 1906 a nine-year-old girl from the spinning mill asks the minister what it’s for.
Sand Castles for Sale | comedy | pt | The estate agent has a sea view, high ceilings and six hours.
The Man with the Paper Shoes | drama family | kr | He folds a new pair each morning and walks as far as they last.
Ransom for a Garden Gnome | crime comedy | de | A letter made of seed packets arrives at number eleven.
The Wandering Wardrobe | fantasy family | pl | It came with the flat, and on Thursdays it goes out.
Two Sisters and a Tiger Tank | history comedy | be | It’s parked in the orchard, it runs, and the mayor wants it for the parade.
The River Takes the Late Shift | thriller drama | br | A ferryman who works at night sees what the city throws away.
Nightingales of Gate Four | music drama | in | The women of the cotton mill sing in time with the looms, until the looms are sold.
The Slowest Chase in History | comedy action | nz | A combine harvester, a milk float and a hundred and forty kilometres of straight road.
The Apprentice Saint | comedy fantasy | it | She still needs two miracles and a decent halo.
Every House Has a Button | scifi thriller | se | Nobody has ever pressed it, and today is the neighbour’s birthday.
The Winter Ferryman | drama | fi | In summer he carries tourists, and in winter he walks ahead over the ice with a pole.
Dinner with the Other Me | scifi comedy | us | He ordered the fish.
The Lost Verse of the Anthem | history mystery | tr | It was sung once, by one regiment, and nobody came back.
The Peanut Vendor’s Orchestra | music comedy | mx | The tuba is a drainpipe, and the president is coming.
A Short Delay at Saint-Quentin | romance drama | fr | The train stands still for forty minutes, which turns out to be enough.
The Lady in the Left Luggage | crime mystery | cz | The trunk was handed in on Monday and knocked on Wednesday.
When the Baker Slept In | comedy family | at | A whole town without rolls, and it’s only half past six.
The Marriage of Fire and Rescue | comedy romance | au | He starts barbecues, she puts them out.
Footprints on the Ceiling | mystery family | gb | Size five, and heading for the lamp.
The Last Honest Umpire | sport drama | in | It was out. Nobody wants to know.
Forty Fathoms of Forgiveness | drama adventure | no | Two divers who haven’t spoken since the accident go down to it together.
The Sugar Chandelier | history romance | at | It’s to hang for one evening, over the dance that decides two countries.
Der Gast aus Zimmer Null | comedy mystery | at | He pays in advance, has no reflection and recommends the strudel.
Les Oies Sauvages d’Octobre | drama | fr | Every autumn they fly over the farm, and every autumn his sister says that she’ll go with them.
La Sombra del Naranjo | romance thriller | es | She buries his letters under the orange tree, and somebody digs them up and answers.
`;

/** The taglines of movies, by their first genre. */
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
