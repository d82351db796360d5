/*
 * Answers two requests with sample licence documents in Romanian, both built from one PDF
 * template. The online document names a fixed holder, while the retail one takes its holder's name
 * from the brand of the call.
 */
import { service } from "../core";
import { pdf } from "../pages/help/pdf";

const licence = (holder: string, activity: string) =>
  pdf("Licență de organizare a jocurilor de noroc", [
    `Titular: ${holder}`,
    `Titularul are dreptul să organizeze ${activity}, cu respectarea regulamentelor de joc aprobate.`,
    "Participarea persoanelor sub 18 ani este interzisă.",
    "Acest document este un exemplu și nu are valoare juridică.",
  ]);

service("documents", "/licences", {
  "GET /online.pdf": () => licence("Lumora Internațional S.A.", "jocuri de noroc la distanță"),
  "GET /:brand/retail.pdf": ({ brand }) =>
    licence(`${brand.name} Retail S.R.L.`, "jocuri de noroc în spații autorizate"),
});
