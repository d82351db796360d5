import { html, htmlPage, pages, Reply, service, type World } from "../../core";
import { offerOf } from "../../domain/offer/offer";
import clip from "./pitch.mpegts?url&inline";

/** The clip is a ball that circles a pitch; played again and again, it makes a stream of ten minutes. */
const [clipSeconds, repeats] = [8, 75];
const segment = `#EXTINF:${clipSeconds},\n../pitch.mpegts\n`;
const playlist = `#EXTM3U\n#EXT-X-VERSION:3\n#EXT-X-TARGETDURATION:${clipSeconds}\n#EXT-X-PLAYLIST-TYPE:VOD
${Array(repeats).fill(segment).join("#EXT-X-DISCONTINUITY\n")}#EXT-X-ENDLIST\n`;

const streamedIn = (world: World) => [...offerOf(world).live].filter((fixture) => fixture.hasStream);
const file = (type: string, body: unknown) => new Reply({ body, headers: { "content-type": type } });

service("streams", "", {
  "GET /api/v1/streams": ({ world }) => ({
    data: Object.fromEntries(streamedIn(world).map(({ id }) => [id, `https://streams.sportsbook.example/watch/${id}`])),
  }),

  "GET /watch/:id": ({ world, params, origins }) => {
    const fixture = streamedIn(world).find(({ id }) => String(id) === params.id);
    if (!fixture) throw new Reply({ status: 404, body: { message: "The stream has ended" } });
    const address = `${origins.foreign}/hls/${fixture.id}/index.m3u8`;
    return htmlPage(fixture.name, html`<video controls src="${address}"></video>`);
  },
});

// A video element plays from any server, so nothing says that this one lets a script read its files.
pages("", {
  "GET /hls/:id/index.m3u8": () => file("application/vnd.apple.mpegurl", playlist),
  "GET /hls/pitch.mpegts": () => file("video/mp2t", Buffer.from(clip.slice(clip.indexOf(",") + 1), "base64")),
});
