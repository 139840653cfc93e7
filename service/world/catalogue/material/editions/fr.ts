/*
 * Supplies the French copy in the same object shape as the Spanish edition, with labels first and
 * line-based text blocks after them. It adds a radio category together with a radio block, and the
 * two belong together: the Spanish object has neither. The blocks are not line-by-line
 * translations, since this edition has five feature articles, eight guides and twelve polls
 * against three, six and ten in Spanish. A record's position in one language therefore says
 * nothing about its counterpart in the other. What the two share is the notation and the
 * placeholder names, not the number or order of entries.
 */
import type {Edition} from './edition';

/**
 * Each radio line is a show key, a title and a description; the key repeats on three consecutive
 * lines, giving nine keys and 27 lines, and stays lowercase, hyphenated and unaccented. In
 * features, "# " opens an article and the next line is its standfirst; double brackets mark a
 * title inside prose, whereas {show: …}, {movie: …} and {photo: … | caption} stand on their own
 * lines. Spell a title identically in every marker, accents included. Labels use the curly
 * apostrophe, as in "À lire d’abord"; a straight one would end the single-quoted string. Inside
 * the blocks, a backtick or a dollar sign before a brace would break the template literal.
 */
export const fr: Edition = {
  language: 'fr',
  categories: {news: 'Actus', guides: 'Que regarder ?', features: 'Grand format', radio: 'La radio'},
  home: {
    top: 'Le podium de la semaine',
    popular_articles: 'Les plus lus',
    reco: 'Parce que vous avez aimé',
    post: 'À lire d’abord',
    trailers: 'Les bandes-annonces',
    crime: 'Du polar, du vrai',
    banner: 'Le quiz du dimanche',
    popular_platform: 'Populaire sur Lanterna',
    popular: 'Ce que tout le monde regarde',
    custom: 'Les règles de la maison',
  },
  banner: {
    title: 'Le quiz du dimanche est de retour',
    text: 'Dix questions, un canapé, zéro téléphone. Bon, un téléphone.',
  },
  features: `
# Dix séries pour une semaine de pluie
La météo annonce sept jours d’averses. Nous, on annonce la couleur : plaid, soupe, télécommande.
Il y a deux sortes de gens les jours de pluie : ceux qui regardent le ciel et ceux qui ont déjà mis la soupe à chauffer. Cette liste est pour les seconds. Rien ici ne demande du beau temps, et presque tout gagne à être vu lumières éteintes.
## [[La Maison des Marées]] – Saison 1
{photo: La Maison des Marées | La maison, à marée haute. Le facteur repassera}
Une île coupée du monde deux fois par jour, une institutrice qui hérite d’une maison, d’une dette et d’un voisin : c’est humide, c’est tendre, et on y mange très bien.
{show: La Maison des Marées}
## [[Night Ferry to Oslund]] – Pour le soir
Onze passagers embarquent, dix débarquent, et le registre jure qu’ils ont toujours été dix. Huit épisodes sans gras et un manteau dont on vous reparlera.
{show: Night Ferry to Oslund}
> On ne résout pas des crimes, on résout des mardis. — la phrase accrochée dans notre cuisine
### Et si ça ne s’arrête vraiment pas
- [[Kaltwassertal]], parce qu’au point où on en est
- [[Paper Moons of Kyoto]], pour la lumière
- [[The Lemon Grove Heist]], un film, mais si ensoleillé qu’il compte comme chauffage
Les autres, c’est à vous de nous les donner en commentaire. Dites-nous aussi si la cave a tenu.

# Éloge de l’épisode unique
Un épisode par semaine, le jeudi, et rien d’autre. Lettre d’amour à l’attente.
Le mois dernier, j’ai fait une bêtise. J’ai trouvé une série qui me plaisait, trente épisodes bien rangés, et j’ai décidé d’en voir un le jeudi. Seulement le jeudi. Ma sœur m’a demandé si j’avais de la fièvre.
## Ce qui se passe les six autres jours
On y pense. Tout est là. Le vendredi, on revoit la clé sur la table. Le dimanche, sous la douche, on comprend à qui elle est. Le mardi, on tient une théorie si belle que la vérité ne peut que décevoir. Et le jeudi, elle ne déçoit pas.
> Un suspense de quatre secondes, ce n’est pas un suspense, c’est un chargement. — ma sœur, convertie depuis
{show: Halfway to Halloran}
J’ai essayé avec [[Halfway to Halloran]], qui avance au pas des vaches et qui est faite pour ça. Vers la quatrième semaine, je connaissais le nom des vaches.
## Quelques règles si le cœur vous en dit
1. On choisit le jour avant la série.
2. On ne lit pas la suite. Les commentaires seront encore là jeudi.
3. Qui triche fait la cuisine jusqu’au final.
Il reste trois semaines. Je ne suis pas prêt, et je n’en ai jamais été aussi content.

# Dans la cuisine des dialoguistes
Ils écrivent ce que vous répétez au bureau. Trois plumes nous ont reçus, et l’une d’elles a même rangé.
Chez Solène, la table de la cuisine porte encore la trace d’une réplique gravée au couteau. « J’avais peur de l’oublier », dit-elle en servant un café qu’on pourrait sculpter.
## Une bonne phrase a l’air de n’avoir rien demandé
Pour [[La Maison des Marées]], il a fallu quarante-deux versions d’un simple « bonsoir ». La bonne était la première, évidemment, mais il fallait les quarante et une autres pour en être sûr.
{photo: La Maison des Marées | Le « bonsoir » en question, au moment où tout bascule}
{show: La Maison des Marées}
> Quand un personnage explique ce qu’il ressent, je vais faire la vaisselle. — Solène
Ce soir-là, la vaisselle était faite. On a pris ça pour un compliment.

# Une bonne fin tient dans une tasse
Des explosions, des mariages, une ville en flammes. Et puis on se souvient d’une tasse qu’on remet sur l’étagère.
Nous avons demandé à quatre cents membres quelle fin les hante encore. Il y a eu une météorite et deux couronnements. Mais la scène la plus citée dure neuf secondes et se passe de mots.
## La tasse
[[Fourteen Minutes of Weather]] a passé trois saisons à ne pas expliquer la tasse bleue. À la dernière minute, quelqu’un la lave. C’est tout. Quatre membres nous ont écrit qu’ils avaient dû faire le tour de la table.
{show: Fourteen Minutes of Weather}
> Tout le monde veut savoir comment ça finit. Personne ne veut qu’on le lui explique.
{movie: A Piano in the Snow}
Et la vôtre ? Les commentaires sont ouverts, la boîte de mouchoirs aussi.

# Le canapé, ce héros méconnu
Il a tout vu, il n’a rien dit. Enquête sur le meuble le plus fidèle de vos séries.
Il est beige, il est à gauche, et il a survécu à six saisons. Dans presque toutes les séries que vous aimez, il y a un canapé qui en sait plus que la police.
## Il a ses habitudes
Celui de [[Second Breakfast Club]] grince en ré mineur. Le son a été gardé au montage, puis mis dans la bande originale, puis sifflé par toute l’équipe.
{show: Second Breakfast Club}
> On l’a changé une fois, en saison 2. On a reçu neuf cents lettres. — la décoratrice
Le vôtre, il ressemble à quoi ? On veut des photos, des miettes et de la sincérité.
`,
  news: `
{title} aura une suite | {network} a commandé de nouveaux épisodes, et les scénaristes ont déjà cassé quelque chose. | {network} renouvelle {title} pour une saison {season}. Le tournage commence au printemps, si la météo et les chèvres le permettent. / « On avait une fin, dit {maker}. Maintenant on a un problème, c’est bien mieux. » {a} et {b} reviennent, mais ne se parleraient plus.
{title} : la bande-annonce qui ne dit rien | Une porte, un chien et onze secondes de {a} qui ne répond pas. On l’a vue tant de fois que le chien nous reconnaît. | C’est court, ça n’explique rien, on adore. On y voit {a} dans un escalier, {b} sous la pluie et une valise qui, la saison dernière, était bleue. / {maker} fait savoir que la couleur « n’est pas une erreur ». Le forum ne dort plus.
{a} : « Je lis toujours la dernière page » | Rencontre entre deux scènes et un très mauvais sandwich, sur le tournage de {title}. | La caravane est froide, le sandwich pire, et {a} est d’excellente humeur. « Je lis toujours la dernière page d’abord. Si je meurs, je demande un plus beau manteau. » / Sur la suite de {title}, personne ne lâche rien, surtout pas {b}, qui écoute derrière la porte et rit.
Comment {title} a bâti une rue avec rien | Quarante portes, zéro maison : visite du décor avec ceux qui ont peint l’humidité. | De face, c’est une rue. De dos, c’est du contreplaqué, du thé et un monsieur qui s’appelle Gérard. L’équipe de {title} a construit quarante portes pour une scène où {a} frappe à la mauvaise. / « L’humidité est vraie, maintenant, soupire {maker}. Au début, on l’avait peinte. »
{title} : le détail que personne n’avait vu | Un membre a regardé la première saison onze fois. On a vérifié : il a raison. | Regardez l’horloge. Dans chaque scène de cuisine de {title}, il est seize heures dix. Jusqu’à l’épisode où {a} dit enfin la vérité : il est seize heures onze. / Nous avons appelé {maker}, qui s’est tu un moment, puis a dit un mot qu’on ne peut pas imprimer.
{title} tire sa révérence | Le dernier jour de tournage, raconté par ceux qui y étaient et par l’un des chiens. | À dix-huit heures, quelqu’un a crié « c’est fini », et personne n’a bougé. {a} a gardé le chapeau. {b} a gardé la clé, sans dire de quoi. / {title} quitte {network} après la saison {season}. On sera à la fenêtre, avec un mouchoir.
`,
  guides: `
crime | Cinq polars qui jouent franc jeu | Tous les indices sont là. C’est vous qui n’avez pas regardé les rideaux. | Les meilleurs enquêteurs sont sur le canapé, et ces cinq séries le savent : elles vous montrent tout ce que voit l’inspecteur, et elles vous auront quand même. | Vous avez trouvé avant lui ? Soyez honnête, vos colocataires lisent aussi les commentaires.
comedy | Cinq comédies pour ceux qui ne rient jamais | Testées sur un oncle. Il a souri deux fois. | Il y a des gens qui rient par le nez, une fois, et appellent ça une bonne soirée. Pour eux, voici des séries sans aucune tarte à la crème. | L’oncle en réclame une sixième. On cherche.
scifi | Cinq voyages dans l’espace qui parlent de votre famille | Les étoiles sont loin. Noël, non. | Donnez un vaisseau à des gens, ils se disputeront pour la vaisselle. Aucune galaxie n’est assez grande pour échapper à un frère. | Attachez vos ceintures et appelez votre mère.
horror | Cinq séries à regarder porte fermée | Puis vérifiez la porte. Puis lancez la suite. | Aucune ne vous saute dessus. Elles s’assoient à côté de vous et elles attendent, ce qui est bien pire. | Bonne nuit. On a laissé la lumière du couloir.
history | Cinq séries en costumes où le costume joue | Des corsets, du charbon et un chapeau qui en dit long. | Dans les bonnes, les vêtements en savent plus que ceux qui les portent. Surveillez les boutons. | Notre préféré, c’est le chapeau. Vous le reconnaîtrez quand il entrera.
mystery | Cinq mystères résolus, promis | Ni fumée, ni rêve, ni saison qu’on attend encore. | On a tous souffert. Voici donc cinq séries qui posent une question et qui, incroyable mais vrai, y répondent. | Si vous trouvez avant le quatrième épisode, notez-le sous enveloppe et triomphez plus tard.
fantasy | Cinq royaumes sans carte au début | Vous trouverez votre chemin : suivez le loup. | Pas de glossaire, pas de quarante-sept cousins du roi : on commence ce soir, on connaît tout le monde demain. | Le loup s’appelle Bertrand. De rien.
documentary | Cinq documentaires qui font passer le reste pour inventé | Des moutons, des trains, du pain. Vous pleurerez au pain. | Rien n’explose, et personne ne commente comme si la Terre s’arrêtait. Des gens font bien ce qu’ils font, et quelqu’un les a filmés. | Ensuite, sortez un peu. C’est un documentaire aussi.
`,
  remarks: `
{title} prend son temps, et {a} nous en fait cadeau. Commencez par le premier épisode et annulez mercredi.
Personne ne joue la fatigue comme {a}. Le reste de {title} est parfaitement réveillé.
On vient à {title} pour l’histoire, on y reste pour la façon dont {a} et {b} évitent de se regarder.
Ce que {maker} fait ici avec une pièce et une bouilloire, d’autres ne le font pas avec une armée.
Trois amis nous avaient conseillé {title}. On a eu tort d’attendre, et ils nous l’ont fait savoir.
{title} a la plus belle dernière minute de l’année, et l’année n’est pas finie.
`,
  polls: `
La grande question de la cuillère | Que mangez-vous devant l’écran ? | Du pop-corn, comme au cinéma / De la soupe, à mes risques et périls / Ce qui traîne / Rien, je me concentre | closed
Qui tient la télécommande ? | Il est vingt et une heures, et deux personnes veulent deux choses différentes. | Moi, toujours / Qui a cuisiné / Le chat, couché dessus / Deux écrans, un couple heureux | closed
Combien d’un coup ? | Soyez sincère. | Un seul, comme les gens bien / Deux ou trois / Jusqu’à ce que l’appli demande si je suis là / Elle a demandé. J’étais là. | closed
Les fins | Comment une série doit-elle finir ? | Bien / Mal, mais avec justice / Ouverte, pour qu’on se dispute / Elle ne doit pas
Le générique | Vous le passez ? | Jamais, je chante / Dès le deuxième épisode / Toujours / Seulement si on me regarde chanter
VF ou VOST ? | La plus vieille guerre du salon. | VF / VOST / VOST, et je râle contre les sous-titres / J’apprends la langue
Les spoilers | Un collègue vous raconte la fin. Et maintenant ? | On ne se parle plus / Je regarde quand même, en soupirant / Je l’avais déjà lue / Le collègue, c’est moi
Le meilleur second rôle | Qui résout vraiment l’enquête ? | L’ami qui fait le thé / Le chien / La voisine à la fenêtre / Celui que personne n’écoute | video
Revoir | À laquelle revenez-vous toujours ? | Celle de mon enfance / Celle que je connais par cœur / Jamais, la vie est courte / La même, chaque automne
Les saisons | Quel est le bon nombre ? | Une, parfaite / Trois, et on s’en va / Autant qu’elle veut / Sept, puis un film
S’endormir devant | Vous vous réveillez deux épisodes plus loin. | Je reviens en arrière / Je demande à quelqu’un / Je fais semblant / J’avais rêvé mieux
Le week-end | C’est samedi, il pleut. On met quoi ? | Une nouveauté / Une longue / Une avec un inspecteur / Une que je nierai lundi
`,
  radio: `
episode-pilote | La série dont on a vu sept minutes | Une coupure de courant, trois chroniqueurs et un avis déjà définitif.
episode-pilote | Faut-il laisser une deuxième chance ? | Le premier épisode était raté. Le deuxième aussi. On en parle au cinquième.
episode-pilote | Un phare, une valise, zéro dialogue | Les pilotes muets sont-ils les plus bavards ?
premiere-seance | Le film que personne n’attendait | Sauf Odile, qui a réservé en mars.
premiere-seance | Trois sorties, deux siestes, un chef-d’œuvre | À vous de deviner lequel est lequel.
premiere-seance | La salle était vide, et c’était parfait | Éloge du mardi, seize heures, rang F.
sans-spoiler | On raconte tout, sauf la page 212 | Comment parler d’une série sans dire que. Enfin, vous voyez.
sans-spoiler | L’invité a failli parler | Quarante minutes de suspense, une toux très bien placée.
sans-spoiler | Les résumés d’épisode, ce fléau | Ils en disent trop, et pas ce qu’il faut.
dans-les-coulisses | La dame qui fait la pluie | Elle a mouillé onze saisons et n’a jamais pris de parapluie.
dans-les-coulisses | Régisseur, c’est un sport | Où trouve-t-on un piano à queue un dimanche soir ?
dans-les-coulisses | Doubler une porte qui grince | Le bruiteur est venu avec sa porte.
cote-canape | Vos séries honteuses, sans les noms | Vous avez appelé. On a promis. On a failli craquer.
cote-canape | Faut-il attendre l’autre pour la suite ? | Le débat qui a failli coûter un couple à la rédaction.
cote-canape | La chaise d’en face | Elle regarde le tricot, il regarde l’écran : portrait d’un équilibre.
bande-originale | Douze notes et on pleure | Pourquoi ce générique-là, et pas les autres.
bande-originale | Le triangle a un solo | Un épisode entier pour deux secondes de musique.
bande-originale | Chanter faux, un métier | Ils chantent très bien, mais le rôle demandait autre chose.
retour-en-arriere | La série de votre mère | Elle avait raison, et on a le cœur gros de l’écrire.
retour-en-arriere | 4:3, et alors ? | Des bords noirs, des épaulettes et des dialogues en or.
retour-en-arriere | La cassette retrouvée | Il manque la fin. On l’a rejouée au micro.
seance-de-minuit | La cave, encore la cave | Pourquoi descendent-ils toujours ?
seance-de-minuit | Le monstre est dans le titre | Et pourtant, on a sursauté.
seance-de-minuit | Une heure de silence | Presque. Il y a un parquet.
generique-de-fin | Adieu, on t’aimait bien | Les séries qui s’arrêtent ce mois-ci, avec mouchoirs.
generique-de-fin | Annulée un vendredi | La lettre que la rédaction n’enverra pas.
generique-de-fin | La dernière réplique | On les a classées. On s’est fâchés.
`,
  comments: `
La cave a tenu. Moi, moins : j’ai pleuré au numéro quatre.
J’ai voté avec le cœur, et le cœur s’est trompé.
Merci, voilà mon week-end occupé.
Il manque ma préférée, mais je pardonne, c’est bien écrit.
Lu à voix haute à toute la cuisine. Silence, puis débat.
Je ne suis d’accord avec rien et j’ai adoré.
Enfin quelqu’un qui le dit !
Ma mère est citée sans être nommée, je la reconnais.
On peut en faire une série, de cet article ?
Le canapé approuve.
`,
};
