import "./styles/tokens.css";
import "@brand/tokens.css";
import "./styles/base.css";
import { main } from "#/app";

void main();
