import { expect, test } from 'vitest'
import { library } from '../../src/symbol_library'
import { nodeStage } from '../../tools/look/node_stage'

function open(symbol: string) {
  const news: string[] = []
  let tick = 0
  const stage = nodeStage(library, {
    call: name => news.push(`${tick} ${name}`),
    play: sound => news.push(`${tick} ${sound}`),
    stopSound: handle => news.push(`${tick} -${handle}`),
  })
  const girl = stage.create(symbol)
  stage.root.add(girl)
  stage.tick()
  news.length = 0
  const ticks = (count: number) => {
    for (; tick < count; tick++) stage.tick()
    return news.filter(line => !line.includes('-'))
  }
  return { girl, news, ticks }
}

// The story of the garden hangs on these: each pose speaks or sounds, and tells the game when it is over.
test.each([
  ['Mc_BabystndFstep1', 'kiteTalk', 78, ['12 HiBunnyletsflythekite', '77 kiteTalkDone']],
  ['Mc_BabystndFstep1', 'rabUpKite', 32, ['9 KiteThrowTwo', '31 rabUpKiteDone']],
  ['Mc_BabystndFstep1', 'eyeRubAnim', 100, ['26 eyeRubAnimDone']],
  ['Mc_BabystndFstep1', 'momCall', 59, ['13 CallMomSound', '58 momCallDone']],
  ['Mc_BabystndFstep1', 'dueToTalk', 95, ['12 Iamhavingirritationinmyeyes', '94 dueToTalkDone']],
])('%s at "%s"', (symbol, label, length, told) => {
  const { girl, ticks } = open(symbol)
  girl.stopAt(label)
  expect(ticks(length)).toEqual(told)
})

test('the girl on the swing calls once, after the third time, and swings on', () => {
  const { girl, ticks } = open('tree_2')
  girl.stopAt('swingAnim')
  expect(ticks(300).filter(line => line.endsWith('Done'))).toEqual(['122 swingAnimDone'])
})

test('a new mood ends the sounds of the others', () => {
  const { girl, news } = open('Mc_BabystndFstep1')
  girl.stopAt('tense')
  expect(news.sort()).toEqual(['0 -clapSND', '0 -crySND', '0 -laughSND', '0 -sobbingSND', '0 -watchSND'])
})
