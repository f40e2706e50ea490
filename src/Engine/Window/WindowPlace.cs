using System.Globalization;

namespace Engine.Window;

/// <summary>The window's last position, in the desktop's units. If it was maximised, position and size are those from before.</summary>
internal readonly record struct WindowPlace(int X, int Y, int Width, int Height, bool IsMaximized, bool IsFullScreen)
{
    private const int Largest = 16384;

    /// <summary>Null if the file is missing or broken: then the window opens like a new one.</summary>
    public static WindowPlace? Read(string file)
    {
        try
        {
            var numbers = File.ReadAllText(file).Split(' ')
                .Select(word => int.Parse(word, CultureInfo.InvariantCulture)).ToArray();
            return numbers is [var x, var y, > 0 and <= Largest, > 0 and <= Largest, var maximized, var fullScreen]
                ? new WindowPlace(x, y, numbers[2], numbers[3], maximized != 0, fullScreen != 0)
                : null;
        }
        catch (Exception problem)
            when (problem is IOException or UnauthorizedAccessException or FormatException or OverflowException)
        {
            return null;
        }
    }

    public void Write(string file)
    {
        try
        {
            var (maximized, fullScreen) = (IsMaximized ? 1 : 0, IsFullScreen ? 1 : 0);
            File.WriteAllText(file, FormattableString.Invariant($"{X} {Y} {Width} {Height} {maximized} {fullScreen}"));
            Assets.PrivateFiles.Close(file);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"the window's place can't be kept: {problem.Message}");
        }
    }

    /// <summary>The position moved and shrunk so that it lies wholly on a display, which may have changed since.</summary>
    public WindowPlace Within(int left, int top, int width, int height)
    {
        var (across, down) = (Math.Min(Width, width), Math.Min(Height, height));
        return this with
        {
            X = Math.Clamp(X, left, left + width - across),
            Y = Math.Clamp(Y, top, top + height - down),
            Width = across,
            Height = down,
        };
    }
}
