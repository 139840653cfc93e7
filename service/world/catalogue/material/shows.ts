/** One show a line: its title (= the original one), genres, country, and what it is about. */
export const SHOWS = `
The Tidewater Ledger | drama crime | gb | A harbour clerk finds forty years of drownings written down in her father’s hand, each one dated a day early.
Night Ferry to Oslund = Nattferja til Oslund | mystery thriller | no | Eleven passengers board the last crossing of the season. Ten walk off, and the manifest says there were always ten.
Second Breakfast Club | comedy | us | Five retired crossing guards meet every morning at a diner to solve problems nobody asked them to solve.
Halfway to Halloran | drama western | us | Two brothers drive their late father’s cattle four hundred miles to a buyer who may not exist.
La Maison des Marées | drama romance | fr | On an island cut off twice a day, the new schoolteacher inherits a house, a debt and the neighbour who expected both.
Glass Orchard | scifi drama | ca | Botanists at an Arctic seed vault wake a tree that has been extinct for nine thousand years, and it answers.
The Understudies of Bellweather Street | comedy drama | gb | A theatre company discovers that its entire cast has quit, leaving opening night to the people who know every line and have never said one.
Kaltwassertal | crime thriller | de | A forensic diver returns to the reservoir where her village was drowned, because someone has been living in it.
Fourteen Minutes of Weather | comedy | us | The least watched forecast in Nebraska is written by a poet, read by a former wrestler and, lately, always right.
Saint Corvin | drama | ie | A country hospital run by three nuns and one bankrupt surgeon refuses to close, whatever the letters say.
The Lanternmakers | fantasy adventure | gb | In a city where light is rationed, two apprentices learn to bottle the dawn and become the most wanted children in the empire.
Bureau of Small Mercies | comedy fantasy | us | Behind an unmarked door at the county office, four clerks approve or deny the tiny miracles people never notice.
Hinterhof Ost | history drama | de | In the last summer of a divided Berlin, a piano tuner carries messages between flats that the maps say are empty.
Red Clay County | crime drama | us | The sheriff’s first case as a widow is the accident that made her one.
Mokpo Station = 목포역 | romance drama | kr | Every night the last train brings a woman to the wrong town, and every night the stationmaster pretends he was about to close.
The Quiet Floor | thriller | gb | A sound engineer hired to silence a luxury tower realises that one flat has been making a noise only she can hear.
Paper Moons of Kyoto = 京都の紙の月 | drama family | jp | Three sisters reopen their grandmother’s lantern workshop with one surviving pattern and no idea who ordered it.
Grandmaster Flat | comedy sport | us | A chess prodigy who quit at twelve is forty now, sells carpets, and has just been challenged by a nine-year-old in the shop.
Les Heures Creuses | comedy | fr | The night team of a motorway rest stop keeps truckers awake, lovers apart and the coffee machine barely alive.
Ironmouth | drama history | gb | In a Welsh steel town of 1926, the strike committee, the brass band and the bakery are all run by the same exhausted woman.
Softest Place on Earth | documentary | nz | A year with the shepherds, shearers and spinners who still know every animal of a ten-thousand-head flock by its walk.
Umbra Division | action scifi | us | Once a year the moon’s shadow opens a road. Eight soldiers have four minutes to walk it and come back.
My Neighbour the Minister = Min granne ministern | comedy | se | The new minister of transport has moved into row house 14B, and the residents’ association has some thoughts on the bus.
Casa Tramontana | drama mystery | it | The heirs of a vineyard must spend one winter together in the villa before they can sell it. The cook has other instructions.
Low Orbit | scifi comedy | us | The cleaners of a private space hotel are the only people aboard who know how anything works.
The Beekeeper of Pell Lane | mystery crime | gb | Retired from the bomb squad, she wanted silence and honey. The parish council keeps finding bodies.
Tomorrow’s Bread | drama | pl | Four generations of bakers share one oven, one bathroom and one secret recipe that nobody actually likes.
Count the Crows | horror mystery | us | The first crow appears on the day the mill closes. By the end of the week there is one for every person in town.
Sixième Étage sans Ascenseur | comedy romance | fr | Six floors, one broken lift, and a building where everybody has been in love with somebody from a lower landing.
A Voice in the Deep Field | scifi thriller | us | A radio astronomer hears her own voice in a signal older than the Earth, reading a shopping list.
The Long Table | documentary family | it | Every episode cooks one meal for one family that has not eaten together in years.
Bastion Nine | action drama | pl | Cut off in a mountain fortress nobody remembers building, a border patrol learns why it faces inwards.
Harriet, Probably | comedy drama | au | After a bump on the head, Harriet remembers a different life from the one everyone insists she had, and prefers it.
Wolves of Verrin Pass | fantasy drama | cz | When the snow closes the pass, the villagers choose one child to keep the fire, and the wolves send one of their own to help.
Second Violin | drama music | at | She has sat one chair from the front for nineteen years. On the night the leader collapses, she plays on.
The Undelivered of Room Nine | mystery fantasy | us | A postal clerk opens the letters that could not be delivered, and some of them are still being written.
The Kowalczyk Method | comedy medical | us | A marriage counsellor treats couples with a board game she invented during her own divorce.
Fjellheim | crime drama | no | Avalanche season uncovers a car with three sets of keys in it and nobody to match them.
O Último Farol | drama | pt | The last keeper of the last manned lighthouse has thirty days to train the machine that replaces him.
Marigold & Thrift | crime comedy | gb | A charity shop in Whitby is the country’s most successful detective agency, mostly because of the coat pockets.
Ninety East | adventure documentary | au | Nine amateur sailors follow one line of longitude from ice to ice.
The Salamander Trials | fantasy action | kr | Fire chooses one family each generation, and this time it has chosen the wrong twin.
What Ever Happened to Plan B | comedy | us | Three friends make a pact to follow every terrible idea they had at nineteen, in order.
Nine Bridges | crime thriller | be | Each bridge of Ghent has a padlock, each padlock a name, and the names are being crossed out.
The Winter Gardeners | drama romance | gb | Hired to save a glasshouse that has not bloomed since the war, two rivals share one stove and a very short list of plants.
Sunday Republic | drama | us | When a town of 812 people secedes over a parking meter, its only lawyer has to write a constitution by Monday.
Fable & Sons | family animation | gb | A fox, two badgers and a very tired heron run the removal firm that moves stories from one book to the next.
Zwischenstopp | comedy | de | An airport chaplain with no fixed faith and no fixed gate listens to whoever has missed their flight.
The Hollow Choir | horror | ie | A village choir records its last Mass in an abandoned abbey, and the tape has more voices than singers.
Copper Season | drama western | us | In 1911 Arizona, a schoolteacher, a union man and a woman with no past stake one claim with three names.
Aurora Protocol | thriller scifi | fi | Every phone north of the Arctic Circle rings at the same second. Those who answer stop sleeping.
Bring Your Own Chair | comedy | us | A stand-up night in a laundromat becomes the only honest hour in five people’s week.
The Inheritance of Rain | drama history | in | Two cousins in 1930s Kerala are each told that the same tea estate, and the same monsoon, will be theirs.
Chambre 19 | mystery drama | fr | A night porter keeps letting guests into a room that the hotel walled up in 1974.
The Sparrowhawk Job | action thriller | gb | The best falconer in Scotland is also the best thief, and her bird has just brought back the wrong thing.
Mister Lindqvist Regrets = Herr Lindqvist beklagar | comedy drama | se | A retired tax inspector visits everyone he ever fined, to say sorry and, in a few cases, to check.
One Lamp Burning | drama mystery | us | Every theatre leaves one lamp burning for its dead. At the Marlowe, somebody has started switching it off.
The Driftwood Academy | family adventure | nz | After the storm takes the school, lessons move to a ferry, and geography gets a great deal more practical.
Blue Hour Pharmacy | drama medical | es | Between two and five in the morning, a Barcelona pharmacist sells little medicine and a lot of time.
Sixty Days of Ash | scifi drama | is | Sixty days after the eruption, a village under the ash is still sending postcards.
Please Hold for Gloria | comedy | us | The country’s last human telephone operator knows every number, every scandal and exactly when to cough.
Kingmakers of Lagos | drama thriller | ng | Behind every senator stands the same quiet seamstress, and this election she has decided to stop sewing.
The Ninth Apprentice | fantasy | gb | Eight apprentices have vanished from the wizard’s tower. The ninth was sent by the insurance company.
The Snow Plough Sabbatical | comedy | ca | A philosophy professor takes a year off to drive a snow plough, and meets her critics.
Unter Null | thriller drama | ch | The funicular stops for the night with nine guests, one storm and a briefcase that keeps ringing.
Hazel Creek Rescue | drama action | us | A volunteer mountain crew with two jeeps, one helicopter and six complicated marriages answers every call.
Tiny Kingdoms | documentary | gb | Filmed at the height of a beetle, a single English hedge turns out to contain an empire.
The Seventh Draft | mystery comedy | us | A crime novelist’s abandoned chapters start happening, with all the plot holes left in.
Pomegranate Court | drama romance | tr | The courtyard has four doors, four families and one tree, and the tree has outlived every promise made under it.
Static on the Line | horror scifi | us | A late-night radio host takes a call from the station’s first listener, who hung up in 1958.
Les Enfants du Canal | history drama | fr | In the Paris of 1910, the barge children run a post office, a newspaper and, when the water rises, the city.
Overtime at the Museum of Lost Things | comedy fantasy | us | Umbrellas, wedding rings, the odd Tuesday: two night guards return what people did not know they had dropped.
Greyfriars Kitchen | drama | gb | A Michelin chef with no sense of smell takes over the canteen of a struggling girls’ school.
Hüter der Heide | fantasy mystery | de | On the heath, the stones are counted every spring. This year there is one too many, and it is warm.
The Parallel Aunt | scifi comedy | us | Aunt Doreen walked out of the pantry, which would be fine if Aunt Doreen were not asleep upstairs.
Cold Harbour Assembly | crime drama | ca | Newfoundland’s smallest courthouse hears one murder in sixty years, and everyone in the jury is a cousin.
Tea with the Enemy | history comedy | gb | Two rival tea merchants of 1840 Canton share a wall, a translator and an unfortunate letter.
Paulo Runs | sport drama | br | A postman from Recife finishes his round an hour earlier every year, until somebody brings a stopwatch.
The Clockhouse Five | family mystery | gb | Five cousins, one stopped clock and a summer in which it is always ten to four when something goes missing.
Fern & Ash | romance drama | au | A firefighter and a botanist rebuild the same burnt valley with entirely different plans for it.
Sleepers in the Valley | horror drama | no | The miners came up on time, all forty of them. The shaft has been closed since 1962.
Ordinary Saints | drama | us | A parish priest, a parole officer and a pawnbroker meet every Thursday to decide who gets the spare room.
Two Euros Fifty | comedy | es | A bar in Cádiz has not raised its coffee price since 2002, and three ministries would like to know how.
The Orrery | scifi mystery | gb | A brass model of the solar system, built in 1761, has begun to show a planet that nobody has found yet.
The Dry Season Bridge | thriller drama | za | When the reservoir drops, it gives back a village, a bridge and a car with diplomatic plates.
Mademoiselle Personne | mystery history | fr | Nobody at the Grand Hôtel can describe the chambermaid who solved the case, including the man she saved.
Kitchen Sink Symphony | music comedy | us | Four session players who hate each other’s records share a rehearsal room above a plumber.
Nothing Grows in Averly | horror | gb | The allotments of Averly have won every prize for a century, and there is always one plot free.
The Weight of Salt | history drama | it | In 1860s Sicily, a girl who can read the sea is sold to a man who owns it.
Border Collies | comedy family | gb | Two sheepdogs, one on each side of the Scottish border, run a joint operation their farmers know nothing about.
Jury of Her Exes | comedy crime | us | By an unlikely draw, all twelve jurors once dated the defendant.
Polar Night Shift | thriller medical | no | The only doctor on the ice has one patient in isolation and eleven colleagues who insist there is nobody in there.
The Emperor’s Laundry | history comedy | kr | Three washerwomen of the royal court know every stain in the palace and what it means for the succession.
Lastwagen Luise | drama | de | At fifty-eight, a widow takes over her husband’s lorry, his route and the second family waiting at the end of it.
The Brass Meridian | adventure scifi | gb | An airship mail pilot crosses the date line and delivers a letter before it was written.
Goodnight, Mr Pemberton | drama | gb | The residents of a care home put on the news every evening: their own, from 1961.
Sugar Creek Saints | sport comedy | us | The worst women’s baseball team in Ohio hires a coach who believes the league is tennis.
The Lighthouse Children | mystery family | ie | Twelve children grew up on the rock and remember thirteen.
Am Fliederplatz | drama romance | de | Behind the lilacs of one small square live eleven families who have lost, found, married and forgiven each other every weekday for years.
The Cartographer’s Debt | adventure history | es | Accused of inventing an island, a mapmaker of Seville is given one ship and a year to find it.
100% Cotton | comedy | gb | The last shirt factory in Lancashire wins a government contract for nine thousand of the wrong shirt.
Sugar Rush Sisters 🍩 | comedy family | us | Two sisters who have not agreed since 1994 inherit one doughnut van, and both of them have the key.
The Ferry Inspector | crime drama | dk | Safety checks on the Baltic ferries are dull work, until the same lifeboat goes missing from three different ships.
Mother Tongue, Father Time | comedy drama | ca | A speech therapist moves back in with parents who have not spoken to each other since the referendum.
Black Poplar | mystery thriller | fr | Every storm brings down one tree of the avenue, and under every tree there is a name.
The Tea Towel Rebellion | history comedy | gb | In 1953 the wives of a mining village go on strike, and the men discover where the spoons live.
Orbit of Fools | scifi comedy | de | A reality show sends nine amateurs to the Moon. The producers go bankrupt before the return ticket.
Last Light at Cape Merrow | drama mystery | au | The lighthouse has been dark for thirty years, but ships keep thanking somebody for it.
Half Sister, Half Wolf | fantasy family | pl | Mila’s new sister howls at the radio, hates shoes and is the best goalkeeper the village has ever had.
A Hundred and Forty Days Up | drama documentary | br | Three botanists, one canopy, and a hundred and forty days without touching the ground.
Checkout Nine | comedy romance | gb | He always queues at her till, even when there are six others open. She has started a file.
Marshal of Nothing | western comedy | us | Appointed marshal of a town that burnt down last week, Orville decides to enforce the law anyway.
Die Stille im Chor | drama music | de | After a scandal empties its ranks, a cathedral choir rebuilds itself out of bus drivers, nurses and one thief.
The Hundred-Year Picnic | fantasy romance | jp | Once each spring a blanket appears under the cherry trees, set for two, and the second guest is never from this century.
The Exit Interviewer | thriller drama | us | She asks departing employees why they leave. Today’s says: because of what is in the basement.
Villa Sans-Souci | comedy | ch | A retirement home for spies has a strict rule against talking shop, and a very good bar.
The Ice Road Choir | drama music | ca | Truckers on the northern ice roads sing over the radio to stay awake. One voice does not belong to any truck.
Thirteen Kinds of Rain | drama romance | ie | A meteorologist and a turf cutter disagree about everything that falls from the sky.
Kestrel’s Gate | fantasy adventure | gb | The toll on the bridge between the living and the dead has just been doubled, and the toll keeper’s daughter wants to know why.
The Accidental Curator | comedy crime | nl | A cleaner at the Rijksdepot hangs her own painting as a joke. It is insured for eleven million by Friday.
The Storm Couriers | action western | us | A team of storm-riding motorcyclists delivers medicine to the towns that the highway forgot.
Lullaby for a Lighthouse | horror drama | is | She records the songs of the last fishing villages. One of the lullabies answers back.
The Elbow Room | comedy | ie | A pub four metres wide is the only neutral ground between two feuding halves of a very small town.
The Palimpsest House | mystery history | it | Under the text of a medieval prayer book, a restorer finds a set of directions to the house she lives in.
Deputy Moon | scifi family | us | The night shift at a small-town observatory is run by eleven-year-old June, and the Moon has started returning her calls.
La Hectárea Perdida | drama thriller | ar | A land surveyor measures a ranch that gets bigger every time somebody disappears.
The Good Knives | drama | fr | Three chefs inherit one restaurant, one Michelin star and one set of knives that none will share.
Sixty Miles of Nobody | thriller western | us | A bus breaks down on the loneliest road in Nevada, and somebody aboard has planned it.
Grandpa Was a Pirate | family adventure | pt | The attic trunk has a false bottom, the map has a false north, and Grandpa has a very real cutlass.
The Velvet Cartel | crime drama | it | In the seventies, the best smugglers of Naples were six seamstresses with a delivery van.
Little Winter | drama | se | A midwife covers a hundred and twenty kilometres of forest on skis, and every birth keeps another secret warm.
Ten to the Minus Nine | scifi thriller | kr | A research team shrinks its instruments, then its rovers, then, by accident, its intern.
Five Widows, One Summit | comedy drama | us | Five widows climb one mountain a year and scatter somebody on each.
The Bellfounders | history drama | at | A town melts its church bells for a war and spends ten years casting them again.
Missing Persons, Present Company | comedy mystery | gb | The detective agency’s founder has vanished, leaving only her clients, her parrot and her outstanding invoices.
Nachtbus 31 | drama | de | Every episode rides the same night bus with somebody else, and the driver never says where he lives.
Cinder Street | crime drama | us | An arson investigator recognises the handwriting of a fire.
The Third Goodbye | romance drama | kr | They have broken up twice. The stars, her mother and a very persistent florist insist on a third attempt.
Sheep May Safely Gaze | comedy family | nz | A failed astronomer takes a job on a sheep station and finds that the flock has opinions about Saturn.
Anklets of Iron | action history | in | By day she teaches temple dance. By night, in the Bombay of 1942, the same steps bring down guards.
Tenants of the Sun | scifi drama | es | The first city on Mercury moves on rails to stay in the shade, and this week it has slowed down.
The Apology Writer | drama comedy | us | Politicians, footballers and one archbishop pay her to say sorry for them. She has never done it for herself.
Rue des Absents | drama mystery | be | A postman notices that one street still gets letters although nobody has lived there since the flood.
Slatewater | thriller | gb | When the water in the old slate quarry clears for the first time, the whole village can see the car.
Aunt Petra’s School for Burglars | comedy crime | cz | Prague’s most polite criminal opens an evening class, strictly for ages sixty and over.
Everything Louder Than Greta | music comedy | se | The nation’s quietest librarian is the secret singer of its loudest band.
The Sandglass Regiment | history action | tr | In the last desert campaign of 1917, a troop of camel couriers carries a peace that nobody wants delivered.
Unfinished Houses | drama | ng | On the edge of Enugu stands a street of houses begun by sons abroad, and one architect determined to finish them.
The Whale Year | documentary | no | A school class follows one humpback, by satellite and by postcard, from Tromsø to the equator and back.
A Fox in the Registry | comedy | gb | The Registrar of Births, Deaths and Marriages can’t prove that she herself was ever born.
Goldfinch Lane | family drama | ca | Every house on the lane fosters children, and the children have formed a government.
The Copper Wife | history horror | gb | In 1782 a clockmaker builds himself a wife. She keeps much better time than he does.
Baltic Exit | thriller drama | pl | A ferry captain is offered a fortune to arrive three hours late.
The Skip Button | comedy scifi | us | A startup invents a button that skips the boring parts, and everybody’s marriage counsellor is suddenly very busy.
The Nettle King | fantasy drama | ie | The crown is woven fresh each year and it stings. This year nobody will wear it but the cook.
Overboard Department | comedy | es | The cruise line’s lost-passenger office has one desk, one phone and, so far, nine passengers.
Chalk Dust Days | drama | gb | A supply teacher who stays nowhere longer than a week is asked to stay for the inquest.
La Fille du Câble | history romance | fr | In 1866 a telegraph operator in Brest falls in love with the hesitation in a stranger’s hand on the far side of the ocean.
Solace, Nebraska | horror western | us | The new doctor of Solace, Nebraska has four hundred patients and, according to the census, no living ones.
The Other Olympics | sport documentary | fi | Wife-carrying, boot-throwing and swamp football, told with the seriousness they deserve.
A Small Matter of Gravity | scifi comedy | gb | The gravity in Swindon is two per cent too low, and only the caretaker of the leisure centre has noticed.
Sand in the Gears | drama | br | At Rio’s oldest samba workshop, the float must roll in forty days, and the engineer has just joined the rival school.
The Insomniacs | mystery comedy | us | An online group for people who can’t sleep solves the murders that happen while everyone else does.
Kommissarin Sommer geht | crime drama | de | With six weeks until retirement, she reopens the six cases she got wrong.
Strictly Hearsay | crime comedy | us | The court stenographer has heard everything, written down everything and, so far, said nothing.
The Bread Line Judge | drama history | us | Chicago, 1932: a soup kitchen cook hides a judge among the hungry, and nobody gives him away.
The Tortoise Defence | drama | in | The slowest lawyer in Chennai has never lost a case, because most opponents retire first.
Twelve Gates | fantasy thriller | tr | An archaeologist opens the eleventh gate of a buried city and finds fresh footprints leading to the twelfth.
Mind the Heron | comedy | nl | The canal boat community of Lock 14 has a bylaw for everything except each other.
The Night Nurse’s Almanac | medical drama | us | She writes down what patients say at four in the morning, and some of it has started coming true.
Skylark Down | action drama | gb | A women’s ferry squadron of 1943 delivers one Spitfire too many.
The Fig Tree Treaty | comedy history | it | Two Sicilian villages end a three-hundred-year war over a fig tree, and then the tree dies.
Anatomy of a Small Town | drama mystery | us | A retired coroner moves to the country for peace and keeps being asked for second opinions.
The Somerset Murmuration | scifi mystery | gb | The starlings over Somerset have begun to spell.
Goodbye, Reykjanes | drama romance | is | A geologist tells her town that it has eleven weeks. It decides to throw a wedding.
Seven Dog Years | comedy drama | us | The story of one family, in seven seasons, as understood by the dog.
The Ghostwriters of Lisbon | mystery comedy | pt | A firm of ghostwriters takes on its first actual ghost, who is difficult about commas.
The Tug Sisters | drama | nl | Three sisters run the last family tugboat in Rotterdam against a company that has already named its ship after them.
Hello, Is This Thing Haunted | horror comedy | us | Two podcasters who don’t believe in ghosts rent a studio from one.
Les Vendanges Tardives | drama romance | fr | Divorced for twenty years, two winemakers discover that their vines have been growing together under the wall.
Salt Lake Sonata | drama music | us | A prodigy returns to the town that paid for her piano, with bad news about the piano.
The Cloud Shepherds | animation family | nz | Somebody has to bring the clouds in at night, and this year it is Pim and the goat.
Section Nineteen | thriller history | cz | In the Prague of 1983, a censor starts leaving one true word in every newspaper.
Please Return to Row F | comedy mystery | gb | Cinema usherette Dot finds a body, a wallet and a better seat.
Wild Honey Court | crime drama | za | A magistrate rides circuit through the Karoo with a generator, a goat and the law.
The Man from Yesterday’s Train | scifi romance | jp | Every morning he steps off the 7:14 remembering her. Every morning she has never seen him before.
Thirteen at the Bakery | family comedy | us | Twelve adopted siblings run the family bakery, and there is somebody new at the door.
Stonefruit Season | drama | au | Picking season in the Murray valley brings back four friends who swore they would never pick again.
The Thaw Commission | drama thriller | fi | As the permafrost melts, a government team decides which of the things it uncovers the public should know about.
Mrs Adebayo Investigates | crime comedy | ng | The best detective in Lagos runs a hair salon, and nobody lies to a woman with hot tongs.
Two Doors Down from God | comedy drama | us | A bankrupt televangelist moves in above a tattoo parlour and starts again with a congregation of three.
The Paper Navy | history family | gb | Evacuated to the coast in 1940, thirty children build a fleet so convincing that the enemy photographs it.
The Falsetto of Naples | music drama | it | Naples, 1735: the most celebrated voice in Europe wants to be heard saying no.
Mountain Rescue Hindelang | drama action | de | The team knows every crevasse by name, and now it must look for one of its own.
The Museum of Bad Weather | comedy fantasy | no | Bergen’s strangest museum keeps a storm in the cellar, and the new intern has left the door open.
Parallel Parking | comedy scifi | us | Space 42B in a Cleveland garage leads to another Cleveland, which has better parking.
Small Fires in August | drama thriller | es | A village votes on whether to let its forest burn, and somebody doesn’t wait for the count.
The Duchess of Platform Two | drama comedy | gb | She has lived in the waiting room for eleven years and claims to own the station. The deeds agree.
Coyote Standard Time | western scifi | us | In Dry Fork, Arizona, the clocks run backwards from noon, and the sheriff intends to arrest whoever is responsible.
Moth Season | mystery drama | kr | A lepidopterist helps the police with a witness who only speaks at night, to the lamp.
The Committee for Happiness | comedy | dk | The world’s happiest town has slipped to second place, and the mayor wants names.
Under the Ash Tree | drama | gb | One churchyard, one gravedigger, and the stories people only tell with their backs to you.
The Glassblower’s Alibi | mystery history | it | On Murano, in 1602, nobody may leave with the secret of clear glass, and one apprentice is missing.
Thank You for Calling the End of the World | comedy scifi | us | Three people staff the apocalypse hotline, and most callers want to know about parking.
Saltmarsh Creek | crime drama | gb | The tide in the estuary erases every footprint twice a day, and someone has learnt to work to its timetable.
Die Uhrmacherin | history drama | ch | In the Jura of 1905 a widow builds watches for men who would never buy from a woman, and signs each one inside.
The Clubhouse Kitchen | comedy | us | A failing golf club’s kitchen becomes the best restaurant in Delaware, and the members are furious.
Our Lady of Lost Luggage | comedy drama | es | A nun runs the lost property desk at Málaga airport with a firm belief that nothing is lost by accident.
The Eleventh Violinist | thriller music | at | An orchestra on tour plays the same programme in ten cities, and after each concert a diplomat resigns.
The Inn at the Edge of the Map | fantasy adventure | gb | The last inn before the edge of the map takes payment in stories, and the newest guest has only one, unfinished.
River Rats of Cincinnati | family adventure | us | Four kids and a leaking houseboat go looking for the steamboat their great-grandmother lost at cards.
Night School for Ghosts | animation family | fr | Being dead is harder than it looks, and Madame Crépuscule grades on a curve.
Granite Street | drama | gb | Three generations of Aberdeen stonemasons disagree over a headstone, and what should be written on it.
Every Dog in Valparaíso | drama comedy | ar | A vet without a licence and a taxi driver without a car look after the hill’s four hundred strays.
The Dead Reckoner | adventure history | gb | The navigator of a lost expedition was the only one to come home, and he can’t read a map.
Eleven Siblings | scifi drama | se | A DNA service matches eleven strangers as siblings, born in eleven different decades.
Shoulder Season | comedy drama | ca | What a ski resort does in the five weeks when there is neither snow nor grass, mostly to itself.
Bitter Almond | crime thriller | pt | A pastry chef in Porto is asked to taste the evidence.
The Wednesday Widower | romance comedy | gb | Every Wednesday Arthur brings flowers to the wrong grave, and this time its family is there.
Bone Orchard Road | horror drama | us | The new housing development is lovely, cheap and slightly warmer than it should be in winter.
Fräulein Doktor Ahrens | history medical | de | Berlin, 1908: the first woman at the Charité may treat only patients nobody else expects to live.
Hold the Mayo, Captain | comedy scifi | us | The last sandwich bar before Jupiter is run by a disgraced admiral.
Eight Voices, One Booth | thriller drama | be | Eight interpreters work in a soundproof booth in Brussels. One of them has begun to say what people mean.
Snow on the Fuse | thriller action | no | A bomb from 1944 turns up under the ski jump, two days before the championship.
Hemlock & Rye | fantasy comedy | us | Two witches open a distillery in Vermont, and the health inspector has questions about the cat.
Tidal Heart | medical romance | au | The hospital ship of the Torres Strait arrives once a month, and so does everything people have been keeping for it.
The Keeper of Small Lies | drama | kr | In a mountain village, one woman is paid to tell people what they need to hear.
The Velvet Ant | horror scifi | mx | An entomologist finds a colony that remembers faces.
Four Weddings and a Vendetta | comedy crime | it | Four sisters marry into four rival families on the same Saturday, with one caterer.
A Town Called Maybe | western comedy | us | Founded by mistake and kept by stubbornness, Maybe, Wyoming has one street and two mayors.
Every Seventh Wave | thriller sport | au | The surf champion’s comeback is going well, until the shark attacks begin to follow the tour schedule.
Les Invisibles de la Gare | documentary | fr | The cleaners, glaziers and clock setters of the Gare de l’Est, between one and four in the morning.
The Fallow Year | drama mystery | gb | Leave a field alone for seven years, the old farmers say, and it will tell you what you planted.
Operation Marzipan | history comedy | de | In 1948 Lübeck, a confectioner’s family smuggles half a city’s post across the zone border inside marzipan pigs.
Firstborn of the Ninth Moon | fantasy drama | in | The astrologer predicted a king. The twins arrived on either side of midnight.
The Very Last Resort | comedy | pt | An Algarve hotel has one star, nine guests and a review that could save it, written by a man nobody can find.
Radio Free Oma | comedy family | de | Three grandmothers run a pirate station from a campervan, and the police are fans.
Hollow Point Lake | crime mystery | us | Every summer the lake gives back one thing that was stolen from the town. This summer it gives back a person.
The Botanist’s Guide to Revenge | thriller comedy | gb | Fired after thirty years, Dr Moss takes only her seeds.
Parallel Bars | sport drama | us | Two gymnasts train in the same hall at different hours, and share a locker, a coach and a secret.
The Silk Weather | history romance | in | In the Surat of 1660, a weaver hides letters in the border of saris sold to the enemy.
Borrowed Suits | comedy drama | ng | A tailor lends out interview suits, and keeps an eye on what comes home in the pockets.
Tundra Line | action drama | fi | The most northern railway in Europe has one track, one timetable and now one passenger who won’t get off.
Graveyard Orbit | scifi comedy | gb | A salvage crew cleans up dead satellites for the minimum wage, and one of the satellites is not dead.
Deux Pâtisseries à Lille | comedy romance | fr | Two pastry shops face each other in Lille, and their owners have been in love since the custard incident.
The Sixth Witness | crime thriller | pl | Five witnesses tell the same story word for word. The sixth tells it from the victim’s side.
Compound Edie | comedy family | gb | Twelve-year-old Edie discovers compound interest, and by Easter she owns the street.
Wind Farm | drama | dk | The turbines will save the island, if anybody on it is still speaking by the time they arrive.
The Unquiet Library | horror family | us | Overdue books at Blackthorn Middle School come back by themselves, and they bring friends.
Salvation Avenue Laundry | drama crime | us | In the back room of a Detroit laundry, four women wash money so badly that the mob sends help.
The Dovecote | drama history | be | In occupied Flanders, a pigeon breeder’s birds know more about the war than the generals.
My Ex-Husband the Horse | comedy fantasy | us | The curse was meant to be a metaphor.
Nine Lives of Inspector Duarte | crime mystery | pt | Declared dead by a clerical error, Lisbon’s slowest inspector finds that it helps.
Lakeside Drive-In | romance drama | us | One screen, one summer and the projectionist who learnt every love scene by heart without ever being in one.
Red Herring Bay | mystery comedy | ca | The town lives off murder-mystery weekends, so nobody notices the first real one until checkout.
The Sky over Teruel | history drama | es | Four friends on four sides of one war leave each other messages in the same hollow olive tree.
Hausmeister Nepomuk wird Papst | comedy | at | A Viennese caretaker with a remarkable memory for keys is asked to look after the Vatican for a week.
The Marine Parade | drama thriller | gb | When the sea wall goes, everybody on the Marine Parade has an hour to choose what to save.
Song of the Welder | music drama | kr | By day she welds hulls at the Ulsan yards. By night four million people listen to her sing with her back to the camera.
The Spare Room at Number Forty | horror | gb | The listing says two bedrooms. The survey says two bedrooms. The third has a light on.
Emperor of Scrap | drama crime | us | When the king of Baltimore’s scrapyards dies, his three accountants find out what he was really melting down.
Die Unsichtbare Hand | thriller | de | A Frankfurt trader loses three seconds every day, and somebody is making a fortune in them.
Tea for the Tiller Girl | drama history | gb | A dancer turned canal skipper keeps the munitions moving in 1916, and the gossip too.
Greenhouse B | documentary scifi | nl | Engineers, farmers and a choir try to live for a year inside a sealed greenhouse in Flevoland.
The Orchard Thieves | family drama | nz | It started with eleven apples and ended with the whole valley in court.
Blind Tasting | mystery comedy | fr | France’s finest nose can identify any vineyard, any year and, from the corks, the killer.
Ghost Bus to Galway | comedy fantasy | ie | The 11:40 has not run since 1987, but the driver is very punctual.
Wolfsbane Academy for Troubled Adults | comedy fantasy | us | At forty-three, Denise discovers that she is magic, and that there is homework.
After the Applause | drama | kr | Ten years after their last song, the members of a girl group meet in a divorce lawyer’s waiting room.
Leatherback | adventure documentary | br | A hundred eggs, one beach and the two percent who will see it again.
The Honest Forger | crime drama | nl | He confessed to forging the masterpiece. The museum has proof that he didn’t.
Prairie Dogs | comedy western | ca | A Mounted Police detachment of three guards a border that moved away in 1908.
Cassandra on Line Two | thriller mystery | it | A radio psychic makes one real prediction, live on air, and the police would like to know how.
The Number on Your Head | scifi thriller | us | Everyone in Harlan can see the number above everyone else’s head except their own.
The Vinohrady Street Choir | music comedy | cz | Sixty pensioners, one accordion and a cease-and-desist letter from the opera.
Fishwives | drama history | gb | When the herring fleet doesn’t come home, the gutting girls of Lerwick take out the old boats.
Room Service for Mr Nobody | mystery comedy | ch | For twenty years the suite has been booked, paid and apparently empty, and somebody eats the soup.
Grandmotherboard | scifi comedy | in | A Bangalore family’s smart home has been programmed by the grandmother, and it has views on marriage.
Scarecrow Parish | horror | us | The scarecrows face the fields in spring. In autumn they face the houses.
The Saint of Lost Causes Football Club | sport comedy | ie | Bottom of the league for thirty-one seasons, they sign a centre half who is also a priest.
Blackout at Number Nine | history drama | gb | Nine strangers share a London cellar for fifty-seven nights, and on the fifty-eighth nobody wants to leave.
Kaleidoscope Motel | mystery drama | us | Each of its twelve rooms is painted a different colour, and nobody remembers the same night twice.
Die Letzte Fuhre | drama | de | The last coal merchant of the Ruhr delivers to eleven customers, and not one of them has a stove.
Our Woman near the Volcano | thriller comedy | gb | Britain’s smallest embassy has a staff of three, a view of a volcano and the wrong briefcase.
The Marble Girl | fantasy romance | it | In a quarry above Carrara, a stonecutter finds a statue nobody carved, and she is cold.
The Lentil Wars | comedy documentary | in | Four families, four recipes and one trophy that has been stolen nineteen times.
Midwinter Express | mystery family | se | The night train to Kiruna is stuck in the snow with a school choir, a magician and a missing reindeer.
The Bluebottle Files | crime drama | au | A forensic entomologist trusts flies more than people, and the flies are seldom wrong.
Four Corners Garage | drama comedy | us | On the spot where four states meet, a mechanic fixes cars in one and pays taxes in another.
Witness to the Whale | horror mystery | no | The whale on the beach has been dead for a week, and something inside it has a phone.
The Bride Wore Boots | comedy romance | au | She left him at the altar to put out a bushfire. He has been volunteering ever since.
Hungry Ghosts of Hackney | comedy horror | gb | The takeaway’s best customers have been dead for years and always tip.
Twelve Kilometres of Paper | thriller history | pl | Twelve kilometres of secret police files are opened to the public, and the first visitor asks for her own wedding.
Second-Hand Sky | scifi drama | us | When the rich leave for the new planet, they forget to switch off the old one.
The Lime Tree Tribunal | drama | de | In a Bavarian village, disputes are still settled under the lime tree, and this one concerns the lime tree.
The Cloud Pilots of La Mancha | documentary adventure | es | The pilots who seed storms over La Mancha, and the farmers who swear they are stealing the rain.
Grace Under Ground | drama | gb | The women who run London’s tunnels at night, and the one who won’t come up.
Tell It to the Bees, Inspector | mystery crime | gb | The inspector retired to keep hives, and the hives have been producing evidence.
Kissing Booth for Sale | comedy romance | us | A travelling funfair goes bankrupt in a town that has been waiting for something to happen since 1971.
The Old Guard of Pier 14 | drama | us | Four night watchmen guard a pier where nothing has docked for a decade, and then something does.
The Ultramarine Merchant | history mystery | it | In the Venice of 1510 the finest blue costs more than gold, and its merchant has been found painted with it.
The Interpreter of Dogs | comedy drama | tr | Istanbul’s street dogs have one spokesman, and he is running for council.
Ferry Road Boxing Club | sport drama | gb | The gym has one bag, one ring and a rule that nobody fights angry, and its coach is about to break it.
Le Testament de Minuit | mystery drama | fr | A notary reads the same will in five towns, to five families of the same man.
The Sunflower Directive | thriller scifi | pl | All the sunflowers of Europe turn to face the same empty field.
The Cleaners of East Stand | sport comedy | gb | Two stadium cleaners know more football than the manager, and last night he heard them.
Insured for Rain | comedy romance | in | She assesses claims for ruined weddings. He has had four.
The Bells of Vyborg Street | history drama | fi | In the Helsinki of 1917, a doorman keeps two revolutions and one ballet school apart.
Nobody Panic, It’s Lorraine | comedy | gb | The emergency planning officer of a quiet borough has been waiting twenty years for an emergency.
Redwood Confidential | crime mystery | us | Someone is cutting down the oldest trees in California, one a year, always on the same date.
The Moth and the Motorway | drama romance | gb | An ecologist and a road engineer have six months to move eleven thousand moths.
Kapitän Elfriede | family comedy | de | At seventy-six she wins a container ship in a raffle and takes her grandchildren to sea.
Snowblind Protocol | thriller medical | ca | A sleep clinic in the Yukon keeps forty patients dreaming the same house.
The Inkwell Conspiracy | history mystery | gb | London, 1709: the city’s four newspapers print the same lie on the same morning, and each blames a different ghost.
Two Left Feet First | comedy drama | ar | An undertaker secretly enters the tango championship of Rosario, with a client’s widow.
The Rope Bridge | adventure drama | in | Every June a village rebuilds its bridge out of grass. This June there is somebody on the other side.
Mattress Kingdom | comedy | us | Three brothers own the three biggest bedding stores in Ohio, across one car park, and have not spoken since the waterbed.
Daughters of the Dyke | history drama | nl | After the flood of 1953, the women of Zeeland close the last breach with barges, doors and a church organ.
The Forgetting Fair | fantasy drama | us | The carnival buys memories by the ounce, and half the town has already sold last summer.
Chief of Nothing | comedy | us | A small-town fire chief hasn’t had a fire in nine years and is beginning to take it personally.
Madrigal’s Ladder | fantasy family | es | A girl climbs out of her window each night into a different century of the same house.
Bev & Moira Clean Up | crime comedy | gb | Crime scene cleaners Bev and Moira see what the police missed, and usually bag it.
Ruhe, bitte! | comedy | de | A noise abatement officer moves into the loudest house in Cologne.
Abendfunk | drama | at | In a valley without reception, the evening broadcast still decides who is forgiven.
Eleven Hours to Honolulu | thriller | us | The captain is asleep, the co-pilot is not the co-pilot, and seat 31C knows it.
The Frost Fair | history romance | gb | For nine days in 1814 the Thames is frozen, and everything on it is legal.
A Year in Umbrellas | comedy drama | fr | The last umbrella maker of Aurillac takes on an apprentice from a country without rain.
Sloe Gin & Sympathy | comedy drama | gb | The landlady of a village pub hands out advice with the change, most of it actionable.
Zero Kelvin Kitchen | comedy scifi | is | A glaciologist opens a restaurant in an ice cave, and everything has to be served before it freezes.
The Caretaker’s Daughter Speaks Latin | mystery family | it | Under the school in Ravenna is another school, and its last pupil left homework.
Wrecker’s Row | crime history | gb | On the Cornish coast of 1790, a lantern in the wrong window is a living.
Cielo Raso | drama | mx | Three women share a rooftop in Puebla, a water tank and, it turns out, a husband.
The Boy Who Sold Thunder | fantasy family | ng | He keeps it in jars, his aunt keeps the books, and the sky would like it back.
Case Closed, Sorry | comedy crime | ca | The nation’s politest homicide unit has a perfect record and a waiting list.
The Understairs | horror family | gb | Every house on Plum Terrace has a cupboard under the stairs, and all of them lead to the same one.
Kupfer | drama history | at | The youngest of eleven miners learns the mountain’s one rule: never count those coming out.
From Annecy to Odessa by Mistake | comedy adventure | fr | Two rival balloonists are tied together, by accident, from Annecy to Odessa.
The Year of Living Politely | documentary comedy | gb | A notorious columnist promises to say nothing unkind for twelve months. It is filmed.
Ana in the Lift | romance comedy | es | They have met only in the lift, only for nine floors, for six years. Tonight it stops.
Kindred Spirits, Ltd. | comedy fantasy | ie | An agency finds companions for lonely ghosts, with a strict policy about poltergeists.
Sanctuary Point | drama mystery | nz | A ranger on a bird island counts forty-one pairs of albatross and one pair of shoes.
The Proofreader | thriller | us | She corrects commas in a ministry’s press releases, until one of them announces her own accident.
Seven Hills of Sheffield | sport drama | gb | Seven runners, seven hills and one record that has stood since a man ran it to escape his wedding.
Die Gärten von Theresienruh | drama romance | de | An allotment colony is to become a motorway, and it has four weeks, forty gnomes and a retired judge.
The Emptying of Lake Saint-Aubin | mystery drama | ca | When the dam is opened for repairs, every family in town has a reason to be nervous.
Wolf at the Wedding | comedy romance | no | The best man is charming, hairy and has asked whether the reception is on a full moon.
The Lamplighter’s Union | history drama | gb | In 1893 the men who light Manchester put down their poles, and the city discovers what else they saw.
Hagfish | horror drama | us | The deep-sea trawler Persephone hauls up a net that has been cut and tied again, from below.
The Second Mrs Okonkwo-Bright | drama comedy | ng | She has married a widower, three teenagers and a portrait that everyone talks to.
Terminal Gate | scifi romance | us | On the last night of an airport, two people whose flights were cancelled in different decades share a bench.
Die Halbe Stunde | comedy drama | de | Every evening at six, an entire apartment block stops for its favourite soap, and real life has to hurry.
Bonfire Society | mystery drama | gb | In Lewes, the effigy on the fire is a secret until the night. This year it is breathing.
Aquifer | thriller drama | us | In the driest county in Texas, somebody has found water and is selling silence.
Corduroy for Murder | comedy mystery | ie | The only clue is a pair of corduroys, and half of Cork fits them.
Nana’s Getaway Car | comedy crime | au | Nana’s lost her licence, not her nerve.
The Mirrorball Mile | music drama | se | The last dance band of Norrland drives nine thousand kilometres a year to play for couples who met at their concerts.
Little Ararat | drama family | tr | The snow closes the village school for five months, so the teacher stays.
Half Moon Bakery Crimes | crime comedy | us | Somebody keeps hiding stolen diamonds in the sourdough.
The Astronomer’s Wives | history drama | cz | Prague, 1601: he charts the heavens, and four remarkable women do the arithmetic.
The Low Road to Leith | drama action | gb | A long-distance lorry driver picks up a boy, a dog and a murder charge.
Kraken Bay Surf School | comedy family | ie | The water is eleven degrees, the instructor can’t swim, and bookings are up.
The Seventh Player | music mystery | us | A jazz archivist hears a seventh player on a recording of a sextet.
Der Brandmeister | crime history | de | In the Hamburg of 1842, the man who failed to save the city looks for the one who lit it.
Eleven Minutes to Air | comedy | gb | The guests of a breakfast show, in the eleven minutes before they are on.
Where the Buses Sleep | drama | br | Night mechanics at a São Paulo depot mend engines, marriages and, once, an election.
The Clementine Papers | thriller drama | es | A fruit importer in Valencia finds state secrets wrapped around every twelfth clementine.
Sisters of the Long Barrow | fantasy horror | gb | Three archaeologists open a tomb and are thanked.
Stationmaster Quill | family animation | gb | A hedgehog runs the smallest station in the country, and always holds the train for snails.
One Good Winter | drama western | us | To keep the ranch, she needs a hundred calves, a dry barn and one good winter. She gets the calves.
Falkenhorst | thriller drama | de | A boarding school above the clouds has an excellent reputation and no former pupils.
Fermata for Oboe | music romance | it | A conductor who has lost her hearing rehearses with the one oboist she can read.
Please Mind My Mother | comedy drama | in | He is Mumbai’s youngest stationmaster. His mother has brought a chair.
Always the Same Bottle | mystery drama | gb | One message in a bottle arrives on the beach every year, always addressed to the same girl, who is now seventy.
Snakes, Ladders and Lawyers | comedy crime | au | A family-law firm in Cairns shares its premises with a reptile park.
The House That Faced North | horror mystery | us | It faced south when they bought it.
Vallée Blanche | drama thriller | ch | A mountain guide leads the same client up the same glacier every year, until he asks her to leave him there.
The Last Blacksmith in Brooklyn | documentary drama | us | He shoes police horses, mends gates and refuses to sell to a coffee chain.
Seal Wife | fantasy romance | is | A fisherman finds a coat on the rocks and does the decent thing: he gives it back.
Dr Ferreira Is Always Right | medical comedy | br | The best diagnostician in Bahia has never once been on time, sober-tongued or wrong.
The Undertow Choir | music drama | gb | After the factory closes, forty men who can’t talk about it learn to sing about it.
Zugzwang am Zürichsee | mystery thriller | ch | At a chess club for bankers, every lost game is followed by a resignation.
Night of the Garden Gnomes | horror comedy | gb | They have been patient.
Forwarding Address | drama comedy | us | A mail carrier follows one stubborn letter through eleven addresses and forty years.
Puffin Patrol | animation family | is | On the cliffs of Heimaey, six small puffins run a very large rescue service.
The Silver Thimble | history drama | fr | Four seamstresses of the Paris Opera sew a coded resistance into the hems of 1943.
Eight Tonnes Over | thriller | no | The ship is eight tonnes heavier than its cargo.
The Mayor of Apartment 6C | comedy | us | She lost the election for New York and won the one for the building.
Red Kite Rising | drama family | gb | A boy who has been moved nine times and a bird that should be extinct find the same tree.
Hotel Österbotten | comedy drama | fi | Between two funerals and a tango festival, a hotel of twelve rooms is fully booked.
The Poisoner’s Cookbook | history crime | it | In Renaissance Ferrara, the duke’s new taster has an excellent palate and a motive.
The Ninth Floor Does Not Exist | mystery scifi | kr | The lift skips it, the plans omit it, and somebody up there has ordered noodles.
Good Morning, Ouagadougou | comedy drama | fr | A disgraced Paris newsreader is sent to a breakfast show that is better than hers ever was.
Salt Spring Six | crime drama | ca | Six teenagers swore never to return to the island, and all six have received the same ticket.
The Wild Swimming Murders | crime comedy | gb | Every morning nine women go into the lake. On Tuesday, eight come out, and nobody is cold.
The Long Division | drama | za | Two schools, one fence and a maths competition that neither headmaster wants to win together.
Cuckoo in the Clock Tower | mystery family | de | The town clock strikes thirteen, and every child in Rothenfels knows what that means.
Postmistress of Pitcairn Street | drama comedy | nz | She has steamed open every letter since 1988, strictly to help.
A Perfectly Ordinary Dragon | fantasy comedy | gb | He collects teaspoons, pays his council tax and would like to be left out of it.
The Counterfeit Summer | romance crime | fr | On the Riviera of 1962, a forger and a policewoman pretend to be married, and are both very good at it.
Sector Lost Mitten | comedy | fi | A kindergarten in Oulu, seen entirely from one metre above the ground.
The Saltpetre Sisters | history action | se | Two gunpowder makers supply both sides of a war and are determined that it shall be short.
Office Hours at the End of Time | scifi comedy | us | The universe has one afternoon left, and the department of physics is still arguing about the parking permits.
The Cormorant Quota | thriller crime | gb | A fisheries inspector counts fish for a living. Now somebody is counting inspectors.
The Velvet Rope | drama | fr | For thirty years she has decided who enters the most exclusive club in Paris. Tonight the list has her own name on it, crossed out.
The Long Echo | scifi drama | fi | Sounds from the winter war begin to return over a lake, in the right order, and a soldier’s son takes notes.
Marzipan and Murder | mystery comedy | de | The Christmas market in Rothenfels has everything: lights, mulled wine and a body in the nativity scene.
Blue Collar Ballet | comedy music | us | A closed steel mill’s night shift takes up Tchaikovsky, mostly for the heating.
The Widow Brandt Takes the Wheel | history drama | de | In 1888 she drives her late husband’s impossible machine across three duchies to prove that it isn’t one.
Red Dirt Requiem | crime western | au | A stock inspector follows nine hundred missing cattle into a town that has never heard of beef.
Somewhere a Dog Is Barking | comedy drama | mx | One sleepless night in one apartment block in Oaxaca, told again from a different window each time.
The Island of Second Husbands | romance comedy | it | Legend says that no first marriage survives the ferry to Lipara, and the ferry is full.
The Candle Clock | fantasy mystery | gb | When a candle burns out in the great hall, somebody’s time is up. A kitchen boy has been swapping them.
Heavy Water Polo | comedy sport | cz | The laboratory’s swimming pool glows, the team is unbeaten, and the league has begun to ask.
The Mapmaker’s Apprentice Is a Goat | animation comedy | gb | She has eaten two continents, and the admiral sails at dawn.
Silver City Nights | drama music | us | In a mining town with more pianos than doctors, the saloon pianist hears everybody’s confession in E flat.
Le Dernier Facteur | drama comedy | fr | The last postman of the Aubrac delivers letters, eggs, insulin and, on Fridays, opinions.
Gravity’s Orphans | scifi action | us | Born on a station that no longer exists, six teenagers belong to no planet and are wanted on two.
The Butterfly Ledger | crime thriller | in | A bank clerk in Pune notices that one account always moves a day before the earthquake.
Whistling Season | drama family | es | On La Gomera they still whistle across the ravines, and a deaf girl is the best at reading it.
A Murder of Magpies | mystery crime | gb | Seven magpies, seven rhymes, and a vicar who has buried six parishioners since Lent.
Der Dritte Stock | horror drama | de | The tenants on the third floor are charming, helpful and have not aged since the building was finished.
Free Parking | comedy | ca | Two traffic wardens in Regina are the only people left who believe in the system.
The Cold Frame | drama | gb | A prison garden wins a medal at a flower show, and its designer has nine years to go.
Nightingale Ward | medical history | gb | In 1856 Scutari, a nurse keeps count of the dead, and the generals would prefer that she didn’t.
The Sultan’s Chess Machine | history mystery | tr | It beats everyone in Topkapı Palace. The woman inside would like to come out.
Bring Back Brenda | comedy | gb | The receptionist has left, and with her the only knowledge of how anything works.
Desert Frequency | scifi thriller | us | At noon every car radio in the Mojave plays the same four notes, and every dog lies down.
The Clay Soldiers | drama history | kr | In a potter’s village, the kilns have burnt for the king for six hundred years, and tonight they go cold.
Love in the Time of Roadworks | romance comedy | ie | They meet at a temporary traffic light that has been there for three years.
Eleven Good Dogs | drama adventure | ca | A veteran sled-dog racer, a nineteen-year-old runaway and eleven dogs with better manners than either.
My Brother’s Keeper’s Brother | comedy crime | us | He went to prison to look after his brother, who had just escaped to look after him.
The Abbess of Port Royal | history adventure | gb | After the earthquake of 1692 a convent takes in nine pirates, and the abbess turns out to be the tenth.
The Sommelier of Death Row | drama | us | He pairs last meals with wines that nobody is allowed to drink.
Flood Plain | drama thriller | gb | Every house on Water Lane has a red line on the wall. This year’s forecast is above the ceiling.
The Opposite of a Horse | family comedy | nl | A girl who wanted a pony gets a camel, a court case and a career.
Starling & Daughter | crime drama | gb | He is the best lock picker in Leeds and she is the detective assigned to catch him. They have dinner on Sundays.
Nocturne for a Getaway Driver | crime music | fr | She only drives at the tempo of Chopin, and it has never failed.
The Kindly Ones of Queens | comedy fantasy | us | Three Furies retire to a duplex in Queens and can’t stop helping.
Zimtzicken | comedy | de | The bakery’s morning shift has been feuding for nineteen years over one cinnamon roll.
Old Flames Fire Brigade | comedy romance | au | The volunteer fire crew of Mudgee consists of one divorced couple, their exes and a hose.
The Weather House | drama family | at | When it’s fine, the mother comes out. When it rains, the father does. Their children would like a storm.
The Perfumer of Grasse | history thriller | fr | A blind perfumer recognises a murderer in a crowd of four hundred.
Sleepwalk County | mystery horror | us | On the first of each month, the whole town gets up at three, and walks to the same field.
Third Class to Samarkand | adventure history | pl | Six strangers share a compartment, a samovar and a forged passport across the steppe of 1912.
The Ministry of Second Chances | drama comedy | gb | One civil servant, one rubber stamp, and forty thousand applications to do it all again.
The Seasick Doctor | comedy medical | it | The doctor of a small-island clinic gets seasick, and all of his patients live on boats.
The Lockkeeper’s Wife | mystery drama | be | Barges pass, the years pass, and every spring she lowers the water one centimetre more than needed.
The Last Disco in Tallinn | drama music | fi | In 1980, a ferry’s house band smuggles records in one direction and people in the other.
Zeppelin Girls | history adventure | de | In 1929, four stewards in disguise cross the world on the one airship that won’t hire women.
What the Cleaner Saw | thriller comedy | gb | She empties the bins on the forty-first floor, and lately they have been very interesting.
Hibernation Leave | scifi comedy | se | A new law lets everybody sleep from November to March. Somebody has to stay awake and feed the cats.
Copperhead Ferry | western crime | us | The only crossing on the river for ninety miles is run by a woman who never forgets a face on a poster.
The Art of Losing at Cards | drama history | it | In Casanova’s Venice, a countess loses on purpose to precisely the right people.
Turbulence, Lightly | comedy romance | ch | She is afraid of flying. He is the pilot. They meet only on Tuesdays, at thirty thousand feet.
The Fog Index | thriller | us | An editor of instruction manuals finds one that explains how to remove a president.
Little Tokyo Blues Society | music drama | us | Three generations of a Los Angeles family keep one record shop open and one secret off the shelves.
Bramble | animation family | ie | A small hedge witch with a large lisp keeps turning people into the wrong thing.
The Night Bakers of Marseille | crime drama | fr | Their vans are the only ones the police never stop.
Under Orion | adventure drama | nz | Blown off course, a crew of schoolgirls sails eleven hundred miles by the stars and one comic book.
Doctor in the Ditch | comedy medical | pl | Bicycle, accordion, penicillin: a country doctor’s rounds in the mud of Podlasie.
Ashwood Heights Homeowners’ Revolt | comedy | us | It began with a mailbox in an unapproved shade of green.
The Ferryman’s Receipts | fantasy drama | it | Somebody has been crossing the Styx on expenses.
Snow Leopard, Unseen | documentary | in | Three winters, eleven cameras and one very patient cook.
The Peacock Throne Room | drama thriller | in | A palace hotel in Udaipur hosts a peace summit, a wedding and an assassin in the same weekend.
The Left Hand of Constable Dunne | comedy crime | au | A left-handed constable is posted to a town where everything, including the justice, is right-handed.
The Quince Year | drama romance | es | The tree in the cloister bears fruit for the first time in a century, and the nuns take it as a sign to open a bar.
Holloway’s Last Map | adventure mystery | gb | The explorer’s widow has found the map he never showed anybody, and his other widow has the compass.
Hands of Stone Lane | sport drama | us | The gym’s best boxer is sixteen, undefeated and supposed to be in choir.
Eternal Flame Maintenance Dept. | comedy | us | Two city employees have one job. It went out on Thursday.
The Secret Life of Mr Hargreave’s Lawn | comedy mystery | gb | His lawn is perfect. It is also humming.
Tempest Academy | drama thriller | gb | A drama school on a Hebridean island casts its students for life, and the ferry has stopped running.
Sons of the Sponge Divers | history drama | it | On Kalymnos the men come back rich, crippled or not at all, and in 1911 the girls ask for the suits.
Nine to Never | comedy scifi | us | An office worker realises that it has been the same Wednesday for the whole department, and nobody has complained.
Wanted: One Wolf | family adventure | se | To save their valley from a mine, four children need an endangered animal, urgently.
The Marriage Bureau of Thessaloniki | romance history | it | In 1923, a matchmaker finds husbands, wives and papers for a city of refugees.
Le Parfum des Mauvaises Herbes | drama romance | fr | A botanist fired for sabotaging a pesticide trial opens a florist’s that sells nothing but weeds.
Zweite Reihe Mitte | comedy drama | de | The people who sit in the second row of a provincial theatre know each other’s coughs, coats and, by now, secrets.
La Sirena de Guardia | medical drama | es | On the night shift of a Cádiz ambulance, the calls come in rhyme more often than they should.
Les Cousins de Province | comedy | fr | Two Parisian lawyers inherit a bumper-car ride in the Creuse, and eighteen cousins who know how to run it.
Il Commissario Bellomonte non dorme | crime drama | it | He has not slept for eleven nights, and neither has the person who writes to him.
Das Haus am Nebelkanal | mystery horror | de | Every spring the canal is drained for cleaning, and every spring the mud has moved the same door a little closer.
La Voisine du Dessous | thriller | fr | She hears everything the couple upstairs says. So does whoever put the microphone there.
El Último Tren de Albarracín | history drama | es | In 1938 a stationmaster hides forty paintings in a train that officially does not exist.
Sommerfrische | comedy romance | at | Each August the same eleven families take the same eleven rooms, and nobody mentions last year.
Un Été de Trop | drama thriller | fr | Four couples have shared the same holiday house for twenty summers, and this one begins with an empty room.
Brot und Spiele Wanne-Eickel | comedy sport | de | A bankrupt wrestling club turns to gladiators, and the gladiators turn to unions.
Les Femmes du Phare | history drama | fr | During the war of 1914, three wives keep the light at Kermaden, and a list of every ship that does not answer.
Die Schneekugelmacher | family fantasy | at | In a workshop in Vienna the snow is real, and so are the people in it.
La Regina del Mercato | drama comedy | it | She sells artichokes, settles feuds and hasn’t paid for a coffee in Palermo since 1979.
Café Kummer | drama | ch | There is one table at which nobody may be cheered up, and it’s booked until spring.
Mon Voisin le Volcan | documentary family | fr | Five families on the slopes of the Piton tell why they rebuild each time.
Drei Schwestern und ein Bagger | comedy drama | de | Their father left them a gravel pit, his debts and an excavator with a name.
Los Domingos de Amparo | comedy family | es | Every Sunday she cooks for twenty, and every Sunday somebody brings a person to be judged.
Rosenholm | drama history | dk | The masters, the servants and the bees of one manor, from the last harvest of peace to the first one after the war.
Tre Uker uten Sol | drama romance | no | In the three weeks without sun, a lighting technician and a blind piano tuner share a radio frequency.
The Unlikely Estate of Barnaby Thrush | mystery comedy | gb | Nine strangers inherit a manor on condition that they guess what they have in common.
Switchboard 1963 | history thriller | us | Three Dallas telephone operators connected a call that they wish they had not heard.
A Goose for Mr Abernathy | family comedy | ca | A lonely widower wins a Christmas goose, names it and is taken to court by the raffle committee.
Forty Passengers to Jujuy | thriller adventure | ar | A long-distance coach leaves Buenos Aires with forty passengers and one of them drawing a map of the others.
Salt on Her Boots | drama mystery | au | A hydrologist finds fresh salt on her boots, nine hundred kilometres from the coast.
Hold My Crown | comedy history | gb | For eleven days in 1483 the King of England was a baker’s boy with excellent handwriting.
The Quiet Contractor | action crime | us | He builds safe rooms for the rich, and each has a second door that only he knows about.
Mischief on Mulberry Lane | animation family | us | A street of very well-behaved houses gets a new neighbour on wheels.
Nobody Wins at Scrapyard Chess | drama | us | Two old men play the same game for thirty years, one move a week, until the wrong one dies.
The Last Summer of Radio Tirana | history comedy | it | From a boat in the Adriatic, four students broadcast jokes to a country where none are allowed.
Pact of the Poppy Field | thriller history | be | In 1919 a bomb-disposal team finds a shell with a letter in it, addressed to one of them.
Sixteen Candles for Uncle Bao | comedy family | us | Uncle Bao was born on the twenty-ninth of February and intends to enjoy being sixteen.
The Honey Barometer | drama family | tr | The bees of a mountain village decide when to marry, when to sow and, this year, when to leave.
Trouble at the Temperance Hotel | comedy mystery | gb | In 1911 the only dry hotel in Blackpool has a drowned guest, and the bathtub smells of gin.
Northern Fleet Choir | music comedy | no | A submarine crew spends ninety days under the ice with one songbook and a strict vote on harmonies.
The Sparrow Index | scifi drama | kr | A statistician can prove that the city’s happiness depends on eleven thousand birds, and the eleven thousandth has just left.
Wake Up, Wilhelmina | comedy fantasy | nl | A milkmaid who fell asleep in 1642 wakes up in the Rijksdepot’s gift shop.
Field Notes on a Broken Marriage | drama comedy | gb | Two anthropologists study the last tribe they have left, which is theirs.
The Red Lantern Ferry | romance history | kr | On the Han river of 1936, a ferrywoman carries poets one way and policemen the other.
Bulletproof Grandmothers | action comedy | mx | When the cartel asks Doña Remedios for protection money, her knitting circle asks for references.
The Sand Architect | drama documentary | in | Each year he builds a city on the beach at Puri, and each year he invites the sea.
The Weight of a Whistle | sport drama | br | The first woman to referee the Recife derby has ninety minutes, two assistants and a brother in the stand.
Ministry of Silent Trains | scifi mystery | jp | The night trains carry no passengers, make no sound and have been asking for a new timetable.
Tin Roof Symphony | music family | za | A retired cellist teaches forty children on instruments made of oil cans, and is invited to Vienna.
The Vanishing of Miss Eleanor Pike | mystery history | gb | In 1926 the author of the country’s best-loved puzzles disappears, and leaves one.
Two Sheds and a Spaceport | comedy scifi | gb | The Outer Hebrides win the contract for Britain’s first spaceport by being the only place to read the form.
Bad Weather Wedding Band | comedy music | ie | They have played four hundred weddings, and it has rained at every one.
The Glacier Letters | drama romance | ch | A melting glacier returns a postbag from 1950, and a young postman delivers it.
Lawyers of the Lagoon | comedy crime | it | In Venice every lawsuit is about water, and the Santacroce sisters have never lost one.
The Cinnamon Route | adventure history | in | A spice merchant’s daughter sails for Lisbon in her brother’s name with a cargo that isn’t cinnamon.
Graveyard Shift at the Aquarium | comedy horror | us | The night guards have three rules: keep the lights low, count the sharks and never answer tank nine.
Under the Linden, Over the Limit | comedy crime | de | Berlin’s slowest getaway driver has never been caught, because nobody believes that it’s him.
All the Queen’s Plumbers | comedy history | gb | Beneath the palace runs another palace, with worse wallpaper and much better gossip.
The Long Way to Lhasa Street | comedy adventure | gb | A satnav error sends a Bradford minibus to the wrong continent, and nobody wants to be the first to mention it.
The Stolen Hour | scifi thriller | fi | When the clocks go back, everybody gains an hour. Detective Skarsvik is the only one who remembers what happened in it.
Ninth Inning in Okayama | sport drama | jp | A washed-up American pitcher joins a team of schoolteachers, and learns to bow to the mound.
The Tailor of Sarajevo Street | drama thriller | tr | He measures men for suits, and knows who has started carrying a gun.
Big Sky, Small Claims | comedy western | us | Montana’s smallest court settles fences, cows and, on Fridays, love.
A Grave for Two Kings | fantasy drama | ie | Each of the brothers was told that he’d be buried as king, and the stonemason has made only one tomb.
Chrysanthemum Ward | medical drama | jp | In a hospice on the coast of Noto, nobody asks how long, and everybody asks what for.
Bees Do It, Brenda | comedy romance | gb | A divorcee takes up beekeeping to avoid people. The club meets on Tuesdays.
The Unregistered | thriller drama | pl | In a country where everyone has a number, a village on the river has eleven people too many.
The Barge of Lost Causes | drama comedy | nl | A defrocked priest runs a floating shelter that is not allowed to stay anywhere longer than three days.
Antarctic Book Club | comedy drama | nz | Fourteen scientists, one winter and one paperback with the last chapter missing.
Salt in the Wiring | scifi drama | is | The island’s lighthouse has been automated by something that wasn’t sent by the government.
The Wagga Wagga Quilting Circle | crime comedy | au | The quilting circle of Wagga Wagga has solved nine cold cases and lost two thimbles.
Operation Nightgown | history comedy | gb | To fool the enemy’s pilots in 1941, a theatre designer builds a second Hull out of canvas and petticoats.
The Peach Blossom Files | crime history | kr | In old Hanyang, the king’s youngest inspector solves murders by reading shopping lists.
Cargo of Angels | drama adventure | br | A river boat carries plaster saints up the Amazon, and one of them is warm.
Mothers of Invention Street | comedy drama | us | Six mothers in Dayton found a company for things that ought to exist, starting with silence.
The Night the Bridge Sang | mystery music | cz | A wind from the south plays a tune on the cables of the new bridge, and one old man knows the words.
Cold Tea | drama thriller | in | She served tea at every meeting of a company that has collapsed, and nobody ever asked her to leave the room.
Der Himmel über Gleis Neun | romance drama | de | They have four minutes a week, while his train stands opposite hers.
L’Affaire des Treize Parapluies | mystery comedy | fr | Thirteen umbrellas are left at the Élysée cloakroom, and only twelve ministers come out.
La Notte dei Lampioni | fantasy romance | it | One night a year the street lamps of Turin step down and walk about.
Klara räumt auf | comedy crime | de | She tidies up after the city’s criminals, and now she has started to tidy up the criminals.
Las Hijas del Relojero | history mystery | es | In Toledo, 1888, three sisters wind every clock in the city and choose the hour at which a tyrant dies.
Bruit Blanc sur Brest | thriller scifi | fr | A sonar operator hears a submarine that was scrapped before he was born.
Die Zimmer der Frau Achtermann | drama | de | She lets five rooms to five people who each believe that they’re the only lodger.
Oude Kerk, Nieuwe Buren | comedy | nl | A church becomes flats, and the organ stays.
Ravnedal | crime drama | no | The valley has one road, one policewoman and, this morning, one more grave than yesterday.
Den Sidste Færge | drama mystery | dk | The island’s ferry makes its last crossing with everybody aboard who ever wanted to leave.
Uma Casa para Onze | comedy family | pt | Eleven siblings, one will and one bathroom in the Alfama.
O Farol e a Tempestade | adventure drama | br | A fisherman’s daughter steers by the only lighthouse that moves.
Duvarın Öte Yanı | comedy romance | tr | The wall between their flats is so thin that they have been finishing each other’s songs for years.
Zimowa Poczta | drama history | pl | In the winter of 1981, when the telephones are cut, a skiing champion carries letters over the Tatras.
The Unbreakable Teacups of Sendai | documentary drama | jp | A potter, a seismologist and a grandmother set out to make something that will last.
A Perfect Day for Perjury | crime comedy | us | The witness is lying, the lawyer is lying, and the judge is his mother.
Orchard of Swords | fantasy action | kr | In autumn the trees bear blades, and each of them knows whom it is for.
The Polite Invasion | scifi comedy | gb | They have come to enslave humanity but would hate to be a bother.
Eleven Aunts | comedy drama | in | The groom must be approved by all eleven, and the eleventh lives on a mountain.
The Deep Freeze Diner | horror comedy | us | Alaska’s only all-night diner serves two kinds of customer, and one of them doesn’t show up on the cameras.
Little Fish, Loud River | family adventure | ca | A girl and her grandmother follow the salmon upstream in a borrowed canoe, with a bear’s interest.
The Umbrella Spies | history thriller | gb | In 1938 a Mayfair umbrella shop takes in broken ribs and sends out broken codes.
The Last Cinema in Kaliningrad Street | drama romance | pl | The projectionist plays the same film every night for one woman, who always leaves before the end.
Hurricane Season Ticket | comedy sport | us | Since the stadium lost its roof, only nine fans still come, and they have opinions.
Velvet Thunder | music drama | za | Four township girls win a studio session meant for somebody else and refuse to give it back.
An Honest Day’s Sleep | comedy | dk | A mattress tester is accused of working from home.
Where the Kelp Grows | drama mystery | nz | A diver finds her own initials on a wreck that sank before her birth.
The Prefect of Small Miracles | comedy drama | it | The Vatican sends its most sceptical official to a village where the miracles are minor but daily.
The Bone Setter’s Daughters | medical history | gb | In the Yorkshire of 1790, three sisters mend what doctors have given up, and are paid in turnips and threats.
Someone Else’s Snow | drama thriller | ch | The avalanche buried a hotel that was supposed to be closed for the season.
The Republic of Tuesday | comedy fantasy | es | By an old royal decree, the village of Olivenza Alta belongs to nobody on Tuesdays.
Roadside Saints | drama adventure | mx | A truck driver paints the chapels along Highway 15, and one of the saints has begun to look like his daughter.
The Tuning Fork Murders | mystery music | at | Each victim is found beside a tuning fork, and together they are nearly a chord.
Three Men and a Glacier | documentary comedy | no | Three retired engineers try to save a glacier with blankets.
The Wreath Makers | drama crime | fi | In the florist’s back room, four sisters know who has died before the police do.
Hotline to Helsingborg | comedy history | se | In 1962 two superpowers agree on a secret telephone, and it rings in a kiosk.
Skeleton Staff Only | comedy horror | gb | The museum has cut its night shift to one human.
The Wind Thief | fantasy adventure | tr | She steals a breeze for her windless village, and the sea sends somebody to fetch it.
Ugly Ducklings Rowing Club | sport comedy | gb | Eight women over fifty, one borrowed boat and a misprinted entry form for the Henley Regatta.
Sunset over Platform 2 | romance drama | in | The station vendor sells tea and, at no extra charge, reasons to stay.
A Quorum of Ghosts | comedy fantasy | us | The town council can’t pass a budget without its dead members.
Lady Ashgrove Digs | history mystery | gb | In 1922 an earl’s widow ploughs up her croquet lawn, and what she finds has a wristwatch.
The Third Ear | thriller scifi | us | A hearing-aid engineer can listen in on one conversation a day, and chooses badly.
Heron Street Nights | drama music | us | The jazz club opens after closing time, and the police play second trumpet.
The Mushroom Season | mystery drama | cz | Every autumn the whole town goes into the woods, and every autumn they count the baskets.
Copenhagen Underwater | scifi drama | dk | In 2091 the harbour divers are the city’s postmen, and one letter is addressed to the surface.
The Professional Bridesmaid | comedy romance | us | She has stood beside two hundred brides and recognises the groom.
The Surulere Nail Bar | drama | ng | In a Surulere nail bar, six chairs hold more secrets than the ministry.
The Next Tower Over | drama thriller | ca | Alone in her tower, a fire lookout sees a signal from the next tower, which burnt down last year.
Voices at 05:20 | drama comedy | gb | At 05:20 every morning the same voice reads the sea, and eleven lonely people set their lives by it.
The Great Lisbon Tram Robbery | crime comedy | pt | They stole tram 28. Now they have to keep to the timetable.
Tigers at the Toll Booth | comedy adventure | in | A highway opens through a forest that has not been consulted.
The Hundredth Name | drama history | tr | A calligrapher in old Konya leaves one word unwritten, and a sultan wants to know which.
Fat Tuesday Detectives | crime music | us | In New Orleans the witnesses are masked, the evidence is glitter, and the band played through it.
The Good Neighbour Policy | thriller comedy | ar | The quiet couple next door have been spying on the wrong house for eleven years.
The Walnut Tree Sessions | drama music | gb | A village folk club has met under the same tree since 1958, and the tree has been sold.
Last Call at Perihelion | scifi drama | us | Once every seventy-six years, a bar opens on the comet.
Kitchen Cabinet | comedy drama | gb | The Prime Minister’s cook is the only member of the government who reads everything.
Border Radio Bandits | western music | mx | In 1934 a blind singer and a false doctor broadcast from the wrong bank of the river.
The Hamar Train | crime drama | no | A commuter train arrives in Hamar with one passenger fewer than its tickets.
Tomatoes for the Revolution | history comedy | es | A canning factory in Murcia hides a printing press behind the pulp.
The Lost Property Choir | family music | gb | Nine children left behind at a railway station at Christmas learn to sing in parts.
The Perfect Donor | medical thriller | us | A donor database finds the perfect match for a senator: a man who was executed in 1998.
The Frozen Fiddler | fantasy music | fi | He bet the devil that he could out-fiddle the winter.
One Way to Ushuaia | adventure drama | ar | Two estranged brothers drive their mother’s ambulance to the end of the world, with their mother.
The Bureau of Weights and Lies | thriller history | fr | In 1889 somebody shaves a gram off the kilogram, and empires notice.
Cherry Pit Hill | drama horror | pl | The children’s skipping rhyme lists seven names. There are seven children.
Camels of Coober Creek | comedy adventure | au | He bid on one camel at the auction, and scratched his nose forty times.
At Ten the Window Goes Dark | mystery drama | se | At ten each evening, the same window in every building of the estate goes dark.
The Apprentice Widow | comedy crime | it | Professional mourner Carmela takes on a trainee who can’t stop laughing.
A Door in Djibouti Street | scifi adventure | fr | The door opens on another street of the same name, in another century, and the rent is lower.
The Slow Lane | comedy drama | gb | Aqua aerobics, nine o’clock, and the only support group in Swindon that doesn’t call itself one.
The Sugar Governor | history drama | br | In 1817 Pernambuco, a mill owner’s accountant keeps two ledgers: one of sugar, one of names.
The Yellow House Rules | family comedy | us | Five foster brothers run the house by a constitution, and it has just been amended.
One Good Coat | action thriller | ca | A bush pilot crashes with a prisoner, a marshal and one good coat.
The Shadow Puppeteer | history thriller | tr | In the last Ottoman summer, his puppets say what newspapers can’t.
Fireflies over Factory Nine | romance drama | kr | They work opposite shifts at the same machine and leave each other notes in the toolbox.
Die Kartoffelkönigin | comedy | de | At the harvest festival of Großenaspe the crown goes, for the first time, to a vegan.
Signal Box Nine | drama mystery | gb | A signalman stops a train for no reason, and saves four hundred people.
The Crocodile Clause | comedy crime | au | The will is valid, the heirs are ready, and the codicil is asleep in the pool.
Waltz of the Tax Collectors | comedy music | at | Once a year the ministry gives a ball, and everyone dances with the person who audits them.
Mothlight Motel | horror drama | us | The sign says vacancy. The register says 1974.
The Ram of Ballinacarrow | comedy crime | ie | Somebody is smuggling diamonds in the fleece of the county’s least co-operative ram.
Mrs Sen Names the Clouds | drama family | in | A retired geography teacher names every cloud over Kolkata, and one comes back.
Ember Days | drama fantasy | it | Four times a year, in a village in Friuli, certain people fall asleep to fight for the harvest.
The Pilgrim Bus | drama comedy | es | Forty-four sinners, one driver, and eight hundred kilometres to Santiago with a broken air conditioner.
Rhubarb Triangle Noir | crime comedy | gb | They grow it in the dark, by candlelight, and somebody has been forced among the rhubarb.
The Swiss Cheese Defence | comedy crime | ch | A lawyer for cheese smugglers finds a hole in the law.
Ferris and the Wheel | romance comedy | us | He fixes fairground rides, she closes them down.
Night Train to Nukus | adventure thriller | pl | A curator smuggles forbidden paintings across a desert, disguised as worse paintings.
Gull Island Ranger | family documentary | gb | One warden, ninety thousand birds and a kettle.
The Undersecretary for Dragons | fantasy comedy | gb | The post was meant to be ceremonial.
A Short Walk to the Moon | animation scifi | fr | A snail sets off in the spring, and has calculated everything but the shoes.
The Marzahn Mermaids | sport drama | de | Six retired water ballerinas from East Berlin reopen the pool that made and broke them.
Stonecutter’s Bay | drama romance | it | An island quarry, a returning son and the statue of a woman who never posed for it.
The Locksmith’s Prayer | thriller crime | us | He opens doors for the fire brigade, and he has just opened the wrong one.
Tango for a Rainy Tuesday | romance music | ar | In a leaking milonga, a widow and a plumber fix more than the roof.
Grandfather Paradox & Sons | scifi comedy | gb | A family firm of time-travelling removal men, established next year.
A Call from the Quiet Valley | thriller mystery | us | In a valley where radio is banned for the telescope’s sake, somebody is calling.
Bread, Butter and Treason | history thriller | gb | In the kitchens of the Tower, the cook decides who is poisoned and who is merely ill.
The Cuckoo Contract | thriller drama | at | A surrogate mother discovers that there are four other couples.
Avalanche Dogs | documentary action | ch | Eleven puppies, one winter and three jobs.
The Tenth Muse of Naples | music comedy | it | A hotel pianist has written every summer hit since 1983, all under other people’s names.
Mornings with Mr Papadakis | comedy drama | au | He has opened his milk bar at six every day since 1961, and today he’s late.
Spider Silk Road | adventure history | in | A weaver, a thief and a monk carry the strongest thread in the world to an emperor who wants to hang somebody with it.
The Kettle Is On Fire | comedy | ie | Three sisters open a tea room with one good recipe and no insurance.
What Grows in Chernozem | drama scifi | pl | The blackest soil in Europe yields a harvest that nobody sowed.
The Bodyguard Society of 1913 | action history | gb | Suffragettes learn jiu-jitsu, and Scotland Yard learns it the hard way.
Four Hands, One Piano Tuner | music comedy | de | Twin pianists have not spoken for a decade, except in E minor.
The Blue Bicycle Republic | drama family | nl | When all the cars of the island are sold, the children take over the rescue service.
The Aftershock Café | drama romance | ar | The same two strangers meet after every earthquake, and hope, a little, for the next.
Owls of the Old Exchange | mystery family | gb | The trading floor is abandoned, the owls are nesting, and somebody is still buying.
Seven Seconds to Kick-off | sport thriller | es | A stadium announcer sees the whole match in a dream, and the eighty-eighth minute is a problem.
The Library Card Heist | comedy crime | ca | To steal one book, they must first return forty years of them.
The Amber Room Service | comedy history | pl | A hotel in Gdańsk has a suite that nobody may enter and everybody has slept in.
The Convent Roof Appeal | comedy fantasy | ie | The nuns prayed for a new roof and got a new weather.
The Cartwheel Galaxy Motel | scifi comedy | us | Vacancies, ice machine, eleven moons.
Die Frau vom Pegelhaus | drama mystery | de | She has read the river’s height every morning for thirty years, and has lied once.
Half the Sky, Rent Included | drama comedy | kr | Five women share a rooftop room in Seoul and one excellent pair of shoes.
The Tuba Incident | comedy mystery | us | At the state marching-band final, something heavy falls into something expensive.
Sorrel & Stone | romance history | gb | A drystone waller and a herbalist disagree over a boundary for seventeen years.
Wintergreen Pass | western drama | us | Snowed in for four months, a wagon train elects a judge, a midwife and, by March, a hangman.
The Cheesemonger’s Oath | comedy crime | fr | He has sworn never to reveal where the Roquefort comes from, and the police have begun to smell something.
Lampedusa Street | drama | it | A Palermo tenement with eleven languages, one stove and a landlord who is learning all of them.
The Frequency of Crickets | scifi romance | us | He studies insects, she studies stars, and they’re recording the same sound.
Mutiny on the Number Nine Bus | comedy | gb | When the route is cancelled, its passengers keep the bus, the driver and the timetable.
Kinder der Kohle | history drama | de | In the Essen of 1923, four children run a black market under the noses of three armies.
Nettle Soup | drama comedy | pl | A star chef goes back to her grandmother’s village with eleven euros and a bad review.
The Night Ferry Detectives | crime comedy | se | Between Stockholm and Turku there are eleven hours, two thousand suspects and a buffet.
The Tumbledown Junction Opera | comedy music | us | A town of ninety people decides to put on an opera, because the stage is there.
The Arctic Tailor | drama adventure | no | On Svalbard nobody survives without a good coat, and hers have pockets for letters home.
Doña Perfidia | comedy drama | mx | The nation’s most hated soap villain retires to a village that has seen every episode.
The Wrong Twin’s Wedding | romance comedy | in | It was an honest mistake, in front of nine hundred guests.
Two Report for Duty | action scifi | kr | For every agent they lose, two report for duty, and nobody has asked where from.
Bogwood | mystery drama | ie | The peat gives back a fiddle, a boot and a boy who was never reported missing.
The Midnight Allotment Society | fantasy comedy | gb | Marrows grow better by moonlight, and so do some of the members.
The Stepping Stones Clinic | medical drama | gb | A rehabilitation clinic in the Peak District teaches people to walk, and to leave.
Les Gardiens du Silence | thriller drama | ch | In a Carthusian monastery where nobody speaks, somebody has been murdered very quietly.
The Goalkeeper and the Pigeons | sport comedy | de | He’s the best in the second division, except on a certain kind of afternoon.
Snow Day Republic | family adventure | ca | The grown-ups are stuck in the city, and the school has a gym, a kitchen and eleven candidates for president.
Amaranth Court | horror drama | gb | The residents’ garden is private, beautiful and slightly larger than the map allows.
The Fish Ladder | documentary | no | One river, one season and the salmon that wouldn’t take the stairs.
Last Tango at the Water Board | comedy romance | ar | Two inspectors of the Buenos Aires sewers find an abandoned ballroom, and oil the hinges.
Ghostwriter to the Stars | comedy scifi | us | Her new client wants a memoir, an advance and directions back to Betelgeuse.
The Ice Merchant’s Heir | history adventure | us | In 1833 she ships a frozen lake from Boston to Calcutta, and has four months before it melts.
Rooftop Bees of Belleville | documentary family | fr | Four beginners, eleven hives and the neighbours’ washing.
Undertow Bay | crime thriller | au | The surf patrol has pulled the same man out of the water three times, and each time with another name.
The Hundred-Year Bakery Feud | comedy history | at | It began with a pretzel, in the reign of Franz Joseph.
Sister Agnieszka’s Garage | comedy drama | pl | The convent needs money, and Sister Agnieszka knows carburettors.
The Memory Tailor | scifi drama | jp | He takes in painful ones, lets out happy ones, and is asked to alter his own.
Goatherds of the Apocalypse | comedy scifi | it | The world has ended, apparently, but the goats still need to be milked.
The Unquiet Viola | music horror | cz | Whoever plays it well enough is asked to stay.
Eleven Rooms in Tangier | thriller history | es | In 1941 every guest of the Pensión Miramar is a spy, except for the one they’re all after.
`;
