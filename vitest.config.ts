import { defineConfig } from 'vitest/config'
import type { Reporter } from 'vitest/node'

/** Ends every run with one plain line, for programs that read the output. */
const closingLine: Reporter = {
  onTestRunEnd(modules) {
    const states = modules.flatMap(module => {
      const tests = [...module.children.allTests()].map(test => test.result().state)
      // A file that does not load has no tests, and counts as one that has failed.
      return module.state() === 'failed' && !tests.includes('failed') ? [...tests, 'failed'] : tests
    })
    const count = (state: string) => states.filter(other => other === state).length
    console.log(`Tests: ${count('passed')} passed, ${count('failed')} failed`)
  },
}

/** A limit only ends a test that hangs. None is to fail because the machine is busy, which can make it ten times slower. */
const patience = { testTimeout: 900_000, hookTimeout: 300_000 }

export default defineConfig({
  test: {
    reporters: ['default', closingLine],
    projects: [
      // To load the library anew for each file would take longer than most of them, so each leaves everything as it was.
      { test: { name: 'code', include: ['test/**/*.test.ts'], exclude: ['test/browser/**'], isolate: false, ...patience } },
      {
        test: {
          name: 'page',
          include: ['test/browser/**/*.test.ts'],
          globalSetup: 'test/browser/setup.ts',
          expect: { poll: { timeout: 120_000 } },
          ...patience,
        },
      },
    ],
  },
})
