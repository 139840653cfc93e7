/*
 * Supplies all the German texts of the blog and the home as one constant object, with no logic of
 * its own. Short labels are plain strings, while articles, news, guides, polls and comments are
 * blocks of text in a small line-based notation that is taken apart elsewhere. The compiler checks
 * that the keys of `Edition` are there, but not what is inside a block, so a missing separator
 * shows up only when the text is read. Placeholders such as {title} and {maker} stay in the texts
 * until somebody fills them in.
 */
import type {Edition} from './edition';

/**
 * Only the prose is German. The first column of `guides` (crime, scifi) and the words closed and
 * video in `polls` are the same as in the English edition: they are keys, so they must not be
 * translated. A poll without a last column is neither closed nor a video: “Das Ende” splits at the
 * bars into three fields, “Die große Löffelfrage” into four. Lists needn’t match the English ones
 * in length; there are three articles here and ten polls. `radio` may be missing from both
 * `categories` and the object, whereas `home` needs all ten titles.
 */
export const de: Edition = {
  language: 'de',
  categories: {news: 'Neuigkeiten', guides: 'Was läuft heute?', features: 'Lange Lektüre'},
  home: {
    top: 'Das Treppchen der Woche',
    popular_articles: 'Am meisten gelesen',
    reco: 'Weil es dir gefallen hat',
    post: 'Zuerst lesen',
    trailers: 'Neue Trailer',
    crime: 'Krimi, was sonst',
    banner: 'Sonntagsquiz',
    popular_platform: 'Beliebt bei Lanterna',
    popular: 'Was alle schauen',
    custom: 'Hausordnung',
  },
  banner: {
    title: 'Das Sonntagsquiz ist zurück',
    text: 'Zehn Fragen, ein Sofa, kein Telefon. Na gut, ein Telefon.',
  },
  features: `
# Zehn Serien für eine Regenwoche
Sieben Tage Regen sind gemeldet. Wir melden: Suppe, Decke, Fernbedienung.
In einer Regenwoche gibt es zwei Sorten Menschen: die einen schauen zum Himmel, die anderen haben schon Suppe aufgesetzt. Diese Liste ist für die anderen.
## [[Kaltwassertal]] – Staffel 3
{photo: Kaltwassertal | Der Stausee. Unten brennt Licht}
Eine Taucherin kehrt an den See zurück, in dem ihr Dorf versunken ist, und unten wohnt jemand. Nasser wird es nicht, besser auch kaum.
{show: Kaltwassertal}
## [[Am Fliederplatz]] – Für jeden Werktag
Elf Familien, ein Platz, und irgendwer hat immer gerade geheiratet. Man kann jederzeit einsteigen, nur aussteigen kann man nicht.
> Wir haben keine Geheimnisse. Wir haben nur noch nicht darüber gesprochen. — Folge 612
{show: Am Fliederplatz}
### Und wenn es wirklich nicht aufhört
- [[Hinterhof Ost]], weil dort ständig jemand Klavier stimmt
- [[The Lemon Grove Heist]], ein Film, aber so sonnig, dass er als Heizung zählt
Was habt ihr geschaut? Schreibt es in die Kommentare, und auch, ob der Keller trocken blieb.

# Eine Folge pro Woche, und sonst nichts
Wir hatten vergessen, wie schön es ist, nicht zu wissen, wie es weitergeht.
Letzten Monat habe ich etwas Unvernünftiges getan: eine Serie gefunden, dreißig Folgen in einer Reihe, und beschlossen, donnerstags eine zu sehen. Nur donnerstags. Meine Schwester fragte, ob ich krank sei.
## Was an den anderen sechs Tagen passiert
Man denkt daran. Das ist der ganze Trick. Am Freitag fällt einem der Schlüssel auf dem Tisch ein, am Sonntag, wem er gehört, und am Dienstag hat man eine Theorie, gegen die die Wahrheit keine Chance hat.
{show: Halfway to Halloran}
> Ein Cliffhanger, der vier Sekunden dauert, ist eine Ladeanzeige. — meine Schwester, inzwischen bekehrt
Noch drei Wochen. Ich bin nicht bereit, und ich war selten so froh darüber.

# Das Ende steckt in der Tasse
Explosionen, Hochzeiten, eine Stadt in Flammen. Und dann erinnern wir uns an eine Tasse im Regal.
Wir haben vierhundert Mitglieder gefragt, an welches Ende sie noch denken. Ein Meteorit war dabei. Am häufigsten genannt wurde aber eine Szene von neun Sekunden, in der niemand spricht.
## Die Tasse
[[Fourteen Minutes of Weather]] hat drei Staffeln lang nicht erklärt, was es mit der blauen Tasse auf sich hat. In der letzten Minute spült sie jemand ab. Das ist alles.
{show: Fourteen Minutes of Weather}
{movie: A Piano in the Snow}
Und eures? Die Kommentare sind offen, die Taschentücher stehen bereit.
`,
  news: `
{title} geht weiter | {network} hat neue Folgen bestellt, und im Autorenzimmer ist schon etwas kaputt. | {network} verlängert {title} um Staffel {season}. Gedreht wird im Frühjahr, sofern Wetter und Ziegen mitspielen. / „Wir hatten ein Ende“, sagt {maker}. „Jetzt haben wir ein Problem, das ist viel besser.“ {a} und {b} sind wieder dabei, reden aber angeblich nicht miteinander.
Erster Blick auf das neue {title} | Eine Tür, ein Hund und elf Sekunden, in denen {a} nicht antwortet. | Kurz, rätselhaft, wunderbar: Der neue Trailer zeigt {a} auf einer Treppe, {b} im Regen und einen Koffer, der letztes Mal blau war. / {maker} lässt ausrichten, die Farbe sei „kein Fehler“. Das Forum schläft seither nicht mehr.
{a}: „Ich lese die letzte Seite zuerst“ | Ein Gespräch zwischen zwei Szenen und einem sehr schlechten Brötchen. | Der Wohnwagen ist kalt, das Brötchen schlimmer, und {a} hat beste Laune. „Wenn ich am Ende tot bin, verlange ich einen schöneren Mantel.“ / Über die neuen Folgen von {title} verrät hier niemand etwas, schon gar nicht {b}, denn der Raum hat dünne Wände.
{title}: Das Detail, das alle übersehen haben | Ein Mitglied hat die erste Staffel elfmal gesehen. Wir haben nachgeprüft: stimmt. | Schaut auf die Uhr. In jeder Küchenszene von {title} ist es zehn nach vier, bis {a} endlich die Wahrheit sagt. Dann ist es elf nach. / Wir haben {maker} angerufen. Nach langem Schweigen fiel ein Wort, das wir nicht drucken können.
{title} sagt auf Wiedersehen | Der letzte Drehtag, erzählt von allen, die dabei waren, und einem der Hunde. | Um sechs rief jemand „das war’s“, und niemand rührte sich. {a} hat den Hut behalten, {b} den Schlüssel. / {title} verabschiedet sich nach Staffel {season} von {network}. Wir stehen am Fenster und winken.
`,
  guides: `
crime | Fünf Krimis, die fair spielen | Alle Spuren sind da. Ihr habt nur nicht auf die Vorhänge geachtet. | Die besten Ermittler sitzen auf dem Sofa, und diese fünf wissen das. | Wer war schneller als die Kommissarin? Ehrlich bleiben, die Mitbewohner lesen mit.
comedy | Fünf Komödien für Leute, die nie lachen | Getestet an einem Onkel. Er hat zweimal gelächelt. | Manche lachen einmal kurz durch die Nase und nennen es einen gelungenen Abend. Für sie ist diese Liste. | Der Onkel verlangt eine sechste. Wir suchen.
scifi | Fünf Reisen ins All, die von eurer Familie handeln | Die Sterne sind weit weg. Weihnachten nicht. | Gebt Menschen ein Raumschiff, und sie streiten über den Abwasch. | Anschnallen und die Mutter anrufen.
horror | Fünf Serien für verschlossene Türen | Dann die Tür prüfen. Dann die nächste. | Keine springt euch an. Sie setzen sich daneben und warten, und das ist schlimmer. | Schlaft gut. Das Flurlicht haben wir angelassen.
history | Fünf Kostümserien, in denen das Kostüm mitspielt | Korsetts, Kohlenstaub und ein vielsagender Hut. | In den guten wissen die Kleider mehr als die Leute darin. | Achtet auf den Hut. Ihr erkennt ihn, wenn er hereinkommt.
mystery | Fünf Rätsel, die gelöst werden, versprochen | Kein Nebel, kein „alles nur geträumt“. | Wir sind alle schon enttäuscht worden. Diese fünf stellen eine Frage und beantworten sie. | Wer es vor Folge vier weiß, schreibt es auf und triumphiert später.
`,
  remarks: `
{title} lässt sich Zeit, und {a} macht daraus ein Geschenk. Mit der ersten Folge anfangen, den Mittwoch absagen.
Niemand spielt Müdigkeit so schön wie {a}. Der Rest von {title} ist hellwach.
Man kommt wegen der Geschichte und bleibt, weil {a} und {b} so kunstvoll aneinander vorbeischauen.
Was {maker} hier mit einem Zimmer und einem Wasserkocher schafft, gelingt anderen mit keiner Armee.
{title} hat die schönste letzte Minute des Jahres, und das Jahr ist noch nicht vorbei.
`,
  polls: `
Die große Löffelfrage | Was gibt es bei euch vor dem Bildschirm? | Popcorn, wie im Kino / Suppe, auf eigene Gefahr / Was gerade in Reichweite liegt / Nichts, ich konzentriere mich | closed
Wer hat die Fernbedienung? | Es ist neun Uhr abends, und zwei wollen zweierlei. | Ich, immer / Wer gekocht hat / Die Katze, sie liegt darauf / Zwei Bildschirme, glückliche Ehe | closed
Wie viele am Stück? | Ehrlich bleiben. | Eine, wie anständige Leute / Zwei oder drei / Bis die App fragt, ob ich noch da bin / Sie hat gefragt. Ich war da. | closed
Das Ende | Wie soll eine Serie aufhören? | Gut / Traurig, aber gerecht / Offen, damit wir streiten können / Gar nicht
Der Vorspann | Überspringt ihr ihn? | Nie, ich singe mit / Ab der zweiten Folge / Immer / Nur, wenn mir jemand beim Singen zuschaut
Untertitel oder Synchronfassung? | Der älteste Krieg im Wohnzimmer. | Untertitel / Synchronfassung / Untertitel, und ich schimpfe darüber / Ich lerne lieber die Sprache
Spoiler | Jemand im Büro verrät das Ende. Und jetzt? | Wir reden nicht mehr / Ich schaue trotzdem, seufzend / Ich hatte es schon gelesen / Das war ich | video
Noch einmal | Zu welcher Serie kehrt ihr zurück? | Der aus meiner Kindheit / Der, die ich auswendig kann / Nie, das Leben ist kurz / Derselben, jeden Herbst
Staffeln | Wie viele sind genau richtig? | Eine, und perfekt / Drei, dann ist Schluss / So viele sie will / Sieben, dann ein Film
Das Wochenende | Samstag, es regnet. Was wird es? | Etwas Neues / Etwas Langes / Etwas mit Kommissarin / Etwas, das ich am Montag leugne
`,
  comments: `
Der Keller blieb trocken, meine Augen nicht.
Ich habe mit dem Herzen abgestimmt. Das Herz lag daneben.
Danke, damit ist das Wochenende verplant.
Meine Lieblingsserie fehlt, aber ich verzeihe es.
Endlich sagt es mal jemand.
Beim Lesen die Haltestelle verpasst. Hat sich gelohnt.
Ich widerspreche jedem Satz und habe es sehr genossen.
`,
};
