namespace Game.Battle;

/// <summary>What foes say: by the id of their kind, and then by the occasion, which is one of <see cref="FoeDialogueKey"/>.</summary>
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

/// <summary>The occasions on which foes speak.</summary>
public static class FoeDialogueKey
{
    /// <summary>The foe has come.</summary>
    public const string Prepare = "prepare1";

    /// <summary>The foe comes out of its first hiding (<see cref="FoeHiddenMove"/>).</summary>
    public const string Show = "show";

    /// <summary>The foe walks on after any hiding.</summary>
    public const string AfterShow = "afterShow";

    public const string Dead = "dead";

    /// <summary>The foe leaves as the winner: the hero fell, or his time is up.</summary>
    public const string HeroDead = "heroDead";

    /// <summary>The foe enters this stage of its fight.</summary>
    public static string Stage(int stage) => $"stage{stage}";
}

public static class FoeDialogueSpeaker
{
    public const string Background = "background";
    public const string Boss = "boss";
    public const string Hero = "hero";
}
