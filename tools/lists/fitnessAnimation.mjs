const folder = 'assets/images/animatedScreens/fitnessAnimation'
/** A render of gym equipment, in the aspect ratio in which the daily plan shows it. */
const scene = (file, shows, name, size) => ({
  path: `${folder}/${file}.jpg`,
  shows,
  scene: ['gym', name, ...size],
  size,
})

export default {
  files: [
    scene('dailyLesson', 'A kettlebell within a rope', 'kettlebell', [760, 1200]),
    scene('gym-2', 'Dumbbells on their shelves', 'dumbbells', [824, 732]),
    scene('gym-3', 'A loaded barbell', 'barbell', [824, 732]),
  ],
}
