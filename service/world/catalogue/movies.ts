/** One movie a line, written as the shows are. */
export const MOVIES = `
The Lemon Grove Heist = Il colpo del limoneto | comedy crime | it | Four retired opera singers plan to rob the villa that once refused to book them.
A Piano in the Snow | drama music | no | A piano tuner crosses the mountains with a sledge, a debt and an instrument nobody has ordered.
Every Third Tuesday | comedy romance | us | They agreed to meet every third Tuesday and never to ask what the other does in between. Then she runs for office.
The Last Cartographer of Mars | scifi adventure | gb | The colony's only mapmaker is ordered to leave one valley blank.
Wolf Summer = Vargsommar | drama family | se | A girl who has stopped speaking and an old wolf who has stopped hunting share a hut above the tree line.
Forty Winters | documentary | is | One farm, one family and the same window, filmed on the first day of snow for forty years.
Untitled Lighthouse Film | drama | ie | Nothing is known yet, except that there is a lighthouse.
Strangers at the Samovar | mystery drama | pl | Six travellers wait out a blizzard in a station buffet, and each of them claims to have pulled the emergency brake.
`;

export const TAGLINES: Record<string, string[]> = {drama: ['Some doors only open once.']};
