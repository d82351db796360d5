const ro = { emptyPlaceholderWidgetMessage: "Nu există elemente de afișat." };

export default ro;
