// The people on the posters: their photographs, and the options with which matte.py cuts them out.
const people = {
  leather: ['argon-faces/team-1.jpg', { side: 900, band: 8 }],
  braid: [
    'argon-faces/team-2.jpg',
    {
      side: 900,
      band: 6,
      outline:
        '.02,1.14 .052,1 .056,.94 .062,.88 .075,.8 .09,.73 .105,.65 .12,.6 .135,.55 .16,.51 .19,.475 .23,.46 .25,.457 .3,.46 .36,.458 .4,.455 .425,.443 .44,.42 .449,.4 .43,.375 .415,.35 .411,.33 .42,.3 .43,.275 .445,.25 .46,.225 .475,.2 .5,.18 .53,.168 .56,.167 .6,.18 .64,.205 .67,.235 .69,.27 .697,.31 .702,.35 .712,.4 .72,.45 .735,.49 .76,.52 .78,.565 .8,.6 .825,.63 .85,.67 .88,.7 .9,.73 .93,.77 .96,.8 1.03,.86 1.03,.93 .975,.875 .95,.85 .94,.83 .91,.79 .885,.765 .86,.73 .83,.7 .8,.665 .77,.625 .75,.59 .73,.57 .715,.53 .7,.51 .685,.48 .67,.46 .66,.43 .65,.425 .62,.445 .585,.455 .575,.47 .566,.5 .58,.525 .61,.555 .63,.565 .66,.58 .69,.61 .71,.64 .72,.68 .735,.75 .745,.82 .76,.88 .78,.94 .797,1 .81,1.14',
    },
  ],
  brim: ['argon-faces/team-4.jpg', { side: 900, band: 16 }],
  fedora: [
    'argon-faces/michael.jpg',
    {
      side: 900,
      band: 6,
      add: [
        '0,.898 .02,.885 .05,.874 .1,.862 .15,.848 .2,.832 .25,.815 .3,.8 .34,.787 .37,.775 .37,.72 .45,.7 .6,.65 .645,.7 .643,.8 .648,.824 .68,.838 .71,.855 .75,.873 .8,.889 .85,.902 .9,.923 .93,.945 .95,.97 .965,1 0,1',
      ],
      cut: [
        '.648,.722 .7,.722 .75,.712 .79,.697 .83,.67 .9,.6 1,.6 1,1 .968,1 .952,.968 .932,.942 .902,.92 .85,.899 .8,.886 .75,.87 .71,.852 .68,.835 .648,.82 .647,.8',
        '.3,.712 .362,.718 .369,.75 .366,.77 .34,.783 .3,.797 .2,.828 0,.89 0,.6 .29,.6',
      ],
    },
  ],
  beanie: ['soft-design/bruce-mars.jpg', { side: 900, band: 8 }],
  red: [
    'soft-design/marie.jpg',
    {
      side: 900,
      band: 10,
      cut: ['0,0 .55,0 .55,.1 .42,.128 .36,.142 .31,.162 .262,.207 .232,.25 .2,.3 .182,.345 .1,.345 0,.3'],
    },
  ],
  shades: [
    'argon-dashboard/team-2.jpg',
    {
      side: 900,
      band: 7,
      add: [
        '0,.73 .05,.714 .105,.702 .145,.687 .17,.684 .215,.684 .3,.8 .5,.8 .535,.732 .55,.737 .6,.767 .65,.792 .7,.812 .75,.837 .79,.872 .82,.907 .84,.952 .86,1 0,1',
      ],
    },
  ],
  headphones: ['material-faces/card-profile5-square.jpg', { side: 900, band: 8, small: true }, true],
  guitar: [
    'one-page-wonder/01.jpg',
    {
      side: 900,
      band: 5,
      outline:
        '-.02,-.1 .045,-.1 .046,0 .05,.05 .056,.12 .045,.142 .015,.16 .0,.185 .012,.21 .05,.216 .098,.205 .1,.25 .1,.35 .104,.42 .124,.5 .142,.55 .164,.57 .173,.6 .176,.65 .181,.682 .181,.715 .179,.752 .181,.795 .186,.826 .195,.85 .203,.864 .208,.9 .214,.93 .225,.97 .24,1.02 .24,1.12 .975,1.12 .958,1.0 .947,.963 .928,.9185 .91,.876 .887,.82 .865,.774 .856,.754 .866,.742 .878,.722 .89,.69 .894,.655 .888,.638 .95,.612 1.03,.58 1.1,.55 1.1,.47 .985,.458 .953,.468 .95,.49 .91,.508 .88,.545 .862,.558 .859,.529 .85,.485 .836,.446 .825,.396 .809,.352 .8,.324 .786,.291 .77,.26 .742,.224 .723,.184 .699,.167 .65,.158 .6,.15 .55,.135 .5,.11 .45,.08 .405,.035 .418,0 .42,-.1',
    },
  ],
  stage: [
    'one-page-wonder/02.jpg',
    {
      side: 900,
      band: 5,
      add: [
        '.5,.585 .66,.595 .688,.63 .7,.69 .696,.8 .69,.88 .675,.94 .655,1 .595,1 .612,.9 .61,.84 .602,.78 .598,.84 .58,.9 .565,1 .493,1 .495,.92 .51,.87 .515,.82 .505,.74 .49,.66',
      ],
      cut: ['0,0 .66,0 .66,.195 .6,.2 .5,.35 0,.3', '.66,0 1,0 1,.35 .68,.3 .68,.2'],
    },
  ],
  vogue: [
    'paper-react/avatar.jpg',
    {
      side: 900,
      band: 6,
      add: ['.52,.097 .755,.1 .757,.115 .754,.14 .747,.165 .735,.193 .72,.2 .66,.27 .63,.288 .58,.307 .5,.2'],
    },
  ],
  bowtie: [
    'paper-faces/clem-onojeghuo-2.jpg',
    {
      side: 900,
      band: 5,
      add: ['.3,.77 .27,.8 .257,.85 .25,.9 .24,1 .82,1 .81,.9 .795,.8 .77,.75'],
      cut: [
        '.792,.74 .812,.8 .823,.85 .832,.9 .838,.95 .845,1.1 1,1.1 1,.7',
        '.278,.752 .256,.786 .243,.816 .236,.86 .229,.9 .224,.95 .217,1.1 0,1.1 0,.6 .25,.6',
      ],
    },
  ],
  plaid: ['material-examples/clem-onojegaw.jpg', { side: 800, band: 6 }],
}

