import "./styles/tokens.css";
import "@brand/tokens.css";
import "./styles/base.css";
import { loadGallery, main } from "#/app";

if (loadGallery && location.pathname === "/gallery") void loadGallery().then((gallery) => gallery.default());
else void main();
