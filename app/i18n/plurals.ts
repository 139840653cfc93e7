import type {LanguageName} from './languages';

/**
 * Plurals that the ending of the language doesn't make, by the noun as its table has it. Friends are left out on
 * purpose: "amicos", "vriends" and "przyjaciels" are how the service writes them everywhere.
 */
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
  nl: {
    Aflevering: 'Afleveringen',
    aflevering: 'afleveringen',
    Andere: 'Andere',
    BEOORDELING: 'BEOORDELINGEN',
    dag: 'dagen',
    lid: 'leden',
    profiel: 'profielen',
    Scenarist: 'Scenaristen',
    seizoen: 'seizoenen',
    stem: 'stemmen',
    weergave: 'weergaven',
  },
  pl: {
    dzień: 'dni',
    film: 'filmy',
    Gatunek: 'Gatunki',
    głos: 'głosy',
    Inne: 'Inne',
    OCENA: 'OCENY',
    Odcinek: 'Odcinki',
    odznaka: 'odznaki',
    profil: 'profile',
    Scenarzysta: 'Scenarzyści',
    sezon: 'sezony',
    show: 'seriale',
    użytkownik: 'użytkownicy',
    wyświetlenie: 'wyświetlenia',
  },
};

/** Polish counts "3 filmy", but "5 filmów": these stand after numbers that don't end in 2, 3 or 4. */
export const polishCounted: Record<string, string> = {
  film: 'filmów',
  głos: 'głosów',
  OCENA: 'OCEN',
  Odcinek: 'Odcinków',
  odznaka: 'odznak',
  profil: 'profili',
  sezon: 'sezonów',
  show: 'seriali',
  użytkownik: 'użytkowników',
  wyświetlenie: 'wyświetleń',
};
