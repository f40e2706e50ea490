using System.Globalization;

namespace Game.Battle;

/// <summary>How often foes have said each of their dialogues. Counts of dialogues that no longer exist are dropped.</summary>
public sealed class FoeDialogueDataRoot : UnitSimpleData<FoeDialogueConfigRoot>
{
    private const string Key = "unitDialogues";

    public Dictionary<int, FoeDialogueUnitData> unitDialogues { get; private set; } = [];

    private static string NameOf(int foeId) => foeId.ToString(CultureInfo.InvariantCulture);

    protected override void Load(Dictionary<string, object?>? saved)
    {
        var dialogues = saved.dictionaryValue(Key);
        unitDialogues = config.unitDialogues.ToDictionary(
            static foe => foe.Key, foe => new FoeDialogueUnitData(dialogues.dictionaryValue(NameOf(foe.Key)), foe.Value));
        cacheData[Key] = unitDialogues.ToDictionary(static foe => NameOf(foe.Key), static object? (foe) => foe.Value.ToSaved());
    }
}

/// <summary>The occasions on which one kind of foe speaks.</summary>
public sealed class FoeDialogueUnitData(Dictionary<string, object?>? saved, FoeDialogueUnitConfig config)
{
    public Dictionary<string, FoeDialogueData> dialogues { get; } =
        config.dialogues.ToDictionary(static each => each.Key, each => new FoeDialogueData(saved.dictionaryValue(each.Key), each.Value));

    public FoeDialogueData? this[string key] => dialogues.GetValueOrDefault(key);

    internal Dictionary<string, object?> ToSaved() =>
        dialogues.ToDictionary(static each => each.Key, static object? (each) => each.Value.Saved);
}

/// <summary>One occasion, and how often it has come.</summary>
public sealed class FoeDialogueData(Dictionary<string, object?>? saved, FoeDialogueConfig config)
{
    private const string Key = "triggerCount";

    public int triggerCount => Saved.intValue(Key);

    public bool stopHeroMove => config.stopHeroMove;

    /// <summary>What the saved game holds for this occasion.</summary>
    internal Dictionary<string, object?> Saved { get; } = new() { [Key] = Math.Max(saved.intValue(Key), 0) };

    public List<FoeDialogueEntryConfig>? currentDialogue() => config.dialogues.AtOrLast(triggerCount);

    public void upgrade() => Saved.setInt(Key, triggerCount + 1);
}
