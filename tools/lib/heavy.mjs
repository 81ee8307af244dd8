// Generates the pictures, clips and songs that take a long time. Each result is cached in tools/.cache/made, under a
// hash of what was requested, so it is generated only once.
import { execFile } from 'node:child_process'
import { createHash } from 'node:crypto'
import fs from 'node:fs'
import path from 'node:path'
import { promisify } from 'node:util'
import { cacheFolder, sourceFile, toolsFolder } from './sources.mjs'

const execute = promisify(execFile)
export const hash = (value) => createHash('sha1').update(JSON.stringify(value)).digest('hex').slice(0, 12)

export async function run(program, args, options = {}) {
  try {
    return await execute('nice', [program, ...args], { maxBuffer: 1e9, ...options })
  } catch (error) {
    throw new Error(
      `${program} ${path.basename(args[0])}: ${(error.stderr || error.stdout || error.message).slice(-600)}`,
    )
  }
}

let last = Promise.resolve()
/** Runs tasks one after another, since each of them uses all CPU cores. */
function inTurn(task) {
  const result = last.then(task)
  last = result.catch(() => {})
  return result
}

export function kept(request, extension, make) {
  const file = path.join(cacheFolder, 'made', `${hash(request)}.${extension}`)
  if (fs.existsSync(file)) return file
  return inTurn(async () => {
    if (fs.existsSync(file)) return file
    fs.mkdirSync(path.dirname(file), { recursive: true })
    const temporaryFile = file.replace(`.${extension}`, `.part${process.pid}.${extension}`)
    await make(temporaryFile)
    fs.renameSync(temporaryFile, file)
    return file
  })
}

/** Renders part of a map as it looks in the app: { style, center, zoom, pitch, bearing, size in device pixels }. */
export async function map({ style, ...view }) {
  const file = await kept({ map: style, view }, 'png', async (out) => {
    fs.writeFileSync(`${out}.json`, JSON.stringify(style))
    await run('node', [
      `${toolsFolder}/studio/map.mjs`,
      out,
      JSON.stringify({ style: `${out}.json`, ...view }),
    ])
    fs.rmSync(`${out}.json`)
  })
  return { file, credits: [] }
}

/** Upscales a small photograph to twice its width and height, with sharp details. */
export const finer = (name, photo) =>
  kept({ finer: name }, 'png', (out) => run('node', [`${toolsFolder}/studio/finer.mjs`, photo, out]))

async function cut(photo, out, ...flags) {
  const folder = `${toolsFolder}/cutout`
  if (!fs.existsSync(`${folder}/node_modules/.package-lock.json`))
    await run('npm', ['install', '--ignore-scripts', '--no-audit', '--no-fund'], { cwd: folder })
  await run('node', [`${folder}/cutout.mjs`, photo, out, ...flags], { cwd: folder })
}

/** Removes the background behind the people in a photograph. The result has rough edges and isn't trimmed. */
export const freed = (name, photo) => kept({ freed: [name, photo] }, 'png', (out) => cut(photo, out, 'whole'))

/** Cuts the main object out of a photograph. */
export async function cutout(name) {
  const { file: photo, credits } = await sourceFile(name)
  return { file: await kept({ cutout: name }, 'png', (out) => cut(photo, out)), credits }
}

/**
 * Makes a song, in one of three ways:
 * - { seed, tempo, bars, instruments, chords }: generates a tune and plays it with a sound font.
 * - { tempo, voices, chords, tunes, form }: plays a written score with the sound font, see studio/score.py.
 * - { tracks: ['sectoid/.../song.ogg', ...], start, seconds }: mixes an excerpt of recorded tracks.
 */
export async function song(options, extension) {
  if (options.tracks) {
    const { start = 0, seconds = 100 } = options
    const found = await Promise.all(options.tracks.map(sourceFile))
    const file = await kept({ song: options }, extension, (out) => {
      const inputs = found.flatMap((track) => ['-ss', String(start), '-t', String(seconds), '-i', track.file])
      const mix = `amix=inputs=${found.length},loudnorm=I=-16,afade=t=out:st=${seconds - 3}:d=3`
      return run('ffmpeg', [
        '-v',
        'error',
        '-y',
        ...inputs,
        '-filter_complex',
        mix,
        '-ar',
        '48000',
        '-b:a',
        '96k',
        out,
      ])
    })
    return { file, credits: found.flatMap(({ credits }) => credits) }
  }
  const file = await kept({ song: options }, extension, async (out) => {
    const script = options.form ? 'score' : 'song'
    await run('/usr/bin/python3', [
      `${toolsFolder}/studio/${script}.py`,
      `${out}.mid`,
      JSON.stringify(options),
    ])
    const font = ['MuseScore_General_Lite.sf3', 'MuseScore_General.sf3']
      .map((name) => `/usr/share/sounds/sf3/${name}`)
      .find(fs.existsSync)
    await run('fluidsynth', ['-ni', '-g', '0.7', '-F', `${out}.wav`, '-r', '44100', font, `${out}.mid`])
    await run('ffmpeg', [
      '-v',
      'error',
      '-y',
      '-i',
      `${out}.wav`,
      '-af',
      'lowpass=f=9000,loudnorm=I=-16',
      '-ar',
      '48000',
      '-b:a',
      options.rate ?? '96k',
      // Lets playback start before the whole file has loaded.
      ...(extension === 'm4a' ? ['-movflags', '+faststart'] : []),
      out,
    ])
    fs.rmSync(`${out}.wav`)
    fs.rmSync(`${out}.mid`)
  })
  return {
    file,
    credits: [
      {
        what: 'sound font MuseScore General',
        package: 'musescore-general-soundfont-small',
        licence: 'MIT',
        author: 'S. Christian Collins and others',
      },
    ],
  }
}

