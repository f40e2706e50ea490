namespace Game.Battle;

/// <summary>What foes say: by the id of their kind, and then by the occasion, such as "prepare1", "stage2", "dead" or "heroDead".</summary>
public sealed class FoeDialogueConfigRoot(Dictionary<string, object?> parameters)
{
    public Dictionary<int, FoeDialogueUnitConfig> unitDialogues { get; } =
        new Dictionary<string, object?> { ["config"] = parameters }.objectDictValueByDict<FoeDialogueUnitConfig>("config");
}

/// <summary>What one kind of foe says.</summary>
public sealed class FoeDialogueUnitConfig : NSConfigObject
{
    public Dictionary<string, FoeDialogueConfig> dialogues { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        dialogues = (parameters ?? []).Keys.ToDictionary(static key => key, key => parameters.objectValue<FoeDialogueConfig>(key));
}

/// <summary>What is said on one occasion: the first time, the second time and so on. The last one stays.</summary>
public sealed partial class FoeDialogueConfig : NSObject
{
    [Read] public bool stopHeroMove { get; private set; }

    [Read("list")] public List<List<FoeDialogueEntryConfig>> dialogues { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        if (parameters.boolValue("limitCount"))
            dialogues.Add([]); // an empty last entry: after the listed dialogues the foe says nothing
    }
}

/// <summary>One line.</summary>
public sealed partial class FoeDialogueEntryConfig : NSConfigObject
{
    /// <summary>One of <see cref="FoeDialogueSpeaker"/>.</summary>
    [Read] public string speaker { get; private set; } = FoeDialogueSpeaker.Boss;

    /// <summary>Different wordings, of which one is drawn.</summary>
    [Read] public List<string> desc { get; private set; } = [];

    /// <summary>Seconds for which the line stays; by default long enough to read it.</summary>
    public float duration { get; private set; }

    /// <summary>Seconds before the line.</summary>
    [Read] public float delay { get; private set; }

    [Read] public string? sfx { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        var reading = Math.Clamp(0.8f + 0.1f * desc.AtOrLast(0, "").Length, 1, 2);
        duration = parameters.floatValue("duration", speaker == FoeDialogueSpeaker.Background ? 0.5f : reading);
    }
}

public static class FoeDialogueSpeaker
{
    public const string Background = "background";
    public const string Boss = "boss";
    public const string Hero = "hero";
}
