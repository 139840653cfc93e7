/*
 * Supplies the Spanish copy as one constant object: short labels for categories, home rows and a
 * banner, followed by long text blocks that pack many records into one string. No code runs here
 * beyond building the object, so the structure of each block lives in its punctuation. Lines
 * separate records in the news, guides, remarks, polls and comments blocks, while features holds
 * multi-line articles separated by blank lines. Pipes split a record into fields, and a spaced
 * slash splits a field into paragraphs or poll options. Names in braces are literal text waiting
 * for a value, not interpolation. The type import is erased at compile time.
 */
import type {Edition} from './edition';

/**
 * Field order carries the meaning, so keep it when editing. A news line is headline, teaser, body;
 * a guide is genre key, title, teaser, intro, closing line. A poll is title, question, options,
 * then an optional flag: "Los finales" has three fields and four options, while "¿Cuántos
 * seguidos?" adds closed as a fourth. A stray pipe or spaced slash in the prose would look just
 * like a separator. Keep genre keys such as scifi and placeholders such as {maker} untranslated.
 * Each block starts and ends with a newline, so splitting it on newlines yields an empty first and
 * last entry.
 */
export const es: Edition = {
  language: 'es',
  categories: {news: 'Noticias', guides: '¿Qué vemos hoy?', features: 'Para leer con calma'},
  home: {
    top: 'El podio de la semana',
    popular_articles: 'Lo más leído',
    reco: 'Porque te gustó',
    post: 'Empieza por aquí',
    trailers: 'Nuevos tráileres',
    crime: 'Policíacas, cómo no',
    banner: 'El quiz del domingo',
    popular_platform: 'Popular en Lanterna',
    popular: 'Lo que ve todo el mundo',
    custom: 'Normas de la casa',
  },
  banner: {
    title: 'Vuelve el quiz del domingo',
    text: 'Diez preguntas, un sofá, ningún móvil. Vale, un móvil.',
  },
  features: `
# Diez series para una semana de lluvia
Anuncian siete días de agua. Nosotros anunciamos manta, sopa y mando a distancia.
En una semana de lluvia hay dos clases de personas: las que miran al cielo y las que ya han puesto la sopa al fuego. Esta lista es para las segundas.
## [[The Tidewater Ledger]] – Temporada 2
{photo: The Tidewater Ledger | La oficina del puerto, donde nunca se archivó nada bueno}
Una empleada del puerto lee la letra de su padre y encuentra cuarenta años de ahogados, cada uno apuntado un día antes.
{show: The Tidewater Ledger}
## [[Night Ferry to Oslund]] – Cuando oscurece
Embarcan once, bajan diez, y la lista jura que siempre fueron diez. Ocho episodios y un abrigo inolvidable.
> No resolvemos crímenes. Resolvemos martes. — lo tenemos colgado en la cocina
{show: Night Ferry to Oslund}
- [[Paper Moons of Kyoto]], por la luz
- [[The Lemon Grove Heist]], una película tan soleada que cuenta como calefacción
¿Qué habéis visto vosotros? Contádnoslo en los comentarios, y también si el sótano aguantó.

# Un episodio por semana y nada más
Habíamos olvidado lo bien que sienta no saber qué pasa después.
El mes pasado hice una tontería: encontré una serie, treinta episodios en fila, y decidí ver uno los jueves. Solo los jueves. Mi hermana me preguntó si tenía fiebre.
## Lo que ocurre los otros seis días
Que piensas en ella. Ese es todo el truco. El viernes recuerdas la llave sobre la mesa; el domingo, en la ducha, entiendes de quién es.
{show: Halfway to Halloran}
> Un final de infarto que dura cuatro segundos es una pantalla de carga. — mi hermana, ya convencida
Quedan tres semanas. No estoy preparado, y pocas veces me había alegrado tanto.

# Un buen final cabe en una taza
Explosiones, bodas, una ciudad en llamas. Y luego recordamos una taza que vuelve a su estante.
Preguntamos a cuatrocientos miembros en qué final siguen pensando. La escena más citada dura nueve segundos y no tiene diálogo.
## La taza
[[Fourteen Minutes of Weather]] pasó tres temporadas sin explicar la taza azul. En el último minuto, alguien la lava. Nada más.
{show: Fourteen Minutes of Weather}
{movie: A Piano in the Snow}
¿Y el vuestro? Los comentarios están abiertos, y los pañuelos también.
`,
  news: `
{title} tendrá otra temporada | {network} ha pedido más episodios, y los guionistas ya han roto algo. | {network} renueva {title} para la temporada {season}. Se rueda en primavera, si el tiempo y las cabras lo permiten. / «Teníamos un final», dice {maker}. «Ahora tenemos un problema, que es mucho mejor». Vuelven {a} y {b}, aunque dicen que no se hablan.
Primer vistazo a lo nuevo de {title} | Una puerta, un perro y once segundos de {a} sin contestar. | Es corto, no explica nada y nos encanta: {a} en una escalera, {b} bajo la lluvia y una maleta que antes era azul. / {maker} asegura que el color «no es un error». El foro no ha vuelto a dormir.
{a}: «Siempre leo primero la última página» | Una charla entre dos escenas y un bocadillo malísimo. | La caravana está fría, el bocadillo peor, y {a} está de un humor excelente. «Si al final muero, pido un abrigo mejor». / De lo nuevo de {title} nadie suelta prenda, y menos {b}, que escucha detrás de la puerta.
{title}: el detalle que nadie había visto | Un miembro ha visto la primera temporada once veces. Lo hemos comprobado: tiene razón. | Mirad el reloj. En cada escena de cocina de {title} son las cuatro y diez, hasta que {a} dice la verdad. Entonces son las cuatro y once. / Llamamos a {maker}. Tras un largo silencio, dijo una palabra que no podemos imprimir.
{title} se despide | El último día de rodaje, contado por quienes estuvieron y por uno de los perros. | A las seis alguien gritó «ya está», y nadie se movió. {a} se quedó el sombrero; {b}, la llave. / {title} deja {network} tras la temporada {season}. Estaremos en la ventana, diciendo adiós.
`,
  guides: `
crime | Cinco policíacas que juegan limpio | Todas las pistas están ahí. No miraste las cortinas. | Los mejores detectives están en el sofá, y estas cinco lo saben. | ¿Lo resolviste antes que la inspectora? Sé sincero: tus compañeros de piso también leen.
comedy | Cinco comedias para quien nunca se ríe | Probadas con un tío. Sonrió dos veces. | Hay quien se ríe una vez por la nariz y lo llama una gran noche. Esta lista es para ellos. | El tío pide la sexta. Estamos en ello.
scifi | Cinco viajes al espacio que hablan de tu familia | Las estrellas están lejos. La Navidad, no. | Dale a la gente una nave y discutirá por los platos. | Abrochaos los cinturones y llamad a vuestra madre.
horror | Cinco series para ver con la puerta cerrada | Luego comprueba la puerta. Luego, la siguiente. | Ninguna te salta encima. Se sientan a tu lado y esperan, que es peor. | Dulces sueños. Hemos dejado la luz del pasillo.
history | Cinco series de época en las que actúa el vestuario | Corsés, carbón y un sombrero que lo dice todo. | En las buenas, la ropa sabe más que quien la lleva. | El sombrero. Lo reconoceréis cuando entre.
mystery | Cinco misterios que se resuelven, prometido | Ni humo ni «todo era un sueño». | Todos hemos sufrido. Estas cinco hacen una pregunta y la contestan. | Si lo adivinas antes del cuarto, guárdalo en un sobre y presume después.
`,
  remarks: `
{title} se toma su tiempo, y {a} nos lo regala. Empezad por el primero y anulad el miércoles.
Nadie interpreta el cansancio como {a}. El resto de {title} está bien despierto.
Se llega a {title} por la historia y se queda uno por cómo {a} y {b} evitan mirarse.
Lo que {maker} hace aquí con una habitación y una tetera, otros no lo logran con un ejército.
{title} tiene el mejor último minuto del año, y el año no ha terminado.
`,
  polls: `
La gran cuestión de la cuchara | ¿Qué coméis delante de la pantalla? | Palomitas, como en el cine / Sopa, bajo mi responsabilidad / Lo que haya a mano / Nada, me concentro | closed
¿Quién tiene el mando? | Son las nueve y dos personas quieren dos cosas. | Yo, siempre / Quien ha cocinado / El gato, que está encima / Dos pantallas y un matrimonio feliz | closed
¿Cuántos seguidos? | Sed sinceros. | Uno, como la gente de bien / Dos o tres / Hasta que la app pregunta si sigo ahí / Preguntó. Seguía. | closed
Los finales | ¿Cómo debe acabar una serie? | Bien / Mal, pero con justicia / Abierta, para discutir / No debe acabar
La cabecera | ¿Te la saltas? | Nunca, canto / Desde el segundo episodio / Siempre / Solo si me miran cantar
¿Subtítulos o doblaje? | La guerra más antigua del salón. | Subtítulos / Doblaje / Subtítulos, y me quejo de ellos / Aprendo el idioma | video
Los spoilers | Un compañero te cuenta el final. ¿Y ahora? | Ya no nos hablamos / La veo igual, suspirando / Ya lo había leído / El compañero soy yo
Volver a ver | ¿A cuál regresas siempre? | A la de mi infancia / A la que me sé de memoria / A ninguna, la vida es corta / A la misma, cada otoño
Las temporadas | ¿Cuál es el número perfecto? | Una, redonda / Tres, y adiós / Las que quiera / Siete y una película
El fin de semana | Es sábado y llueve. ¿Qué ponemos? | Algo nuevo / Algo largo / Algo con inspectora / Algo que negaré el lunes
`,
  comments: `
El sótano aguantó. Yo no: lloré en la número cuatro.
He votado con el corazón, y el corazón se equivocó.
Gracias, ya tengo plan para el fin de semana.
Falta mi favorita, pero os perdono.
Por fin alguien lo dice.
No estoy de acuerdo con nada y me ha encantado.
Leído en voz alta en la cocina. Hubo debate.
`,
};
