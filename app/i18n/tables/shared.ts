import {buildConfig} from '#/app/platform/buildConfig';

/** Where members write when the service can't be reached. */
export const supportAddress = buildConfig.SUPPORT_EMAIL ?? '';

/** The service's radio programmes, by the slug of their blog tag. */
export const radioProgrammes = {
  'blog.emission-radio.title.episode-pilote': 'Épisode pilote',
  'blog.emission-radio.description.episode-pilote': 'Une nouvelle série, un premier avis.',
  'blog.emission-radio.title.premiere-seance': 'Première séance',
  'blog.emission-radio.description.premiere-seance': 'Les films de la semaine, avant tout le monde.',
  'blog.emission-radio.title.sans-spoiler': 'Sans spoiler',
  'blog.emission-radio.description.sans-spoiler': 'On vous dit tout, sauf la fin.',
  'blog.emission-radio.title.dans-les-coulisses': 'Dans les coulisses',
  'blog.emission-radio.description.dans-les-coulisses':
    'Celles et ceux qui font les séries racontent leur métier.',
  'blog.emission-radio.title.cote-canape': 'Côté canapé',
  'blog.emission-radio.description.cote-canape': 'Vos avis, vos débats et vos coups de cœur.',
  'blog.emission-radio.title.bande-originale': 'Bande originale',
  'blog.emission-radio.description.bande-originale': 'Les musiques qui nous restent en tête.',
  'blog.emission-radio.title.retour-en-arriere': 'Retour en arrière',
  'blog.emission-radio.description.retour-en-arriere': 'Les séries cultes, revues aujourd’hui.',
  'blog.emission-radio.title.seance-de-minuit': 'Séance de minuit',
  'blog.emission-radio.description.seance-de-minuit': 'Frissons garantis : horreur, thriller et fantastique.',
  'blog.emission-radio.title.generique-de-fin': 'Générique de fin',
  'blog.emission-radio.description.generique-de-fin': 'On dit au revoir aux séries qui s’arrêtent.',
};
