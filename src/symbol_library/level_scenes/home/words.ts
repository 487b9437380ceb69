// What is written on Mom's list of precautions.

export const listHeading = 'Precautions'

/** Line by line. */
export const precautions = {
  glasses: ['Always wear your glasses', 'while you are playing', 'outside. They keep the', 'dust away from your eyes.'],
  washing: ["Don't rub your eyes.", 'Wash them.'],
  television: ["Don't sit too", 'close when', 'you watch TV.'],
  medicine: ['Use only the medicine', 'and the eye drops that', 'a doctor gives you.'],
  sleep: ['Go to bed early', 'every night.'],
} as const
