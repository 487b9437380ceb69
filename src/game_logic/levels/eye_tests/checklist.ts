// The checklist ticks what is done. Behind it the icons on the table lead to the next test, two of them by way of a second menu.
import type { Episode, Want } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { atEase, putAway, type Test, table } from './room'

type Row = Test | 'eyeDropMc'
const rows = 6

interface Menu {
  /** The label of the table top, the panel that stands there, and its label for leaving. */
  shown: string
  panel: string
  leaves: string
  /** By the area that is pressed. An icon is done when all its tests are. */
  icons: Readonly<Record<string, { icon: string; doneLabel: string; tests: readonly Test[]; opens?: Menu }>>
}

const shapesAndFingers: Menu = {
  shown: 'shapeNumAnim',
  panel: 'ShapeNumAnim_mc',
  leaves: 'snMidLbl',
  icons: {
    hitshape: { icon: 'shapeMc', doneLabel: 'shapeDone', tests: ['shapeCheckmc'] },
    hitNum: { icon: 'numberMc', doneLabel: 'numberDone', tests: ['numberCheckmc'] },
  },
}

const coloursAndPlates: Menu = {
  shown: 'numColorAnim',
  panel: 'numColorAnim_mc',
  leaves: 'numClrMidLbl',
  icons: {
    hitcolorMc: { icon: 'colorMc', doneLabel: 'colorDone', tests: ['fruitCheckmc'] },
    hitvisualMc: { icon: 'visualMc', doneLabel: 'visualNumDone', tests: ['visualCheckmc'] },
  },
}

const allTests: Menu = {
  shown: 'iconAppear',
  panel: 'iconAppear_mc',
  leaves: 'fourIconDis',
  icons: {
    hitcompSel: { icon: 'compSel', doneLabel: 'eyeDropDone', tests: ['compCheckmc'] },
    hitshapeNumSel: { icon: 'shapeNumSel', doneLabel: 'shapeNumDone', tests: ['shapeCheckmc', 'numberCheckmc'], opens: shapesAndFingers },
    hitnumberColorSel: {
      icon: 'numberColorSel',
      doneLabel: 'numberColorDone',
      tests: ['fruitCheckmc', 'visualCheckmc'],
      opens: coloursAndPlates,
    },
  },
}

const closeButton = 'checkListMc.mc.closeBtn'

export function checklist(story: Story, begin: (test: Test) => void, allDone: () => void): Episode & { tick(row: Row): void } {
  const { game } = story
  const ticked = new Set<Row>()
  /** The areas of the icons that are done. */
  const spent = new Set<string>()
  let arrowMc: Row = 'eyeDropMc'
  let whenMenuHasLeft = () => {}

  /** Brings the list on, to tick a row. */
  function tick(row: Row) {
    arrowMc = row
    atEase(story)
    story.blank(table)
    story.play('checkListMc')
    story.hide(closeButton)
  }

  function checkListMcDone() {
    story.show(`checkListMc.mc.${arrowMc}`, 'endLabFTxt')
    ticked.add(arrowMc)
    story.after(10, () => {
      game.play('ObjectSelectedTwo')
      story.show(closeButton)
      story.want('closeChecklist')
    })
  }

  function open({ shown, panel, icons }: Menu) {
    story.show(table, shown)
    story.play(`${table}.${panel}`)
    for (const [area, { icon, doneLabel, tests }] of Object.entries(icons)) {
      if (tests.every(test => ticked.has(test))) spent.add(area)
      story.show(`${table}.${panel}.${icon}`, spent.has(area) ? doneLabel : 'normal')
    }
  }

  const choosingFrom = ({ panel, leaves, icons }: Menu): Want => ({
    who: 'doctor',
    press: Object.keys(icons),
    except: spent,
    lights: Object.fromEntries(Object.entries(icons).map(([area, { icon }]) => [area, `${table}.${panel}.${icon}`])),
    happens(area) {
      const { icon, opens, tests } = icons[area]!
      const goOn = () => (opens ? open(opens) : begin(tests[0]!))
      // This one stays lit until it has gone.
      if (area === 'hitNum') story.show(`${table}.${panel}.${icon}`, 'over')
      story.blank('checkListMc')
      whenMenuHasLeft = goOn
      // The machine comes with a sound of its own.
      if (area === 'hitcompSel') return story.play(`${table}.${panel}`, leaves)
      game.play('ButtonSelection')
      // The mirror takes the place of the whole room, menu and all.
      if (area === 'hitshape') goOn()
      else putAway(story, `${table}.${panel}`, leaves)
    },
  })
  const menuHasLeft = () => whenMenuHasLeft()

  return {
    tick,

    wants: {
      closeChecklist: {
        who: 'doctor',
        press: 'hitCloseBtn',
        hint: 'closeLbl',
        happens() {
          game.play('ButtonSelection')
          game.play('discriptionsound')
          story.hide(closeButton)
          story.play('checkListMc', 'halfCheckList')
        },
      },
      chooseTest: choosingFrom(allTests),
      chooseShapesOrFingers: choosingFrom(shapesAndFingers),
      chooseColoursOrPlates: choosingFrom(coloursAndPlates),
    },

    callbacks: {
      checkListMcZoomDone() {
        game.play('Appear04RighAnim')
        story.show(`checkListMc.mc.${arrowMc}`, 'tickAnim')
      },
      checkListMcDone,
      // The first row is also that of the list at home, and calls back as it does there.
      tickAnimDone: checkListMcDone,
      checkListZoomOutDone() {
        game.stopSound('machinAppearSND')
        if (ticked.size < rows) {
          story.show('checkListMc', 0)
          open(allTests)
        } else {
          story.blank('checkListMc')
          allDone()
        }
      },

      iconAppearDone: () => story.want('chooseTest'),
      shapeNumAnimDone: () => story.want('chooseShapesOrFingers'),
      numColorAnimDone: () => story.want('chooseColoursOrPlates'),
      fourIconDisDone: menuHasLeft,
      shapNumberZoomOut: menuHasLeft,
      numberColorZoomOut: menuHasLeft,
    },
  }
}
