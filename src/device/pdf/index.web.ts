/** The PDF itself, where the browser draws it within a page. Those of most phones don't: they open it by itself. */
export const pageOfPdf = (address: string): string | undefined =>
  navigator.pdfViewerEnabled ? address : undefined;