const posters = {
  'singer-leather': {
    from: people.leather,
    box: [0.07, -0.055, 0.9],
    ground: ['#00d2a8', '#0a6cff'],
    angle: 70,
    shapes: [{ kind: 'disc', at: [0.5, 0.44, 0.36], colours: ['#ffe94a', '#ff9a2e'] }],
    inks: ['#170a45', '#ff4a7d', '#fff1dc'],
  },
  'singer-guitar': {
    from: people.guitar,
    box: [0.004, 0.004, 0.97],
    paint: [
      [0.905, 0.577, 0.024, 0.07],
      [0.985, 0.54, 0.04, 0.07],
    ],
    ground: ['#ff2f7e', '#ff9b2f'],
    angle: 60,
    shapes: [{ kind: 'burst', at: [0.55, 0.5, 0.5], colours: ['#ffd83d', '#ffb52e'] }],
    inks: ['#1d0a4a', '#7a3cf0', '#ffeadb'],
  },
  'singer-brim': {
    from: people.brim,
    box: [0.05, -0.05, 0.88],
    ground: ['#6a2bff', '#ff3fa4'],
    angle: 60,
    shapes: [{ kind: 'rings', at: [0.5, 0.45, 0.46], colours: ['#ffc63d', '#ff8a3d'] }],
    inks: ['#1b0845', '#ff5a4e', '#fff0d0'],
  },
  'singer-braid': {
    from: people.braid,
    box: [0.004, 0, 0.99],
    ground: ['#ffcb2e', '#ff6a2e'],
    angle: 80,
    shapes: [{ kind: 'arches', at: [0.46, 0.46, 0.42], colours: ['#ff3f8e', '#ff2f6a'] }],
    inks: ['#120a4d', '#1f6bff', '#f2fbff'],
  },
  'singer-beanie': {
    from: people.beanie,
    box: [0.06, 0.1, 0.9],
    tone: { gamma: 0.8, calm: 1 },
    ground: ['#ff7a4a', '#ff2f6e'],
    angle: 60,
    shapes: [{ kind: 'sun', at: [0.5, 0.45, 0.42], colours: ['#ffe14a', '#ffab3d'] }],
    inks: ['#0d0f48', '#0fa3a8', '#f4ffe6'],
  },
  'singer-shades': {
    from: people.shades,
    box: [0.004, 0, 0.99],
    ground: ['#2b2bff', '#14c9f0'],
    angle: 60,
    shapes: [{ kind: 'diamonds', at: [0.5, 0.45, 0.55], colours: ['#c9ff4a', '#4af0a0'] }],
    inks: ['#1f0a45', '#ff5f45', '#fff0c8'],
    tone: { crisp: 0.1, calm: 1 },
  },
  'singer-red': {
    from: people.red,
    box: [0.004, 0, 0.99],
    ground: ['#12c98f', '#c6f04a'],
    angle: 60,
    shapes: [{ kind: 'flower', at: [0.5, 0.45, 0.44], colours: ['#fff3a0', '#ffe04a'] }],
    inks: ['#2a0a4a', '#f0327e', '#fff0e0'],
  },
  'singer-vogue': {
    from: people.vogue,
    box: [0.004, 0.004, 0.99],
    ground: ['#ff9ad0', '#ff4a94'],
    angle: 60,
    shapes: [{ kind: 'dots', at: [0.6, 0.45, 0.62], colours: ['#fff0b8', '#ffe04a'] }],
    inks: ['#1a0a45', '#e8263f', '#fff2ea'],
  },
  'singer-fedora': {
    from: people.fedora,
    box: [0.004, 0, 0.99],
    ground: ['#a52bff', '#4a2bff'],
    angle: 60,
    shapes: [{ kind: 'waves', at: [0.5, 0.45, 0.5], colours: ['#ff5ab0', '#ff7a5a'] }],
    inks: ['#0f0a42', '#0f9bd8', '#efffe0'],
  },
  'style-hiphop': {
    from: people.plaid,
    size: [600, 300],
    box: [0.2, 0.06, 1.6],
    ground: ['#ffd52e', '#ff8a1f'],
    angle: 60,
    shapes: [{ kind: 'diamonds', at: [1.1, 0.5, 0.96], colours: ['#ff3f8e', '#ff2f5a'] }],
    inks: ['#1a0a45', '#5a35f0', '#fff0e4'],
  },
  'style-electronic': {
    from: 'record',
    size: [600, 600],
    box: [0.004, -0.064, 1.06],
    ground: ['#12d6c0', '#1f7bff'],
    angle: 60,
    shapes: [{ kind: 'waves', at: [0.5, 0.5, 0.5], colours: ['#d8ff4a', '#5af0a0'] }],
    inks: ['#1a0a45', '#ff3f8a', '#fff0dc'],
  },
  'style-jazz': {
    from: people.bowtie,
    size: [600, 300],
    box: [0.27, 0.27, 1.36],
    ground: ['#1f2bd8', '#1fa0ff'],
    angle: 60,
    shapes: [{ kind: 'arches', at: [1.1, 0.9, 0.84], colours: ['#ffd23d', '#ff9a3d'] }],
    inks: ['#170a40', '#ff5f45', '#fff2d4'],
    tone: { gamma: 0.85, crisp: 0 },
  },
  'style-party': {
    from: 'mirror_ball',
    size: [600, 600],
    box: [0.07, 0.08, 0.86],
    ground: ['#ff3fa0', '#ff8a3d'],
    angle: 80,
    shapes: [{ kind: 'burst', at: [0.5, 0.53, 0.5], colours: ['#ffd84a', '#ffb03d'], strength: 0.85 }],
    inks: ['#1d0a50', '#6a3df5', '#f4f0ff'],
  },
  'style-rock': {
    from: people.stage,
    size: [600, 600],
    box: [0.24, 0.19, 0.5],
    ground: ['#ff5a3d', '#ff2f7e'],
    angle: 60,
    shapes: [{ kind: 'bolt', at: [0.42, 0.5, 0.48], colours: ['#ffe94a', '#ffc02e'] }],
    inks: ['#0f0a42', '#0fa3b8', '#f4ffe8'],
  },
  banner: {
    from: people.headphones,
    size: [960, 480],
    flip: true,
    box: [-0.06, 0.01, 1.4],
    tone: { gamma: 0.9, crisp: 0.1, calm: 1 },
    ground: ['#5a1fff', '#ff3f9a'],
    angle: 10,
    shapes: [{ kind: 'rings', at: [1.46, 0.45, 0.52], colours: ['#ffc63d', '#ff8a3d'] }],
    inks: ['#1b0845', '#ff5a4e', '#fff0d0'],
  },
}

const covers = `river bowl jupiter leaves sheep rain crowd wind`

export default {
  all: { grain: 0 },
  pictures: {
    ...Object.fromEntries(
      Object.entries(posters).map(([name, look]) => [name, { scene: ['poster', name, look] }]),
    ),
    ...Object.fromEntries(covers.split(' ').map((name) => [`cover-${name}`, { scene: ['covers', name] }])),
    concert: { scene: ['covers', 'concert'] },
  },
}
