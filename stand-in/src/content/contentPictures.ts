import { Picture, type Colour } from '../pages/picture';
import { pictureFolder } from '../pages/pictureFolder';

const WIDTH = 720;
const HEIGHT = 360;

const sky = (colour: Colour) => new Picture(WIDTH, HEIGHT).fill(colour);

const coast = () =>
  sky('#cdeefb')
    .circle(560, 110, 56, '#ffd36b')
    .circle(90, 420, 290, '#8fcb9b')
    .circle(330, 470, 290, '#6fb583')
    .box(0, 250, WIDTH, 110, '#2aa5d6')
    .box(440, 320, 120, 6, '#ffffff80', 3)
    .box(90, 332, 80, 6, '#ffffff80', 3);

function city() {
  const picture = sky('#fde3cf').circle(150, 110, 56, '#ffb05c');
  [90, 130, 70, 190, 215, 190, 100, 150, 80, 120].forEach((height, at) =>
    picture.box(24 + at * 68, 270 - height, 56, 300, at % 2 ? '#e08f72' : '#eaa987', 14),
  );
  return picture.box(0, 270, WIDTH, 90, '#b9664f');
}

function withTrain(picture: Picture) {
  picture.box(0, 284, WIDTH, 10, '#14304f').box(-40, 222, 560, 60, '#ffffff', 30);
  for (let left = 10; left < 440; left += 56) picture.box(left, 236, 40, 18, '#14304f', 6);
  return picture.box(0, 264, 496, 6, '#0096ca', 3);
}

const metro = () =>
  new Picture(210, 210)
    .circle(105, 105, 102, '#fde3cf')
    .box(72, 140, 10, 32, '#14304f', 5)
    .box(128, 140, 10, 32, '#14304f', 5)
    .box(60, 40, 90, 114, '#0096ca', 24)
    .box(72, 60, 66, 42, '#ffffff', 10)
    .circle(82, 128, 8, '#ffd36b')
    .circle(128, 128, 8, '#ffd36b');

const ticket = () =>
  new Picture(64, 64)
    .box(2, 12, 60, 40, '#0096ca', 8)
    .box(12, 24, 26, 5, '#ffffff', 2)
    .box(12, 35, 18, 5, '#ffffff', 2)
    .box(46, 18, 3, 28, '#ffffff');

export const contentPictures = pictureFolder('content', {
  coast: () => withTrain(coast()),
  city: () => withTrain(city()),
  metro,
  ticket,
});
