import { expect, test, vi } from 'vitest'
import { hookAppEvents } from '../../src/platform/app_events'

test('what a browser tells of a hidden tab that it thaws is not taken for an app that comes back', () => {
  const heard = new Map<string, (event: { isTrusted: boolean }) => void>()
  vi.stubGlobal('document', { addEventListener: heard.set.bind(heard) })
  vi.stubGlobal('window', { addEventListener() {} })
  const onResume = vi.fn()
  hookAppEvents({ onResume, onPause() {}, onOffline() {}, onOnline() {} })
  vi.unstubAllGlobals()
  heard.get('resume')!({ isTrusted: true })
  expect(onResume).not.toHaveBeenCalled()
  heard.get('resume')!({ isTrusted: false })
  expect(onResume).toHaveBeenCalled()
})
