/*
 * Checks that the place of a window survives being written to a file and read back, that an
 * unusable file gives null instead of an exception, and that a place outside the display is moved
 * and shrunk to fit.
 */
using Engine.Assets;
using Engine.Window;

namespace Engine.Tests.Window;

public class WindowPlaceTests
{
    [Fact]
    public void A_place_is_read_back_and_a_broken_one_is_forgotten()
    {
        using var scratch = new ThrowAwayFolder();
        var file = Path.Join(Directory.CreateDirectory(scratch.Folder("player")).FullName, "window.txt");
        // The folder exists but the file does not yet, which also gives null.
        Assert.Null(WindowPlace.Read(file));

        // A negative left edge is valid, as on a display to the left of the main one.
        var place = new WindowPlace(-900, 40, 558, 993, IsMaximized: false, IsFullScreen: true);
        place.Write(file);
        Assert.Equal(place, WindowPlace.Read(file));

        // Among these are too few numbers, a negative size and a number too large for an int.
        foreach (var broken in new[] { "", "1 2 3", "0 0 -5 900 0 0", "0 0 500 99999999999 0 0" })
        {
            File.WriteAllText(file, broken);
            Assert.Null(WindowPlace.Read(file));
        }
    }

    /// <summary>
    /// The height of 1400 is cut to the 1050 available. The width of 800 fits, so the left edge
    /// moves back to 1920 - 800 = 1120, and the top moves down to 30.
    /// </summary>
    [Fact]
    public void A_window_from_a_display_that_is_gone_comes_onto_this_one() =>
        Assert.Equal(
            new WindowPlace(1120, 30, 800, 1050, false, false),
            new WindowPlace(2500, 0, 800, 1400, false, false).Within(0, 30, 1920, 1050));
}
