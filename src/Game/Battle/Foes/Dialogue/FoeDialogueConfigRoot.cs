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

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        dialogues = (parameters ?? []).Keys.ToDictionary(static key => key, key => parameters.objectValue<FoeDialogueConfig>(key));
    }
}

/// <summary>What is said on one occasion: the first time, the second time and so on. The last one stays.</summary>
public sealed class FoeDialogueConfig : NSObject
{
    public bool stopHeroMove { get; private set; }

    public List<List<FoeDialogueEntryConfig>> dialogues { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        stopHeroMove = parameters.boolValue("stopHeroMove");
        dialogues = parameters.objectListListValue<FoeDialogueEntryConfig>("list");
        if (parameters.boolValue("limitCount"))
            dialogues.Add([]); // an empty last entry: after the listed dialogues the foe says nothing
    }
}

/// <summary>One line.</summary>
public sealed class FoeDialogueEntryConfig : NSConfigObject
{
    /// <summary>One of <see cref="FoeDialogueSpeaker"/>.</summary>
    public string speaker { get; private set; } = "";

    /// <summary>Different wordings, of which one is drawn.</summary>
    public List<string> desc { get; private set; } = [];

    /// <summary>Seconds for which the line stays; by default long enough to read it.</summary>
    public float duration { get; private set; }

    /// <summary>Seconds before the line.</summary>
    public float delay { get; private set; }

    public string? sfx { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        speaker = parameters.stringValue("speaker", FoeDialogueSpeaker.Boss);
        desc = parameters.stringListValue("desc");
        var reading = Math.Clamp(0.8f + 0.1f * desc.AtOrLast(0, "").Length, 1, 2);
        duration = parameters.floatValue("duration", speaker == FoeDialogueSpeaker.Background ? 0.5f : reading);
        delay = parameters.floatValue("delay");
        sfx = parameters.stringValue("sfx", null);
    }
}

public static class FoeDialogueSpeaker
{
    public const string Background = "background";
    public const string Boss = "boss";
    public const string Hero = "hero";
}
