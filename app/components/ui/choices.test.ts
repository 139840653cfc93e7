import {addEntry, type Choice} from './choices';

const years: Choice[] = ['2026', '2025'].map((text, id) => ({id, text}));

test.each<[string, Choice[], Choice[], Omit<Choice, 'id'>, Choice[]]>([
  ['the first new one', years, [], {text: '1999'}, [{id: 2, text: '1999'}]],
  [
    'a second visit',
    years,
    [{id: 2, text: '1999'}],
    {text: '1998'},
    [
      {id: 2, text: '1999'},
      {id: 3, text: '1998'},
    ],
  ],
  ['nothing on offer', [], [], {text: 'Ada'}, [{id: 0, text: 'Ada'}]],
  ['one that is on offer', years, [], {text: '2025'}, [{id: 1, text: '2025'}]],
  ['one that was added before', years, [{id: 2, text: '1999'}], {text: '1999'}, [{id: 2, text: '1999'}]],
  ['one that is chosen', years, [years[0] as Choice], {text: '2026'}, [years[0] as Choice]],
  [
    'a known country under another name',
    [{id: 7, text: 'Germany', key: 'de'}],
    [],
    {text: 'Allemagne', key: 'de'},
    [{id: 7, text: 'Germany', key: 'de'}],
  ],
])(
  'what a member adds never takes the place of another choice: %s',
  (_, offered, chosen, entry, expected) => {
    expect(addEntry(offered, chosen, entry)).toEqual(expected);
  },
);
