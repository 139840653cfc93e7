/*
 * Holds the Italian wording of the catalogue as one constant object, with no logic of its own.
 * Short labels are plain strings, while the longer material sits in template strings that carry
 * small line-based formats: one entry a line for news, guides, remarks and comments, and a light
 * markup for the features. Names in braces such as {title} or {a} are literal text, since a
 * template string substitutes only after a dollar sign, so they stay in place until other code
 * fills them in. The Edition annotation checks the object's shape at compile time, but not the
 * formats inside the strings.
 */
import type {Edition} from './edition';

/**
 * Separators and keys are part of the data and must survive translation. A news line has three
 * parts split by bars, headline, teaser and body, and a slash with spaces divides the body. A
 * guide line has five, and its first is an untranslated genre word such as crime or scifi.
 * Features are separated by an empty line; each starts with one hash and a title, then a
 * standfirst. Double brackets hold titles as the catalogue spells them first: The Lemon Grove
 * Heist stays English here although its movie line also gives an Italian title. Indenting a line
 * would put the spaces into the text.
 */
export const it: Edition = {
  language: 'it',
  categories: {news: 'Notizie', guides: 'Cosa guardiamo?', features: 'Da leggere con calma'},
  home: {
    top: 'Il podio della settimana',
    popular_articles: 'I più letti',
    reco: 'Perché ti è piaciuta',
    post: 'Comincia da qui',
    trailers: 'Nuovi trailer',
    crime: 'Gialli, ovviamente',
    banner: 'Il quiz della domenica',
    popular_platform: 'Popolare su Lanterna',
    popular: 'Quello che guardano tutti',
    custom: 'Regole della casa',
  },
  banner: {
    title: 'Torna il quiz della domenica',
    text: 'Dieci domande, un divano, niente telefoni. Va bene, un telefono.',
  },
  features: `
# Dieci serie per una settimana di pioggia
Danno sette giorni di acqua. Noi diamo coperta, minestra e telecomando.
In una settimana di pioggia ci sono due tipi di persone: chi guarda il cielo e chi ha già messo su la minestra. Questa lista è per i secondi.
## [[The Tidewater Ledger]] – Stagione 1
{photo: The Tidewater Ledger | L’ufficio del porto, dove non si è mai archiviato niente di buono}
Un’impiegata del porto legge la calligrafia del padre e trova quarant’anni di annegati, ognuno annotato un giorno prima.
{show: The Tidewater Ledger}
## [[Night Ferry to Oslund]] – Quando fa buio
Salgono in undici, scendono in dieci, e la lista giura che sono sempre stati dieci.
> Noi non risolviamo delitti. Risolviamo martedì. — appesa nella nostra cucina
{show: Night Ferry to Oslund}
- [[Paper Moons of Kyoto]], per la luce
- [[The Lemon Grove Heist]], un film così assolato che vale come riscaldamento
E voi che cosa avete visto? Scrivetelo nei commenti, e diteci anche se la cantina ha retto.

# Un episodio a settimana e basta
Avevamo dimenticato quanto è bello non sapere come va a finire.
Il mese scorso ho fatto una sciocchezza: ho trovato una serie, trenta episodi in fila, e ho deciso di vederne uno il giovedì. Solo il giovedì. Mia sorella mi ha chiesto se avevo la febbre.
## Che cosa succede negli altri sei giorni
Ci pensi. È tutto qui. Il venerdì ti torna in mente la chiave sul tavolo; la domenica, sotto la doccia, capisci di chi è.
{show: Halfway to Halloran}
> Una suspense di quattro secondi è una schermata di caricamento. — mia sorella, ormai convertita
Mancano tre settimane. Non sono pronto, e non ne sono mai stato così felice.

# Un buon finale sta in una tazza
Esplosioni, matrimoni, una città in fiamme. E poi ci ricordiamo di una tazza rimessa al suo posto.
Abbiamo chiesto a quattrocento membri a quale finale pensano ancora. La scena più citata dura nove secondi, e nessuno parla.
## La tazza
[[Fourteen Minutes of Weather]] ha passato tre stagioni a non spiegare la tazza blu. All’ultimo minuto qualcuno la lava. Tutto qui.
{show: Fourteen Minutes of Weather}
{movie: A Piano in the Snow}
E il vostro? I commenti sono aperti, i fazzoletti anche.
`,
  news: `
{title} avrà un’altra stagione | {network} ha ordinato nuovi episodi, e gli sceneggiatori hanno già rotto qualcosa. | {network} rinnova {title} per la stagione {season}. Si gira in primavera, tempo e capre permettendo. / «Avevamo un finale», dice {maker}. «Ora abbiamo un problema, che è molto meglio». Tornano {a} e {b}, ma pare che non si parlino.
Primo sguardo al nuovo {title} | Una porta, un cane e undici secondi di {a} che non risponde. | È breve, non spiega niente e ci piace moltissimo: {a} su una scala, {b} sotto la pioggia e una valigia che prima era blu. / {maker} fa sapere che il colore «non è un errore». Il forum non dorme più.
{a}: «Leggo sempre prima l’ultima pagina» | Una chiacchierata tra due scene e un pessimo panino. | La roulotte è fredda, il panino peggio, e {a} è di ottimo umore. «Se alla fine muoio, chiedo un cappotto migliore». / Sui nuovi episodi di {title} nessuno dice niente, tanto meno {b}, che ascolta dietro la porta.
{title}: il dettaglio che nessuno aveva visto | Un membro ha guardato la prima stagione undici volte. Abbiamo controllato: ha ragione. | Guardate l’orologio. In ogni scena di cucina di {title} sono le quattro e dieci, finché {a} dice la verità. Allora sono le quattro e undici. / Abbiamo chiamato {maker}. Dopo un lungo silenzio ha detto una parola che non possiamo stampare.
{title} saluta tutti | L’ultimo giorno sul set, raccontato da chi c’era e da uno dei cani. | Alle sei qualcuno ha gridato «è finita», e nessuno si è mosso. {a} ha tenuto il cappello, {b} la chiave. / {title} lascia {network} dopo la stagione {season}. Saremo alla finestra, con il fazzoletto.
`,
  guides: `
crime | Cinque gialli che giocano pulito | Gli indizi ci sono tutti. Siete voi che non avete guardato le tende. | I migliori investigatori stanno sul divano, e queste cinque lo sanno. | L’avete risolto prima dell’ispettrice? Siate sinceri: i coinquilini leggono anche loro.
comedy | Cinque commedie per chi non ride mai | Provate su uno zio. Ha sorriso due volte. | C’è chi ride una volta dal naso e la chiama una bella serata. Questa lista è per loro. | Lo zio ne chiede una sesta. Stiamo cercando.
scifi | Cinque viaggi nello spazio che parlano della vostra famiglia | Le stelle sono lontane. Il Natale no. | Date alla gente un’astronave e litigherà per i piatti. | Allacciate le cinture e chiamate la mamma.
horror | Cinque serie da vedere a porta chiusa | Poi controllate la porta. Poi la prossima. | Nessuna vi salta addosso. Si siedono accanto e aspettano, che è peggio. | Buonanotte. Abbiamo lasciato la luce nel corridoio.
history | Cinque serie in costume in cui il costume recita | Corsetti, carbone e un cappello che dice tutto. | In quelle buone i vestiti ne sanno più di chi li porta. | Il cappello. Lo riconoscerete quando entra.
mystery | Cinque misteri che si risolvono, promesso | Niente fumo, niente «era tutto un sogno». | Abbiamo sofferto tutti. Queste cinque fanno una domanda e rispondono. | Se indovinate prima del quarto episodio, scrivetelo in una busta e vantatevi dopo.
`,
  remarks: `
{title} si prende il suo tempo, e {a} ce lo regala. Cominciate dal primo e disdite il mercoledì.
Nessuno recita la stanchezza come {a}. Il resto di {title} è ben sveglio.
Si arriva a {title} per la storia e si resta per come {a} e {b} evitano di guardarsi.
Quello che {maker} fa qui con una stanza e un bollitore, altri non lo fanno con un esercito.
{title} ha il più bell’ultimo minuto dell’anno, e l’anno non è finito.
`,
  polls: '',
  comments: `
La cantina ha retto. Io no: ho pianto alla numero quattro.
Grazie, ecco il mio fine settimana.
Manca la mia preferita, ma vi perdono.
Finalmente qualcuno lo dice.
Non sono d’accordo su niente e mi è piaciuto tantissimo.
Letto ad alta voce in cucina. C’è stato un dibattito.
`,
};
