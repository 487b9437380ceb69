import { defineConfig } from 'vitest/config'
import type { Reporter } from 'vitest/node'

/** Ends every run with one plain line, for whoever reads its output by program. */
const closingLine: Reporter = {
  onTestRunEnd(modules) {
    const states = modules.flatMap(module => [...module.children.allTests()].map(test => test.result().state))
    const count = (state: string) => states.filter(other => other === state).length
    console.log(`Tests: ${count('passed')} passed, ${count('failed')} failed`)
  },
}

export default defineConfig({
  test: {
    reporters: ['default', closingLine],
    projects: [
      { test: { name: 'code', include: ['test/**/*.test.ts'], exclude: ['test/browser/**'] } },
      {
        test: {
          name: 'page',
          include: ['test/browser/**/*.test.ts'],
          globalSetup: 'test/browser/setup.ts',
          testTimeout: 120_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
})
