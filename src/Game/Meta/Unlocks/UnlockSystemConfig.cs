namespace Game.Meta;

/// <summary>The condition that unlocks a feature.</summary>
public sealed partial class UnlockSystemConfig : NSConfigObject
{
    private const string Highlight = "[color=#FF6600]{0}[/color]";

    /// <summary>The key of the feature.</summary>
    public string system { get; private set; } = "none";

    /// <summary>Whether new players have the feature.</summary>
    [Read] public bool unlocked { get; private set; }

    /// <summary>If false, the feature is closed for everybody.</summary>
    [Read] public bool enable { get; private set; } = true;

    public string name { get; private set; } = "none";

    /// <summary>The message to the player when the feature's tab is unlocked.</summary>
    [Read] public string? news { get; private set; }

    /// <summary>The kind of condition, one of <see cref="UnlockSystemType"/>; -1 for none.</summary>
    public int type { get; private set; } = -1;

    /// <summary>The required number of resets.</summary>
    public int count { get; private set; }

    public int stage { get; private set; }

    public int level { get; private set; }

    public int battleCount { get; private set; }

    /// <summary>Tells the player the condition.</summary>
    public string lockDesc => Describe("在领悟{0}次后解锁{1}", count, containsName: true);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        system = parameters.stringValue("system", system)!;
        name = parameters.stringValue("name", name)!;
        if (!enable)
            return;

        type = UnlockSystemType.Types.GetValueOrDefault(parameters.stringValue("type", "none")!, -1);
        count = parameters.intValue("count", 1);
        stage = parameters.intValue("stage");
        level = parameters.intValue("level");
        battleCount = parameters.intValue("battleCount");
    }

    /// <param name="resetsLeft">The number of resets that <paramref name="resetText"/> mentions.</param>
    internal string Describe(string resetText, int resetsLeft, bool containsName) => type switch
    {
        UnlockSystemType.Stage => Say("通过关卡{0}以解锁{1}", stage, containsName),
        UnlockSystemType.Level => Say("达到等级{0}以解锁{1}", level, containsName),
        UnlockSystemType.Reset => Say(resetText, resetsLeft, containsName),
        _ => LocalizedUtils.StringForKey("尚未开放，敬请期待"),
    };

    private string Say(string text, int number, bool containsName) => LocalizedUtils.Format(
        text, string.Format(Highlight, number), string.Format(Highlight, containsName ? LocalizedUtils.StringForKey(name) : ""));
}
