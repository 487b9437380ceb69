// What is written at home. Mom's voice asks the questions in the same words.

export const listHeading = 'Precautions'

/** Line by line. */
export const precautions = {
  glasses: ['Always wear your glasses while you are playing outside.', 'They keep the dust away from your eyes.'],
  washing: ["Don't rub your eyes. Wash them."],
  television: ["Don't sit too close when you watch TV."],
  medicine: ['Use only the medicine and the eye drops that', 'a doctor gives you.'],
  sleep: ['Go to bed early every night.'],
} as const

export const questions = {
  washing: ['What do we do when our eyes itch?'],
  television: ['Do we watch TV near, or far away?'],
  medicine: ['Should we choose our own medicine', 'or listen to the doctor?'],
  sleep: ['What helps our eyes to heal fast:', 'video games or going to bed?'],
} as const

export const daysPass = 'After a few days...'
