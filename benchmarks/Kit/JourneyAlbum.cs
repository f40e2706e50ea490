/*
 * Keeps a running record of a simulated journey in one folder. Follow is called after each frame
 * and spreads the work: deeds listens to the game, pictures and purse sample it at fixed frame
 * counts, and NoteTap adds a line whenever it is called. EndSitting closes a sitting with a row of
 * deeds and a fresh chart drawn from the whole log. Dispose ends the writers, so it comes last.
 */
using System.Text;
using EducationUI;
using Engine.UI;
using Engine.Window;
using Game.Samples;

namespace Benchmarks;

/// <summary>The folder of a journey: a picture for each minute, all taps, what he owned and did, and the course of the stages.</summary>
internal sealed class JourneyAlbum(string folder, JourneyLog log) : IDisposable
{
    private const int FramesPerPicture = 30 * 60;

    private readonly Capture pictures = new(folder, 280);
    /// <summary>
    /// Unlike the purse and the deeds, this writer doesn't flush after each row, so the last taps
    /// reach the disk only with Dispose.
    /// </summary>
    private readonly StreamWriter taps = new(Path.Join(folder, "taps.txt"));
    private readonly JourneyPurse purse = new(Path.Join(folder, "purse.txt"));
    private readonly JourneyDeeds deeds = new(Path.Join(folder, "deeds.txt"));

    /// <summary>
    /// Without a main node or a top window the null-conditional parts print as nothing, and the row
    /// is still written.
    /// </summary>
    public void NoteTap(string path) => taps.WriteLine(FormattableString.Invariant(
        $"{log.Hours * 60:0.0} {EducationNode.Instance?.curStage + 1} {UIRoot.Instance.TopWindow?.GetType().Name} {path}"));

    /// <summary>Called after each frame.</summary>
    /// <param name="left">Frames until the end of the sitting.</param>
    public void Follow(int left)
    {
        // Asked each frame because the game's data appears only after loading and is replaced in a
        // later sitting; JourneyDeeds attaches itself once to each.
        deeds.Follow();
        if (left % FramesPerPicture == 0)
            pictures.TakePicture(FormattableString.Invariant($"{log.Hours * 60:0000.0}"));
        // Remainder 1 puts the row one frame away from a picture: with 27000 frames between rows,
        // it falls at 27001 and at 1 frames left.
        if (left % (FramesPerPicture * 15) == 1)
            purse.Write(log.Hours);
    }

    public void EndSitting(DateTimeOffset when)
    {
        deeds.Write(when);
        File.WriteAllText(Path.Join(folder, "stages.svg"), Plot());
    }

    public void Dispose()
    {
        taps.Dispose();
        purse.Dispose();
        deeds.Dispose();
        pictures.Dispose();
    }

    /// <summary>The best stage over the hours of play.</summary>
    private string Plot()
    {
        const int width = 840, height = 360, edge = 48;
        // Needs at least one entry in log.Stages. The hours are rounded up, so 2.3 hours give an
        // axis of 3, and never less than 1, which keeps X from dividing by zero.
        var (hours, top) = (Math.Max(1, Math.Ceiling(log.Hours)), Math.Max(50, (log.Stages[^1].Stage + 49) / 50 * 50));
        var plot = new StringBuilder(FormattableString.Invariant(
            $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {width} {height}\" font-family=\"sans-serif\" font-size=\"13\">\n"));
        plot.AppendLine("<rect width=\"100%\" height=\"100%\" fill=\"#F8EFDC\"/>");
        for (var stage = 0; stage <= top; stage += 50)
        {
            plot.AppendLine(FormattableString.Invariant($"<path d=\"M{edge} {Y(stage):0}H{width - 16}\" stroke=\"#D8C49C\"/>"));
            plot.AppendLine(FormattableString.Invariant($"<text x=\"{edge - 8}\" y=\"{Y(stage) + 4:0}\" text-anchor=\"end\">{stage}</text>"));
        }

        for (var hour = 0; hour <= hours; hour += hours > 12 ? 5 : 1)
            plot.AppendLine(FormattableString.Invariant($"<text x=\"{X(hour):0}\" y=\"{height - 16}\" text-anchor=\"middle\">{hour} h</text>"));
        // Repeats the last stage at the present hour, so that the line runs on level to the end of
        // play.
        var points = log.Stages.Append((log.Hours, log.Stages[^1].Stage))
            .Select(row => FormattableString.Invariant($"{X(row.Item1):0.#},{Y(row.Item2):0.#}"));
        plot.AppendLine($"<polyline points=\"{string.Join(' ', points)}\" fill=\"none\" stroke=\"#CE3A22\" stroke-width=\"3\"/>");
        return plot.Append("</svg>\n").ToString();

        double X(double hour) => edge + (width - edge - 24) * hour / hours;
        // SVG counts y downwards, hence the subtraction: stage 0 lies at 360 - 40 = 320 and the
        // top stage at 320 - 296 = 24.
        double Y(double stage) => height - 40 - (height - 64) * stage / top;
    }
}
