namespace Game.Modes;

/// <summary>The story with which a trial begins.</summary>
// TODO: windows - trials
public sealed class TrialIntroduceWindow(string type, string title, string desc, string bookNameDesc, Action callBack) : WindowWithoutLayout
{
    public string type { get; } = type;

    public string title { get; } = title;

    public string desc { get; } = desc;

    public string bookNameDesc { get; } = bookNameDesc;

    protected override void Answer() => callBack();
}
