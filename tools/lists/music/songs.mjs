// The scores of the seven songs. studio/score.py explains the notation.

/** A song that flows like a river, for piano and flute. A cello and a soft beat join in later. */
const river = {
  tempo: 88,
  voices: {
    piano: { program: 0, plays: '02314131', high: 62, loud: 80, pan: -15, room: 60 },
    bass: { program: 32, plays: 'r--- r-f-', low: 38, loud: 78 },
    strings: { program: 49, plays: '*---', high: 62, loud: 40, pan: 20, room: 80 },
    flute: { program: 73, sings: true, loud: 80, pan: 12, room: 70 },
    cello: { program: 42, sings: true, up: -12, loud: 78, pan: -8, room: 70 },
    drums: { beat: { kick: 'x.....o.', rim: '....x...', shaker: 'xoxoxoxo' }, loud: 85 },
  },
  chords: {
    verse: 'D A/C# Bm7 F#m G D/F# Em7 A',
    chorus: 'G A F#m7 Bm7 Em7 A D D',
    bridge: 'Bm7 G D A Bm7 G Em7 A',
  },
  tunes: {
    verse: `f#5*1.5 e5*.5 d5*1 a4*1 | e5*1.5 d5*.5 c#5*1 a4*1 | d5*1 c#5*.5 b4*.5 f#4*1 b4*1 | c#5*2 a4*1 r*1 |
      b4*1 d5*.5 g5*.5 f#5*1 e5*1 | f#5*1.5 d5*.5 a4*2 | g4*.5 b4*.5 e5*1 d5*1 b4*1 | c#5*1 b4*.5 c#5*.5 e5*2`,
    chorus: `b5*1.5 a5*.5 g5*1 d5*1 | a5*1.5 g5*.5 e5*1 c#5*1 | a5*1 f#5*.5 e5*.5 c#5*1 e5*1 | f#5*3 r*1 |
      g5*1 f#5*.5 e5*.5 b4*1 g5*1 | e5*1.5 f#5*.5 e5*1 c#5*1 | d5*3 a4*.5 d5*.5 | f#5*2 r*2`,
    bridge: `f#5*3 e5*1 | d5*2 b4*2 | a4*1 d5*1 f#5*2 | e5*4 | f#5*3 a5*1 | g5*2 d5*2 | e5*1 g5*1 b5*2 | a5*2 e5*2`,
  },
  form: [
    'verse:2 piano',
    'verse piano flute',
    'verse piano bass strings cello',
    'chorus piano bass strings flute drums',
    'bridge piano strings cello',
    'verse piano bass flute drums',
    'chorus piano bass strings flute drums',
    'bridge piano bass strings cello drums',
    'chorus piano bass strings flute cello drums',
  ],
  end: ['piano', 'strings'],
}

/** A slow, spacious song: glass bowls over warm, sustained chords. */
const bowl = {
  tempo: 68,
  voices: {
    keys: { program: 4, plays: '0-1-2-3-', high: 62, loud: 56, pan: -12, room: 80 },
    pad: { program: 89, plays: '*---', high: 60, loud: 48, room: 90 },
    bass: { program: 33, plays: 'r-----f-', low: 40, loud: 66 },
    bowl: { program: 98, sings: true, loud: 54, pan: 14, room: 110, echo: 1.5 },
    flute: { program: 75, sings: true, loud: 84, pan: -6, room: 100 },
    drums: { beat: { kick: 'x....o..', rim: '....o...', shaker: 'o.o.o.oo' }, loud: 75 },
  },
  chords: {
    calm: 'Am9 Fmaj7 Cmaj7 Gsus2 Am9 Fmaj7 Dm9 Em7',
    open: 'Fmaj7 G Am7 Am7 Fmaj7 G Cmaj7 Cmaj7',
  },
  tunes: {
    calm: `e5*3 d5*1 | c5*2 a4*2 | g4*1 c5*1 e5*2 | d5*4 | e5*2 g5*1 e5*1 | c5*3 a4*1 | f4*1 a4*1 e5*2 | d5*2 b4*2`,
    open: `a5*2 g5*1 e5*1 | d5*3 e5*1 | c5*2 e5*2 | a4*4 | a5*2 g5*1 e5*1 | d5*2 b4*1 d5*1 | e5*3 g5*1 | e5*4`,
  },
  form: ['calm bowl pad', 'calm keys pad bass flute drums', 'open keys pad bass flute bowl drums'],
  end: ['keys', 'pad'],
}

