import type { Catalogue } from "./catalogue";
import type ro from "./utility.ro";

const en: Catalogue<typeof ro> = { emptyPlaceholderWidgetMessage: "There are no elements to show." };

export default en;
