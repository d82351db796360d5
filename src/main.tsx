// First, for when this script is ready before that one, as both are when they come from the cache.
import "./early";
import "./styles/tokens.css";
import "@brand/tokens.css";
import "./styles/base.css";
import { loadGallery, main } from "#/app";

if (loadGallery && location.pathname === "/gallery") void loadGallery().then((gallery) => gallery.default());
else void main();