/** A song for a crowd to hum along to, with clean guitars and a whistled melody. */
const crowd = {
  tempo: 112,
  voices: {
    guitar: { program: 27, plays: '*.*..**.*.*..**.', high: 64, loud: 42, pan: -28, room: 40 },
    pluck: { program: 28, plays: '0123 0231', high: 67, loud: 76, pan: 30, room: 40 },
    bass: { program: 33, plays: 'r..rr.o.', low: 40, loud: 88 },
    organ: { program: 16, plays: '*---', high: 62, loud: 50, pan: 10 },
    whistle: { program: 78, sings: true, loud: 76, room: 70 },
    bells: { program: 11, sings: true, loud: 96, pan: 20, room: 60 },
    drums: {
      beat: { kick: 'x..x x..o', snare: '..x...x.', hat: 'xoxo xoxo xoxo xoxo', tamb: '..o...o.' },
      loud: 96,
      fill: true,
    },
  },
  chords: { verse: 'Em7 Cmaj7 G D Em7 Cmaj7 G D', chorus: 'C D Em7 G C D G G' },
  tunes: {
    verse: `r*1 b4*.5 d5*.5 e5*1 d5*1 | r*.5 e5*.5 g5*.5 e5*.5 d5*1 b4*1 | r*1 b4*.5 d5*.5 e5*.5 d5*.5 b4*1 | a4*1 f#4*1 a4*2 |
      r*1 b4*.5 d5*.5 e5*1 d5*1 | r*.5 e5*.5 g5*.5 e5*.5 d5*1 b4*1 | d5*1 b4*.5 g4*.5 b4*1 d5*1 | a4*3 r*1`,
    chorus: `g5*1 g5*.5 e5*.5 g5*1 a5*1 | f#5*1.5 e5*.5 d5*2 | g5*1 g5*.5 e5*.5 b5*1 a5*1 | g5*1.5 d5*.5 b4*2 |
      g5*1 g5*.5 e5*.5 g5*1 a5*1 | f#5*1 a5*1 f#5*1 d5*1 | g5*3 d5*1 | g5*2 r*2`,
  },
  form: [
    'verse:2 pluck bass',
    'verse pluck bass guitar whistle drums',
    'chorus pluck bass guitar organ whistle bells drums',
    'verse pluck bass bells drums',
    'chorus pluck bass guitar organ whistle bells drums',
  ],
  end: ['guitar', 'organ'],
}

/** A song for a rainy night in a tent, with a mellow electric piano, soft drums and a vibraphone. */
const rain = {
  tempo: 78,
  swing: 0.12,
  voices: {
    keys: { program: 4, plays: '*--.*-..', high: 60, loud: 53, pan: -14, room: 60 },
    bass: { program: 32, plays: 'r--r..fn', low: 40, loud: 84 },
    vibes: { program: 11, sings: true, loud: 112, pan: 16, room: 80 },
    guitar: { program: 26, sings: true, up: -12, loud: 82, pan: -10, room: 60 },
    pad: { program: 89, plays: '*---', high: 64, loud: 40, room: 80 },
    drums: { beat: { kick: 'x..o.x..', snare: '..x...x.', hat: 'xoxoxoxo' }, loud: 90 },
  },
  chords: {
    verse: 'Dm9 G13 Cmaj9 Am9 Fmaj7 Em7 Dm7 G7',
    chorus: 'Fmaj7 Fm6 Cmaj7 A7 Dm7 G7 Cmaj7 Cmaj7',
  },
  tunes: {
    verse: `r*1 e5*.5 f5*.5 a5*1 e5*1 | d5*1.5 b4*.5 e5*2 | d5*.5 e5*.5 g5*1 b4*1 d5*1 | c5*2 r*2 |
      r*1 a4*.5 c5*.5 e5*1 a5*1 | g5*1.5 e5*.5 b4*2 | c5*1 a4*.5 c5*.5 f5*1 e5*1 | d5*1 b4*1 g4*2`,
    chorus: `a5*1 g5*.5 e5*.5 c5*2 | d5*1 c5*.5 g#4*.5 d5*2 | e5*1 g5*1 b4*2 | c#5*1 e5*.5 g5*.5 a5*2 |
      f5*1 e5*.5 d5*.5 a4*1 c5*1 | b4*1.5 d5*.5 f5*1 d5*1 | e5*3 d5*1 | e5*2 r*2`,
  },
  form: [
    'verse:2 keys',
    'verse keys bass vibes drums',
    'chorus keys bass pad guitar drums',
    'verse keys bass pad vibes drums',
  ],
  end: ['keys'],
}

/** A lullaby with a music box and a harp. */
const sheep = {
  tempo: 94,
  beats: 3,
  voices: {
    harp: { program: 46, plays: 'r23413', high: 62, low: 48, loud: 50, pan: -16, room: 70 },
    bass: { program: 32, plays: 'r--', low: 41, loud: 54 },
    strings: { program: 49, plays: '*--', high: 60, loud: 34, pan: 14, room: 80 },
    box: { program: 10, sings: true, up: 12, loud: 118, pan: 8, room: 80 },
    clarinet: { program: 71, sings: true, loud: 60, pan: -6, room: 70 },
  },
  chords: { verse: 'F C/E Dm Bb F/A Gm7 C C7', chorus: 'Bb C Am Dm Gm7 C F F' },
  tunes: {
    verse: `c5*2 f5*1 | e5*2 c5*1 | d5*1 e5*1 f5*1 | d5*3 | c5*2 a4*1 | bb4*1 c5*1 d5*1 | c5*2 e5*1 | g5*3`,
    chorus: `f5*2 d5*1 | e5*2 g5*1 | e5*1 c5*1 a4*1 | d5*3 | d5*1 f5*1 a5*1 | g5*2 e5*1 | f5*3 | f5*2 r*1`,
  },
  form: [
    'verse harp box',
    'chorus harp bass box strings',
    'verse harp bass clarinet strings',
    'chorus harp bass clarinet box strings',
    'chorus harp box',
  ],
  end: ['harp', 'strings'],
}

