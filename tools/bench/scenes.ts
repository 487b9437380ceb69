// What the bench measures. A scene puts itself on the stage, and may return what the game's logic does on every tick.
import type { Stage } from '../../src/stage/stage'

export type Scene = (stage: Stage) => ((tick: number) => void) | undefined

function show(stage: Stage, symbol: string) {
  const clip = stage.create(symbol)
  stage.root.add(clip)
  return clip
}

export const scenes: Record<string, Scene> = {
  welcome: stage => {
    const play = show(stage, 'Welcome').part('BtnPlay')
    return tick => {
      play.scaleX = play.scaleY = 0.95 + 0.05 * Math.cos(tick / 7)
    }
  },
  garden: stage => void show(stage, 'Step1'),
  storm: stage => void show(stage, 'Step1').part('tornadoMc').playFrom(120),
  // The room is dark, the lights' scan lines run, the arrows glow and the marker is on its way.
  'eye machine': stage => {
    const scene = show(stage, 'Step4')
    const poses = {
      checkListMc: 'blank',
      sparkAnim: 'blank',
      bttlTowelMc: 'blank',
      mom1: 'blank',
      chairMc: 'chairTask',
      darkMc: 8,
      eyeMachine: 16,
      'eyeMachine.greenMachine': 'rightEyesZoom',
      'eyeMachine.greenMachine.babyR': 8,
      arrowMcNew: 16,
    }
    for (const [path, at] of Object.entries(poses)) scene.part(path).stopAt(at)
    for (const name of ['blueBttl', 'towelMc', 'blueBttl1', 'goggleMc']) scene.part(name).visible = false
    for (const arrow of ['Up', 'Dwn', 'Left', 'Right']) scene.part(`arrowMcNew.arrw${arrow}`).stopAt(1)
    const marker = scene.part('eyeMachine.greenMachine.eyeIndicationMc')
    return () => {
      marker.y++
    }
  },
  'win screen': stage => void show(stage, 'YouWin'),
  'twenty girls': stage => {
    for (let i = 0; i < 20; i++) {
      const place = { x: 60 + (i % 10) * 75, y: 110 + Math.floor(i / 10) * 240, scaleX: 0.48, scaleY: 0.48 }
      Object.assign(show(stage, 'Babystndstp1normalL'), place)
    }
  },
}
