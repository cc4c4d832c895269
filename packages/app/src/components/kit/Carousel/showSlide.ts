/** Scrolls a strip until the slide stands in its middle. Unlike `scrollIntoView`, this doesn't scroll the page. */
export function showSlide(strip: HTMLElement, slide: HTMLElement, behavior: ScrollBehavior) {
  const { offsetLeft, offsetWidth } = slide;
  strip.scrollTo({ left: offsetLeft - (strip.clientWidth - offsetWidth) / 2, behavior });
}
