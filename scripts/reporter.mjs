import { writeFileSync } from 'node:fs';

/** The name of a test as `--testNamePattern` sees it. */
const nameOf = ({ parent, name }) =>
  parent.type === 'module' ? name : `${nameOf(parent)} ${name}`;

/** Writes how each test ended, and whether anything failed outside of them. */
export default class Reporter {
  onInit({ config }) {
    this.file = config.outputFile;
  }

  onTestRunEnd(modules, uncaught) {
    const tests = modules.flatMap(({ moduleId, children }) =>
      [...children.allTests()].map((test) => ({
        file: moduleId,
        name: nameOf(test),
        state: test.result().state,
      })),
    );
    const suites = modules.flatMap((module) => [module, ...module.children.allSuites()]);
    const failedOutside = uncaught.length > 0 || suites.some((suite) => suite.errors().length > 0);
    writeFileSync(this.file, JSON.stringify({ tests, failedOutside }));
  }
}
