/** A self-study course of questions and answers. */
export interface CourseSeed {
  /**
   * Goes into the XML manifest and the HTML page as it stands, so it must already be valid text in
   * both.
   */
  title: string;
  questions: [question: string, answer: string][];
}

/**
 * The manifest refers to the page by its file name, so "index.html" has to stay the same in both
 * places. Questions and answers are inserted without escaping, which lets them carry markup.
 */
export const courseFiles = ({ title, questions }: CourseSeed) => [
  {
    name: 'imsmanifest.xml',
    type: 'application/xml',
    text: `<?xml version="1.0"?>
<manifest identifier="course">
  <organizations><organization identifier="school"><title>${title}</title>
    <item identifier="lesson" identifierref="page"><title>${title}</title></item>
  </organization></organizations>
  <resources><resource identifier="page" type="webcontent" href="index.html"/></resources>
</manifest>`,
  },
  {
    name: 'index.html',
    type: 'text/html; charset=utf-8',
    text: `<!doctype html>
<html lang="en">
<title>${title}</title>
<style>
  body { margin: 1rem; color: #222; font: 1rem/1.4 system-ui }
  h1 { font-size: 1.2rem }
  details { padding: 0.5rem 0; border-top: 1px solid #ddd }
  summary { cursor: pointer }
</style>
<h1>${title}</h1>
${questions.map(([question, answer]) => `<details><summary>${question}</summary><p>${answer}</p></details>`).join('\n')}`,
  },
];
