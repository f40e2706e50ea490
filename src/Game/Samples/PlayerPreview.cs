using System.Globalization;
using EducationUI;
using Engine.UI.Previews;

namespace Game.Samples;

/// <summary>A preview on the real main screen of a sample player, without a server. The screen exists from the first step on.</summary>
public abstract class PlayerPreview : Preview
{
    /// <param name="date">Local time. A preview of an event needs a day on which the event runs.</param>
    protected PlayerPreview(SamplePlayer player, string date = "2027-02-06T09:00")
    {
        var local = DateTime.Parse(date, CultureInfo.InvariantCulture);
        Time.SetDate(new DateTimeOffset(local, Time.Clock.LocalTimeZone.GetUtcOffset(local)));
        ShowsField = true;
        var before = EducationNode.Instance;
        player.Enter();
        Expect("the main screen is there", () => SamplePlayer.IsOnMainScreen && Main != before);
    }

    /// <summary>For use within steps, not in the constructor.</summary>
    protected static EducationNode Main => EducationNode.Instance!;

    protected static EducationData Hub => Main.mainData;

    /// <summary>The topmost window.</summary>
    protected static T Top<T>() where T : Window => (T)UIRoot.Instance.TopWindow!;

    /// <summary>Adds a step that closes all windows and opens this one.</summary>
    protected void Open(string what, Func<Window> make) => Step(what, standsAlone: true, action: () =>
    {
        PopupManager.Instance.HideAllWindow();
        PopupManager.Instance.ShowWindow(make());
    });

    /// <summary>
    /// Adds a step that closes all windows but the lowest of this class, and opens another over it. For windows that show pictures of a package which only
    /// the one below has loaded.
    /// </summary>
    protected void OpenOver<TBelow>(string what, Func<Window> make) where TBelow : Window => Step(what, () =>
    {
        PopupManager.Instance.HideAllWindow(UIRoot.Instance.Children.OfType<TBelow>().First());
        PopupManager.Instance.ShowWindow(make());
    });
}
