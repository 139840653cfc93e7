import type {LanguageName} from './languages';

/** Plurals that the ending of the language doesn't make, by the noun as its table has it. */
export const irregularPlurals: Partial<Record<LanguageName, Record<string, string>>> = {
  de: {
    Andere: 'Andere',
    BEWERTUNG: 'BEWERTUNGEN',
    Drehbuch: 'Drehbuch',
    Film: 'Filme',
    Freund: 'Freunde',
    Genre: 'Genres',
    Mitglied: 'Mitglieder',
    Profil: 'Profile',
    Tag: 'Tage',
  },
  es: {CALIFICACIÓN: 'CALIFICACIONES', perfil: 'perfiles'},
  pt: {AVALIAÇÃO: 'AVALIAÇÕES', perfil: 'perfis'},
  ptBr: {AVALIAÇÃO: 'AVALIAÇÕES', perfil: 'perfis', visualização: 'visualizações'},
  it: {
    Altro: 'Altri',
    amico: 'amici',
    badge: 'badge',
    Episodio: 'Episodi',
    episodio: 'episodi',
    film: 'film',
    Genere: 'Generi',
    giorno: 'giorni',
    membro: 'membri',
    profilo: 'profili',
    Sceneggiatore: 'Sceneggiatori',
    serie: 'serie',
    stagione: 'stagioni',
    VALUTAZIONE: 'VALUTAZIONI',
    visualizzazione: 'visualizzazioni',
    voto: 'voti',
  },
};
