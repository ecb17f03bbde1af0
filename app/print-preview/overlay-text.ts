/** Cousine ships with the application and has the widths of Courier New. */
export const overlayFontFamily = "Cousine,'Courier New',Courier,'Lucida Sans Typewriter','Lucida Typewriter',monospace";

let surface: CanvasRenderingContext2D | null = null;

/** The width in points of a text set at a size in pixels. */
export function measureOverlayTextWidth(text: string, size: number): number {
  surface ??= document.createElement('canvas').getContext('2d')!;
  surface.font = `${size}px ${overlayFontFamily}`;
  return surface.measureText(text).width * 0.75;
}

/** The size in pixels at which a text fits a box of so many points. */
export function fitOverlayText(text: string, width: number, height: number, measure = measureOverlayTextWidth): number {
  let size = Math.min(height, 15);
  while (size >= 6 && measure(text, size) > width) size -= 1;
  return size;
}
