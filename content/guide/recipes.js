// What the guide has to say: his bubble, and a picture for everything that he proposes, praises or gives.
const { PAPER, path, ink } = require('../../tools/contentkit/drawing/recipes');
const { heart, star, coin, wheel } = require('../look/parts');
const { pen } = require('../look/pen');
const { fitted } = require('../look/puzzle');
const { named } = require('../look/sets');
const { trophy } = require('../popups/props');
const { still } = require('../landscape/layers');
const PLACES = require('../landscape/places');

const [WIDTH, HEIGHT] = [216, 172]; // of a picture in the bubble

module.exports = kit => {
  kit.atlas('global/spritesheets/guide', {
    bubble: { svg: bubble(TAIL, 6, 250, 200), w: 250 + 2 * TAIL, h: 216 },
    ...named(PROPOSED.map(place => ({ [`task_${place}`]: inBubble(scale => still(PLACES[place], pen(0, 0, scale))) }))),
    praise_star: inBubble(scale => star(0, 0, 150 * scale)),
    praise_heart: inBubble(scale => heart(0, 0, 150 * scale)),
    praise_trophy: inBubble(scale => trophy(pen(0, 0, scale))),
    reward_coin: { svg: coin(36, 36, 68), w: 72, h: 72 },
    reward_spin: { svg: wheel(36, 36, 66), w: 72, h: 72 },
  });
};

// He stands to the right of it. There is as much room on the left as the tail takes, so that its middle is the paper's
const TAIL = 40;
function bubble(x, y, w, h, r = 44) {
  return ink(
    path(
      `M${x + r} ${y}H${x + w - r}A${r} ${r} 0 0 1 ${x + w} ${y + r}V${y + h * 0.42}L${x + w + TAIL - 6} ${y + h * 0.62}L${x + w} ${y + h * 0.72}V${y + h - r}` +
        `A${r} ${r} 0 0 1 ${x + w - r} ${y + h}H${x + r}A${r} ${r} 0 0 1 ${x} ${y + h - r}V${y + r}A${r} ${r} 0 0 1 ${x + r} ${y}Z`,
      PAPER,
    ),
    { inner: 0 },
  );
}

// ---------- what to do, and how good it was ----------
// He shows the place as the child finds it in the land
// prettier-ignore
const PROPOSED = [
  'free_drawing', 'quillamore', 'cake_selection', 'washing_dishes', 'new_washer', 'animal_wash', 'new_fisher', 'frog',
  'room_selection', 'car_racing_activity', 'honey_levels', 'style_dressing', 'hunt_animals_new', 'balloons', 'spinner',
];
const inBubble = piece => ({ svg: fitted(piece, WIDTH / 2, HEIGHT - 2, WIDTH - 8, HEIGHT - 8), w: WIDTH, h: HEIGHT });
