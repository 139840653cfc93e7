import {existsSync, readFileSync} from 'node:fs';
import {relative} from 'node:path';

/** What a runner says of its tests. */
export interface Report {
  passed: number;
  failures: Failure[];
  /** Those that failed at first, and then passed. */
  unsteady: string[];
}

export interface Failure {
  name: string;
  /** What was expected, and where. */
  text: string;
}

const read = (file: string) => existsSync(file) && JSON.parse(readFileSync(file, 'utf8'));

interface JestReport {
  numPassedTests: number;
  testResults: {
    name: string;
    status: string;
    message: string;
    assertionResults: {status: string; fullName: string; failureMessages: string[]}[];
  }[];
}

/** Nothing if Jest crashed. */
export function readJestReport(file: string): Report | undefined {
  const report: JestReport | false = read(file);
  if (!report) return;
  const failures = report.testResults.flatMap(({name, status, message, assertionResults}) => {
    const path = relative('.', name);
    const failed = assertionResults.filter(test => test.status === 'failed');
    // A file that can't be read has no tests.
    if (status === 'failed' && failed.length === 0) return [{name: path, text: message}];
    return failed.map(({fullName, failureMessages}) => ({
      name: `${path}: ${fullName}`,
      text: failureMessages.join('\n').replace(/^ +at .*(node_modules|node:).*\n?/gm, ''),
    }));
  });
  return {passed: report.numPassedTests, failures, unsteady: []};
}

interface Suite {
  suites?: Suite[];
  specs: {
    title: string;
    file: string;
    line: number;
    tests: {
      projectName: string;
      status: 'expected' | 'unexpected' | 'flaky' | 'skipped';
      results: {error?: {message?: string; snippet?: string}}[];
    }[];
  }[];
}

/** Nothing if Playwright crashed. */
export function readBrowserReport(file: string): Report | undefined {
  const report: {suites: Suite[]; errors: {message?: string}[]; stats: {expected: number}} | false =
    read(file);
  if (!report) return;
  const found: Report = {
    passed: report.stats.expected,
    failures: report.errors.map(({message = ''}) => ({name: 'Playwright', text: message})),
    unsteady: [],
  };
  function look({suites = [], specs}: Suite) {
    suites.forEach(look);
    for (const {title, file, line, tests} of specs) {
      for (const {projectName, status, results} of tests) {
        const name = `e2e/${file}:${line}: ${title} (${projectName})`;
        if (status === 'flaky') found.unsteady.push(name);
        if (status !== 'unexpected') continue;
        const {message = '', snippet = ''} = results.find(({error}) => error)?.error ?? {};
        found.failures.push({name, text: `${message}\n${snippet}`});
      }
    }
  }
  report.suites.forEach(look);
  found.passed += found.unsteady.length;
  return found;
}
