import {createHash} from 'node:crypto';
import {existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import {transformSync} from '@babel/core';
import compiler from 'babel-plugin-react-compiler';

/** The digests of files in which nothing was skipped, since reading all of them takes a while. */
const cache = 'node_modules/.cache/tellvantis/compiled.json';

interface CompilerEvent {
  kind: string;
  fnLoc?: {start: {line: number}} | null;
  detail?: {reason?: string; options?: {reason: string}};
}

/**
 * Names the components and hooks that the React Compiler can't read. It skips them in silence, and they then render
 * again with everything around them.
 */
export function run() {
  const known = new Set<string>(existsSync(cache) ? JSON.parse(readFileSync(cache, 'utf8')) : []);
  const fine: string[] = [];
  const files = (readdirSync('app', {recursive: true}) as string[]).filter(file =>
    /(?<!\.test)\.tsx?$/.test(file),
  );
  for (const file of files) {
    const code = readFileSync(join('app', file), 'utf8');
    const digest = createHash('sha1').update(code).digest('base64');
    const skipped = known.has(digest) ? [] : skippedIn(join('app', file), code);
    if (skipped.length === 0) fine.push(digest);
    for (const line of skipped) console.error(line);
  }
  mkdirSync(dirname(cache), {recursive: true});
  writeFileSync(cache, JSON.stringify(fine));
  process.exit(fine.length < files.length ? 1 : 0);
}

function skippedIn(filename: string, code: string): string[] {
  const skipped: string[] = [];
  function logEvent(_: string | null, {kind, fnLoc, detail}: CompilerEvent) {
    if (kind === 'CompileSuccess') return;
    const reason = detail?.reason ?? detail?.options?.reason ?? kind;
    skipped.push(`${filename}:${fnLoc?.start.line} is skipped by the React Compiler: ${reason}`);
  }
  transformSync(code, {
    filename,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: {plugins: ['typescript', 'jsx']},
    plugins: [[compiler, {target: '19', noEmit: true, logger: {logEvent}}]],
  });
  return skipped;
}
