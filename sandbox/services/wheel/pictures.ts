// The wheel's pictures on each brand's content-delivery host. All are drawn as SVG, whatever their names end in.
import { type BrandCode, type Call, Reply, service, svg } from "../../core";
import { animations } from "./animations";
import * as draw from "./drawings";

/**
 * The colours that filesOf draws a brand's set with. The fields that begin with new colour the
 * second wheel and its background, and the others the rest.
 */
interface Palette {
  /**
   * The disc repeats these around its six slices, so two tones alternate and six give each slice
   * its own.
   */
  tones: readonly string[];
  newTones: readonly string[];
  /**
   * Colours the hub, and on the indicators the gem.
   */
  accent: string;
  /**
   * Colours the rim, the static background and the outline of the logo's letters.
   */
  band: string;
  /**
   * The light in the middle comes first, then the edge, as backdrop takes them.
   */
  sky: readonly string[];
  newSky: readonly string[];
  /** The app turns each brand's picture back by this many degrees. */
  drawnAt: number;
}

/**
 * Slices go clockwise from the top: four alternate between the two given tones, the fifth is gold
 * and the sixth a pale grey.
 */
const withGreyLoss = (a: string, b: string) => [a, b, a, b, "#ffd75e", "#f4f4f4"];

/**
 * This palette must stay out of the map below. A brand missing there is drawn with it and counts
 * as dark, which also decides how its wheel is framed and how strong the rays are.
 */
const marleth: Palette = {
  tones: ["#c41205", "#232833"],
  newTones: ["#7a1fa8", "#1d1440"],
  accent: "#8e0303",
  band: "#5c0702",
  sky: ["#8e0f06", "#15171d"],
  newSky: ["#4d1a78", "#120d24"],
  drawnAt: 0,
};

const palettes: Partial<Record<BrandCode, Palette>> = {
  CRB: {
    tones: withGreyLoss("#ffb3a6", "#fff6e0"),
    newTones: withGreyLoss("#ffc2ea", "#fff6e0"),
    accent: "#e60001",
    band: "#a30001",
    sky: ["#ffd27a", "#fff8ec"],
    newSky: ["#ffc2ea", "#fff5fb"],
    drawnAt: 30,
  },
  TNL: {
    tones: withGreyLoss("#9fdcf5", "#fff6e0"),
    newTones: withGreyLoss("#aeeccb", "#fff6e0"),
    accent: "#0875a3",
    band: "#06466b",
    sky: ["#8fd6f3", "#f2fbff"],
    newSky: ["#9fe6c1", "#f3fff8"],
    drawnAt: 0,
  },
  PLV: {
    tones: ["#ffba00", "#fffaf0"],
    newTones: ["#8fd0ff", "#fffaf0"],
    accent: "#002454",
    band: "#002454",
    sky: ["#9cc8ff", "#f3f8ff"],
    newSky: ["#ffd970", "#fffaf0"],
    drawnAt: 30,
  },
};

/**
 * Draws a brand's whole set on each call and returns it by file name. The ending does not tell the
 * format, as each entry is the text of an SVG.
 */
function filesOf(brand: BrandCode): Record<string, string | undefined> {
  const { tones, newTones, accent, band, sky, newSky, drawnAt } = palettes[brand] ?? marleth;
  const isDark = !palettes[brand];
  // Turns about the origin, which is the middle of a round picture.
  const turned = (degrees: number, body: string) => `<g transform="rotate(${degrees})">${body}</g>`;
  // The disc reaches 87 and the rim starts at 86, so the rim overlaps it and no gap shows. The rim
  // has to come second for that.
  const framed = (colours: readonly string[]) => draw.disc(87, colours, accent) + draw.rim(band);
  // The others' rims are pictures of their own, which stand still.
  const wheel = (colours: readonly string[]) =>
    draw.round(turned(drawnAt, isDark ? framed(colours) : draw.disc(brand === "PLV" ? 89 : 100, colours, accent)));
  // Each pair holds the upper and the lower line that the logo sets on its two arcs.
  const [ro, en] = [
    ["ROATA", "NOROCULUI"],
    ["WHEEL OF", "FORTUNE"],
  ];
  // The Easter grounds have just a dark and a light form and do not use the brand's own sky.
  const spring = isDark ? ["#2f6b3a", "#10231a"] : ["#d3f2b0", "#f7fff0"];
  // The chests' coordinates are made for this view box.
  const chest = (body: string) => draw.picture("0 0 120 120", body);
  return {
    "roata.svg": wheel(tones),
    "roata_new.svg": wheel(newTones),
    "roata.webp": draw.round(framed(tones)),
    "roata_new.webp": draw.round(turned(30, framed(newTones))),
    "roata_grayscale.webp": draw.round(draw.grey(framed(tones))),
    "roata_grayscale_new.webp": draw.round(draw.grey(turned(30, framed(newTones)))),
    "roata_static_background.webp": draw.round(`<circle r="90" fill="${band}"/>${draw.rim(band)}`),
    "roata_foreground.webp": draw.round(draw.rim(band)),
    "indicator.webp": draw.pointer("url(#gold)", accent),
    "indicator_new.webp": draw.pointer("#fff", accent),
    "trunk.webp": draw.stand,
    "logo_ro.webp": draw.logo(ro, band, false),
    "logo_en.webp": draw.logo(en, band, false),
    "logo_ro_easter.webp": draw.logo(ro, band, true),
    "logo_en_easter.webp": draw.logo(en, band, true),
    "default_background.webp": draw.backdrop(sky, draw.rays(isDark ? 0.14 : 0.7)),
    "new_background.webp": draw.backdrop(newSky, draw.rays(isDark ? 0.14 : 0.7)),
    // Pelvora writes in navy in every season.
    "halloween_background.webp": draw.backdrop(
      brand === "PLV" ? ["#ffb866", "#f0dcff"] : ["#5b2a8c", "#170a29"],
      draw.night,
    ),
    "easter_background.webp": draw.backdrop(spring, draw.hills),
    "easter_dialog_background.webp": draw.backdrop(spring),
    "closed_chest.webp": chest(draw.chests.closed),
    "opened_chest.webp": chest(draw.chests.opened),
    "empty_chest.webp": chest(draw.chests.empty),
    "unlucky_dialog_image.webp": chest(draw.chests.empty),
    "no_spin_icon.webp": draw.round(`<g transform="scale(.9)">${draw.grey(framed(tones))}</g>${draw.clock}`),
  };
}

/**
 * The drawings are tried first, by the brand of the call, and then the animations, which are the
 * same for all brands. A name in neither gets a 404.
 */
function serve({ brand, params }: Call<"file">) {
  const drawing = filesOf(brand.code)[params.file];
  return typeof drawing === "string" ? svg(drawing) : (animations[params.file] ?? new Reply({ status: 404 }));
}

service("cdn", "/app", { "GET /roata/:file": serve, "GET /:brand/roata/:file": serve });