/** A synthesizer song with the mood of a night drive past the planets. */
const jupiter = {
  tempo: 104,
  voices: {
    bass: { program: 38, plays: 'rrorrror', low: 33, loud: 80 },
    runs: { program: 81, plays: '0123 4321 0123 4321', high: 66, loud: 42, pan: 26, room: 60 },
    pad: { program: 90, plays: '*---', high: 60, loud: 30, pan: -14, room: 90 },
    lead: { program: 80, sings: true, loud: 74, room: 80, echo: 0.75 },
    choir: { program: 52, sings: true, loud: 66, pan: -10, room: 100 },
    drums: {
      beat: { kick: 'x.x.x.x.', snare: '..x...x.', hat: '.x.x.x.x', open: '.......o' },
      loud: 100,
      fill: true,
    },
  },
  chords: { verse: 'Am F C G Am F C G', chorus: 'F G Em Am F G Am Am' },
  tunes: {
    verse: `a4*1.5 c5*.5 e5*2 | f5*1.5 e5*.5 c5*2 | g5*1 e5*1 d5*1 e5*1 | d5*3 b4*1 |
      a4*1.5 c5*.5 e5*2 | a5*1.5 g5*.5 f5*1 c5*1 | e5*1 g5*1 c6*1 g5*1 | d5*2 g5*2`,
    chorus: `c6*1.5 a5*.5 f5*2 | b5*1.5 g5*.5 d5*2 | g5*1 e5*1 b4*1 e5*1 | a5*3 g5*1 |
      f5*1 a5*1 c6*1 a5*1 | b5*1.5 a5*.5 g5*1 d5*1 | e5*4 | r*4`,
  },
  form: [
    'verse:4 runs pad',
    'verse bass runs pad lead drums',
    'chorus bass runs pad lead choir drums',
    'verse:4 runs pad choir',
    'verse bass runs pad lead drums',
    'chorus bass runs pad lead choir drums',
  ],
  end: ['pad'],
}

/** A song for guitar and flute, with the mood of a walk in October. */
const leaves = {
  tempo: 126,
  voices: {
    guitar: { program: 24, plays: '*..*.*..*..*..*.', high: 62, loud: 70, pan: -18, room: 50 },
    bass: { program: 32, plays: 'r--rf--f', low: 40, loud: 82 },
    flute: { program: 73, sings: true, loud: 80, pan: 10, room: 70 },
    vibes: { program: 11, sings: true, loud: 112, pan: 22, room: 70 },
    strings: { program: 49, plays: '*---', high: 64, loud: 36, room: 80 },
    drums: { beat: { kick: 'x..xx..x', rim: 'x..x..x...x..x..', shaker: 'xoooxoooxoooxooo' }, loud: 76 },
  },
  chords: { verse: 'Gmaj7 Em7 Am7 D7 Bm7 E7 Am7 D7', chorus: 'Cmaj7 F7 Bm7 E7 Am7 D7 Gmaj7 Gmaj7' },
  tunes: {
    verse: `b4*1.5 d5*.5 g5*1 f#5*1 | e5*2.5 d5*.5 b4*1 | c5*1.5 e5*.5 g5*1 e5*1 | f#5*2.5 r*.5 d5*1 |
      d5*1.5 f#5*.5 a5*1 f#5*1 | g#5*2 e5*1 d5*1 | c5*1 e5*.5 g5*1 e5*.5 c5*1 | d5*2 f#5*1 a5*1`,
    chorus: `g5*1.5 e5*.5 b4*2 | a5*1.5 f5*.5 eb5*2 | d5*1 f#5*.5 a5*1 f#5*.5 d5*1 | e5*1.5 g#5*.5 b5*2 |
      a5*1 g5*.5 e5*1 c5*.5 e5*1 | f#5*1.5 a5*.5 c6*1 a5*1 | b5*3 g5*1 | d5*2 r*2`,
  },
  form: [
    'verse:2 guitar',
    'verse guitar bass flute drums',
    'chorus guitar bass flute strings drums',
    'verse guitar bass vibes drums',
    'chorus guitar bass flute vibes strings drums',
  ],
  end: ['guitar', 'vibes'],
}

export const songs = { river, bowl, crowd, rain, sheep, jupiter, leaves }
