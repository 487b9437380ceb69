// Mom's list. Each time it comes, the precaution that has been kept is ticked, and the next one is written out.
import { Part } from '../../../stage/part'
import type { Episode, Want } from '../../level_player/level'
import type { Story } from '../../level_player/story'

const next = 'preList.pad.nextMc'
const glowNext = `${next}.glowNext`

/** At the label `finished` text and tick stand complete. `start` is the want of the press on Next that has the text written. */
const rows = [
  { text: 'firstText', finished: 'endLabFTxt' },
  { text: 'secondText', finished: 'endLabSTxt' },
  { text: 'thirdText', finished: 'endLabTTxt' },
  { text: 'fourthText', finished: 'endLabFrTxt' },
  { text: 'fifthText', finished: 'endLabFvTxt' },
].map(({ text, finished }, row) => ({
  start: `${text}Start`,
  text: `preList.pad.${text}`,
  tick: `preList.pad.option${row + 1}Mc`,
  finished,
}))

/** So many precautions are `written` already. Each time the list has gone, the next of `afterwards` follows. */
export function precautionList(story: Story, written: number, afterwards: (() => void)[]): Episode & { open(): void } {
  const { game } = story
  const latest = () => rows[written - 1]!

  function drawTick() {
    story.show(latest().tick, 'tickAnim')
    game.play('Appear04RighAnim')
  }

  /** It stays long enough for a look at the new picture. The room stays dark, unless `noQuestion` follows. */
  function close(noQuestion = false) {
    story.after(40, () => {
      game.play('Appear09_Convepannel')
      story.play('preList', 'midList')
      if (noQuestion) game.clock.move(game.part('preList.dark', Part), { alpha: 0 }, 230)
    })
  }

  function isWritten() {
    written++
    game.stopSound('textreadSND')
    story.show(latest().text, latest().finished)
    // The first is kept already: she has her goggles on.
    if (written === 1) drawTick()
    else close()
  }

  const writing = (text: string): Want => ({
    press: next,
    hint: 'nextLbl',
    lights: { nextMc: next },
    happens() {
      game.play('ButtonSelection')
      story.hide(glowNext)
      story.play(text)
    },
  })

  return {
    open() {
      story.play('preList')
      story.hide(written < rows.length ? glowNext : next)
      for (const row of rows.slice(0, written)) {
        story.show(row.text, row.finished)
        if (row !== latest()) story.show(row.tick, row.finished)
      }
    },

    wants: Object.fromEntries(rows.slice(1).map(({ start, text }) => [start, writing(text)])),

    callbacks: {
      preListZoomDone() {
        if (written) return drawTick()
        story.play(rows[0]!.text, 2)
        game.play('Textreadout', 'textreadSND', true)
      },
      firstTextDone: isWritten,
      secondTextDone: isWritten,
      thirdTextTextDone: isWritten,
      fourthTextDone: isWritten,
      fifthTextDone: isWritten,
      tickAnimDone() {
        story.show(latest().tick, latest().finished)
        if (written === rows.length) return close(true)
        story.show(glowNext)
        story.want(rows[written]!.start)
      },
      midListZoomDone() {
        game.play('MachinNot', 'machinAppearSND')
        story.blank('preList')
        afterwards.shift()!()
      },
    },
  }
}