/** Animates a photograph with wind, water and light. */
async function animated(options) {
  const { file: photo, credits } = await sourceFile(options.alive)
  const file = await kept(options, 'mkv', (out) =>
    run('/usr/bin/python3', [`${toolsFolder}/studio/alive.py`, photo, out, JSON.stringify(options)]),
  )
  return { file, credits }
}

/** Joins clips into one, with an SVG drawing (`over`) on top. */
async function joined(parts, over) {
  // Import sharp only now: `prepareFonts()` has to run first.
  const { default: sharp } = await import('sharp')
  const files = parts.map(({ file }) => file)
  const drawing = await kept({ over }, 'png', (out) => sharp(Buffer.from(over)).png().toFile(out))
  return kept({ joined: files.map((file) => path.basename(file)), over }, 'mkv', (out) =>
    run('ffmpeg', [
      ...['-v', 'error', '-y', ...files.flatMap((file) => ['-i', file]), '-i', drawing],
      '-filter_complex',
      `${files.map((_, n) => `[${n}:v]`).join('')}concat=n=${files.length}[film];[film][${files.length}:v]overlay`,
      ...['-c:v', 'libx264', '-crf', '8', '-preset', 'veryfast', '-pix_fmt', 'yuv420p', out],
    ]),
  )
}

/**
 * Makes a silent clip of at most 1.5 MB, in one of four ways:
 * - { from: 'source/film.mp4', start, seconds }: takes an excerpt of a film, which is looped if it is too short.
 * - { photo: picture, seconds }: zooms slowly into a picture.
 * - { alive: 'source/photo.jpg', crop, wind, ... }: animates a photograph with wind, water and light, see
 *   studio/alive.py.
 * - { shots: [{ alive, seconds, ... }, ...], over: '<svg ...>' }: joins several animated photographs, under a drawing.
 */
export async function clip(
  { from, start = 0, seconds = 7, size: [w, h], still, alive, shots, over, ...life },
  extension,
) {
  const credits = []
  let input
  let filter = `scale=${w}:${h}:force_original_aspect_ratio=increase,crop=${w}:${h},fps=25`
  if (from) {
    const found = await sourceFile(from)
    credits.push(...found.credits)
    input = ['-stream_loop', '-1', '-ss', String(start), '-t', String(seconds), '-i', found.file]
  } else if (alive) {
    const shot = await animated({ alive, seconds, size: [w, h], ...life })
    credits.push(...shot.credits)
    input = ['-i', shot.file]
  } else if (shots) {
    const parts = []
    for (const shot of shots) parts.push(await animated({ seconds, size: [w, h], ...shot }))
    credits.push(...parts.flatMap((part) => part.credits))
    input = ['-i', await joined(parts, over)]
  } else {
    input = ['-i', still]
    const frames = seconds * 25
    filter = `scale=${w * 4}:-1,zoompan=z='1+0.16*on/${frames}':x='iw/2-iw/zoom/2':y='ih/2-ih/zoom/2':d=${frames}:s=${w}x${h}:fps=25`
  }
  const request = {
    codec: 'h264',
    clip: { from, start, seconds, size: [w, h], still: still && hash(fs.readFileSync(still, 'base64')) },
    ...(alive && { alive, life }),
    ...(shots && { shots, over }),
  }
  const file = await kept(request, extension, async (out) => {
    for (const quality of [20, 22, 24, 26, 28, 30, 32]) {
      await run('ffmpeg', [
        ...['-v', 'error', '-y', ...input, '-an', '-vf', filter],
        // This format plays on every phone, and playback can start before the whole clip has loaded.
        ...['-c:v', 'libx264', '-crf', String(quality), '-preset', 'veryslow', '-refs', '4'],
        ...['-pix_fmt', 'yuv420p', '-movflags', '+faststart', out],
      ])
      if (fs.statSync(out).size < 1.5e6) return
    }
    throw new Error('clip stays over 1.5 MB: make it shorter or smaller')
  })
  return { file, credits }
}
