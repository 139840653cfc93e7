/*
 * Finds exports of `app/` that nobody imports or that tests alone need, prints each with its
 * place, and ends the process with 1 if there are any. `readModule` parses each file into exports,
 * imports and names, and `run` looks the exports up among the imports of all. Both sides pass
 * through `nameOf`, since they match only if their paths are cut alike.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join, normalize} from 'node:path';
import {parseSync, types} from '@babel/core';

interface Module {
  file: string;
  /** What others may import, each with its line. */
  exports: Map<string, number>;
  /** What it imports of other files. `*` is everything. */
  imports: {from: string; name: string}[];
  /** The names in it, each as often as it stands there. */
  names: string[];
}

const isTest = ({file}: Module) => /\.test\.tsx?$|^app\/testing\.tsx$/.test(file);
/**
 * `import {a} from './b'` in `app/x.ts` becomes the key `app/b a`.
 */
const usesOf = (modules: Module[]) =>
  new Set(modules.flatMap(({imports}) => imports.map(({from, name}) => `${from} ${name}`)));

/** Names what the app has for its tests alone, and what it exports for nobody. The gallery belongs to the app. */
export function run() {
  const files = ['app', 'scripts'].flatMap(folder =>
    (readdirSync(folder, {recursive: true}) as string[]).map(file => join(folder, file)),
  );
  const modules = [...files, 'index.ts', 'app.config.ts']
    .filter(file => /\.tsx?$/.test(file))
    .map(readModule);
  // Imports by scripts that aren't tests count in both sets, though only exports of `app/` are
  // judged below.
  const [byAll, byApp] = [usesOf(modules), usesOf(modules.filter(module => !isTest(module)))];

  let wrong = 0;
  for (const module of modules) {
    const {file, exports, names} = module;
    if (!file.startsWith('app/') || isTest(module)) continue;
    for (const [name, line] of exports) {
      const isIn = (uses: Set<string>) => [name, '*'].some(each => uses.has(`${nameOf(file)} ${each}`));
      // The declaration is one mention, so a second one means use. Names are compared as text: a
      // property or local variable of the same name counts too.
      const isUsedHere = names.filter(each => each === name).length > 1;
      // An export for tests passes if its own file uses it as well. What gets past here with
      // `isUsedHere` therefore has no importer at all.
      if (isIn(byApp) || (isIn(byAll) && isUsedHere)) continue;
      wrong++;
      const problem = isUsedHere ? 'is exported for nobody' : 'is used by no more than tests';
      console.error(`${file}:${line} ${name} ${problem}.`);
    }
  }
  process.exit(wrong > 0 ? 1 : 0);
}

/** Without what tells a phone's file from the browser's, since whoever imports one gets the other too. */
const nameOf = (file: string) => file.replace(/(\/index)?(\.(web|ios|android|native))?\.tsx?$/, '');

function readModule(file: string): Module {
  const ast = parseSync(readFileSync(file, 'utf8'), {
    filename: file,
    configFile: false,
    babelrc: false,
    parserOpts: {plugins: ['typescript', 'jsx']},
  }) as types.File;
  const exports: Module['exports'] = new Map();
  const imports: Module['imports'] = [];
  const names: string[] = [];
  const take = (source: string, name: string) => {
    // `#/app/store` gives `app/store`, and `../bench` in `scripts/bench/work.ts` gives
    // `scripts/bench`. Packages begin with neither `.` nor `#`, so the next line leaves them out.
    const path = source.startsWith('#/') ? source.slice(2) : join(dirname(file), source);
    if (/^[.#]/.test(source)) imports.push({from: nameOf(normalize(path)), name});
  };
  const textOf = (name: types.Identifier | types.StringLiteral) =>
    name.type === 'Identifier' ? name.name : name.value;

  types.traverseFast(ast, node => {
    if (node.type === 'Identifier' || node.type === 'JSXIdentifier') names.push(node.name);
    if (node.type === 'ImportDeclaration') {
      // The imported name counts, not its local alias. An import without specifiers records
      // nothing.
      for (const each of node.specifiers)
        take(
          node.source.value,
          each.type === 'ImportSpecifier'
            ? textOf(each.imported)
            : each.type === 'ImportDefaultSpecifier'
              ? 'default'
              : '*',
        );
    } else if (node.type === 'ExportAllDeclaration') {
      take(node.source.value, '*');
    } else if (node.type === 'ExportNamedDeclaration') {
      const line = node.loc?.start.line ?? 0;
      for (const each of node.specifiers) {
        exports.set(textOf(each.exported), line);
        if (node.source && each.type === 'ExportSpecifier') take(node.source.value, each.local.name);
      }
      if (node.declaration) {
        for (const name of Object.keys(types.getOuterBindingIdentifiers(node.declaration)))
          exports.set(name, line);
        // Interfaces and type aliases bind no value, so their names come from `id`. Setting a name
        // twice leaves one entry.
        if ('id' in node.declaration && node.declaration.id?.type === 'Identifier')
          exports.set(node.declaration.id.name, line);
      }
    } else if (node.type === 'ExportDefaultDeclaration') {
      exports.set('default', node.loc?.start.line ?? 0);
    } else if (node.type === 'CallExpression') {
      const [source] = node.arguments;
      const isImport =
        node.callee.type === 'Import' ||
        (node.callee.type === 'Identifier' && node.callee.name === 'require');
      // Such a call can reach any export, so it counts for all. A computed path is left out.
      if (isImport && source?.type === 'StringLiteral') take(source.value, '*');
    }
  });
  return {file, exports, imports, names};
}
