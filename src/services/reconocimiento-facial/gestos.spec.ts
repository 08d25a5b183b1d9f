/*
 * Tests the verdict on a single photo with made-up answers of the face service. Cases with a face
 * start from one good face and change only what they test, so the expected text shows which rule
 * spoke. The table uses the limits of a browser, and the last test compares them with those of a
 * phone.
 */
import { Cara, juzgarFoto } from './gestos';

/**
 * The default of 90 is well above the limit. A trait counts only above 50 percent, so sunglasses
 * at 51 are rejected and at 50 are ignored.
 */
const es = (Value: boolean, Confidence = 90) => ({ Value, Confidence });
const cara: Cara = {
  BoundingBox: { Top: 0.1, Left: 0.1, Width: 0.8, Height: 0.8 },
  Smile: es(false),
  EyesOpen: es(true),
  MouthOpen: es(false),
  Eyeglasses: es(false),
  Sunglasses: es(false),
  Pose: { Pitch: 0, Yaw: 0 },
};
const gafas = { ...cara, Sunglasses: es(true, 51) };
/**
 * A face may touch the edge: 0 + 1 is still inside the photo, but 0.01 + 1 is cut off.
 */
const marco = (Top: number, Height: number) => ({
  BoundingBox: { ...cara.BoundingBox, Top, Height },
});
const pose = (Pitch: number, Yaw = 0) => ({ Pose: { Pitch, Yaw } });

it.each<[string, Cara[], number, RegExp | undefined]>([
  ['no face', [], 1, /no hay una cara/],
  ['two people, one with glasses', [gafas, cara], 1, /más de una cara/],
  ['glasses', [gafas], 1, /gafas/],
  ['possible glasses', [{ ...cara, Sunglasses: es(true, 50) }], 1, undefined],
  ['a face that fills the picture', [{ ...cara, ...marco(0, 1) }], 1, undefined],
  ['a face cut off below', [{ ...cara, ...marco(0.01, 1) }], 1, /no está hacia el centro/],
  ['eyes that may be open', [{ ...cara, EyesOpen: es(true, 50) }], 1, /no abriste bien tus ojos/],
  ['an open mouth', [{ ...cara, MouthOpen: es(true) }], 1, /no cerraste tu boca/],
  ['a closed mouth', [cara], 12, /no abriste tu boca/],
  ['no smile', [cara], 2, /no detectamos tu sonrisa/],
  ['a smile', [{ ...cara, Smile: es(true) }], 3, /, detectamos tu sonrisa/],
  ['a face that is straight enough', [{ ...cara, ...pose(30, -60) }], 1, undefined],
  ['a face that is too high', [{ ...cara, ...pose(30.1) }], 1, /inclinaste/],
  ['a turned face', [{ ...cara, ...pose(-33, 61) }], 1, /giraste/],
  ['a face that looks down', [{ ...cara, ...pose(-15) }], 6, undefined],
  ['a face that does not look down', [{ ...cara, ...pose(-14) }], 6, /hacia abajo/],
  ['a face that looks up', [{ ...cara, ...pose(15) }], 7, undefined],
  ['a face that does not look up', [{ ...cara, ...pose(14) }], 7, /hacia arriba/],
])('checks a photo with %s', (_, caras, validacion, reparo) => {
  const visto = juzgarFoto(caras, validacion, false);
  if (reparo) expect(visto).toMatch(reparo);
  else expect(visto).toBeUndefined();
});

it('a phone has other limits than a browser for the distance and the pose', () => {
  // A height of 0.35 lies between the minimum of a phone, 0.3, and that of a browser, 0.4.
  const lejos = [{ ...cara, ...marco(0.3, 0.35) }];
  expect(juzgarFoto(lejos, 1, true)).toBeUndefined();
  expect(juzgarFoto(lejos, 1, false)).toMatch(/muy lejos/);
  // A yaw of 20 passes the limit of 15 on a phone. A browser reverses the sign, so there the same
  // face looks left.
  const aLaDerecha = [{ ...cara, ...pose(0, 20) }];
  expect(juzgarFoto(aLaDerecha, 8, true)).toBeUndefined();
  expect(juzgarFoto(aLaDerecha, 8, false)).toMatch(/hacia la derecha/);
  expect(juzgarFoto(aLaDerecha, 9, false)).toBeUndefined();
});
