using SkiaSharp;

namespace Bake.Drawings;

/// <summary>Arranges pictures in atlases, with transparent pixels around each so that neighbours don't shine through.</summary>
internal static class Atlas
{
    // Most windows show pictures at a third of their size, where the graphics card mixes four pixels into one.
    private const int Gap = 8;

    /// <param name="largest">Width and height of a full atlas.</param>
    /// <param name="largestShared">A picture of more pixels gets an atlas of its own, after the common ones.</param>
    /// <returns>For each size its atlas and position, and the sizes of the atlases.</returns>
    public static (List<(int Sheet, SKPointI Place)> Places, List<SKSizeI> Sheets) Arrange(
        IReadOnlyList<SKSizeI> sizes, int largest, int largestShared = int.MaxValue)
    {
        var places = new (int, SKPointI)[sizes.Count];
        var sheets = new List<Sheet>();
        // High pictures first: so the upper edge stays level and little space is lost.
        foreach (var index in Enumerable.Range(0, sizes.Count)
            .OrderBy(IsAlone).ThenByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width))
        {
            var (width, height) = (sizes[index].Width + Gap, sizes[index].Height + Gap);
            if (IsAlone(index))
            {
                sheets.Add(new Sheet(width, height) { IsFull = true });
                places[index] = (sheets.Count - 1, new SKPointI(Gap / 2, Gap / 2));
                continue;
            }

            var at = sheets.FindIndex(sheet => sheet.TryPlace(width, height, out places[index].Item2));
            if (at < 0)
            {
                at = sheets.Count;
                // Each atlas is as small as its pictures allow.
                sheets.Add(new Sheet(WidthFor(index), largest));
                sheets[at].TryPlace(width, height, out places[index].Item2);
            }

            places[index].Item1 = at;
        }

        return (places.ToList(), sheets.ConvertAll(sheet => sheet.UsedSize));

        bool IsAlone(int i) =>
            Math.Max(sizes[i].Width, sizes[i].Height) + Gap > largest || (long)sizes[i].Width * sizes[i].Height > largestShared;

        int WidthFor(int first)
        {
            long area = 0;
            var widest = 0;
            for (var i = 0; i < sizes.Count; i++)
            {
                if (sizes[i].Height > sizes[first].Height || IsAlone(i))
                    continue;

                area += (long)(sizes[i].Width + Gap) * (sizes[i].Height + Gap);
                widest = Math.Max(widest, sizes[i].Width + Gap);
            }

            return Math.Clamp((int)Math.Sqrt(area * 1.1) + 16, widest, largest);
        }
    }

    public static SKBitmap Draw(SKSizeI size, IEnumerable<(PicturePixels Picture, SKPointI Place)> pictures)
    {
        var sheet = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(sheet);
        using var replace = new SKPaint { BlendMode = SKBlendMode.Src };
        canvas.Clear(SKColors.Transparent);
        foreach (var (picture, (x, y)) in pictures.Select(picture => (picture.Picture, (picture.Place.X, picture.Place.Y))))
        {
            // A picture that fills its whole drawing is extended by a pixel, so that its edge stays opaque when it is stretched.
            if (picture.IsWhole)
            {
                foreach (var (aside, down) in new[] { (-1, 0), (1, 0), (0, -1), (0, 1) })
                    canvas.DrawBitmap(picture.Bitmap!, x + aside, y + down, SKSamplingOptions.Default);
            }

            canvas.DrawBitmap(picture.Bitmap!, x, y, SKSamplingOptions.Default, replace);
        }

        return sheet;
    }

    /// <summary>An atlas that is filled from the top: stores the used height of each column.</summary>
    private sealed class Sheet(int width, int height)
    {
        private readonly List<(int X, int Y, int Width)> skyline = [(0, 0, width)];
        private SKSizeI used;

        public bool IsFull { get; init; }

        public SKSizeI UsedSize => IsFull ? new SKSizeI(width, height) : used;

        public bool TryPlace(int wide, int high, out SKPointI place)
        {
            place = default;
            if (IsFull)
                return false;

            var best = -1;
            var bestY = int.MaxValue;
            for (var i = 0; i < skyline.Count; i++)
            {
                if (skyline[i].X + wide > width)
                    break;

                var y = 0;
                for (int j = i, left = wide; left > 0; left -= skyline[j].Width, j++)
                    y = Math.Max(y, skyline[j].Y);
                if (y + high <= height && y < bestY)
                    (best, bestY) = (i, y);
            }

            if (best < 0)
                return false;

            var x = skyline[best].X;
            place = new SKPointI(x + Gap / 2, bestY + Gap / 2);
            used = new SKSizeI(Math.Max(used.Width, x + wide), Math.Max(used.Height, bestY + high));
            skyline.Insert(best, (x, bestY + high, wide));
            for (var covered = wide; covered > 0;)
            {
                var (nextX, nextY, nextWidth) = skyline[best + 1];
                skyline.RemoveAt(best + 1);
                if (nextWidth > covered)
                    skyline.Insert(best + 1, (nextX + covered, nextY, nextWidth - covered));
                covered -= nextWidth;
            }

            return true;
        }
    }
}
