using Game.UI;

namespace Game.Meta.Rewards;

/// <summary>Tells what came of an answer.</summary>
// TODO: windows - adventures
public sealed class AdventureResultWindow(string desc, string title, string btnTitle, Action? callBack) : WindowWithoutLayout
{
    public string desc { get; } = desc;

    public string title { get; } = title;

    public string btnTitle { get; } = btnTitle;

    protected override void Answer() => callBack?.Invoke();
}
