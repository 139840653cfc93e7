import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {transformSync, types} from '@babel/core';

/** What the app may call on the UI thread. Everything else there has to be a worklet itself. */
const OFFERED = /^react-native-(reanimated|worklets)$/;

interface Worklet {
  file: string;
  code: string;
  /** By the name that the file gives them, the packages and files from which it takes things. */
  imports: Map<string, string>;
}

/**
 * Names what functions of the UI thread call that exists on the JavaScript thread alone. On a phone that ends the app;
 * a browser has one thread, so no test sees it.
 */
export function run() {
  const worklets = (readdirSync('app', {recursive: true}) as string[])
    .filter(file => /(?<!\.test|\.web)\.tsx?$/.test(file))
    .flatMap(file => workletsOf(join('app', file)));
  // The plugin calls them "leave_swipeRowTsx1": their own name, that of the file, and a number.
  const names = new Set(worklets.map(({code}) => /^function (\w+?)_\w+Tsx?\d/.exec(code)?.[1]));

  let wrong = 0;
  for (const {file, code, imports} of worklets) {
    const captured = /{([\w$,]+)}=this\.__closure/.exec(code)?.[1]?.split(',') ?? [];
    for (const name of captured) {
      const source = imports.get(name);
      if (names.has(name) || OFFERED.test(source ?? '')) continue;
      // Methods of plain values, such as lists, are there on both threads.
      const path = source ? String.raw`(\??\.\w+)*` : '';
      const call = new RegExp(String.raw`(?<![\w$.])${name.replace('$', '\\$')}${path}(\?\.)?\(`).exec(code);
      if (!call) continue;
      wrong++;
      console.error(`${file}: ${call[0]}) is called on the UI thread, but is no worklet.`);
    }
  }
  process.exit(wrong > 0 ? 1 : 0);
}

/** The functions that run on the UI thread, as the plugin sends them there: as texts. */
function workletsOf(file: string): Worklet[] {
  const source = readFileSync(file, 'utf8');
  if (!/worklet|reanimated|gesture-handler/.test(source)) return [];
  const {ast} = transformSync(source, {
    filename: file,
    configFile: false,
    babelrc: false,
    ast: true,
    code: false,
    parserOpts: {plugins: ['typescript', 'jsx']},
    plugins: ['react-native-worklets/plugin'],
  }) as {ast: types.File};

  const imports = new Map<string, string>();
  const codes: string[] = [];
  types.traverseFast(ast, node => {
    if (node.type === 'ImportDeclaration') {
      for (const {local} of node.specifiers) imports.set(local.name, node.source.value);
    } else if (node.type === 'VariableDeclarator' && node.init?.type === 'ObjectExpression') {
      const isWorklet = node.id.type === 'Identifier' && /^_worklet_\d+_init_data$/.test(node.id.name);
      const [code] = isWorklet ? node.init.properties : [];
      if (code?.type === 'ObjectProperty' && code.value.type === 'StringLiteral')
        codes.push(code.value.value);
    }
  });
  return codes.map(code => ({file, code, imports}));
}
