namespace Game.Store;

/// <summary>The source sentences and the picture of a type of perk.</summary>
public sealed record VipSkillDescConfig(string? desc, string? upgradeDesc, string? Icon)
{
    /// <param name="entry">A sentence, or a table with "desc", "upgradeDesc" and "icon".</param>
    public static VipSkillDescConfig Read(object? entry) => entry is Dictionary<string, object?> row
        ? new(row.stringValue("desc", null), row.stringValue("upgradeDesc", null) ?? row.stringValue("desc", null), row.stringValue("icon", null))
        : new(entry as string, entry as string, null);
}

/// <summary>A perk at one VIP level.</summary>
public sealed partial class VipSkillConfig : NSObject
{
    /// <summary>Determines its class: see <see cref="ClassName"/>.</summary>
    [Read] public string type { get; private set; } = "";

    [Read] public double value { get; private set; }

    /// <summary>For perks whose class sets no property.</summary>
    [Read] public string? propertyType { get; private set; }

    /// <summary>Whether the perk is removed at this level.</summary>
    [Read] public bool delete { get; private set; }

    /// <summary>Number of perks that were introduced before it.</summary>
    public int index { get; private set; }

    public bool isNew { get; private set; }

    public bool isUpgrade { get; private set; }

    /// <summary>The value at the previous level, if it is upgraded.</summary>
    public double preValue { get; private set; }

    public VipSkillDescConfig? Words { get; set; }

    /// <summary>Describes the perk, or its upgrade.</summary>
    public string desc => Fill(isUpgrade ? Words?.upgradeDesc : Words?.desc);

    public string briefDesc => Fill(Words?.desc);

    public string ClassName => $"Vip{type[..1].ToUpperInvariant()}{type[1..]}Skill";

    /// <summary>A copy for the next level.</summary>
    public VipSkillConfig Inherited()
    {
        var same = (VipSkillConfig)shallowCopy();
        same.isNew = same.isUpgrade = false;
        return same;
    }

    /// <param name="before">The perk of this type at the previous level.</param>
    /// <param name="introduced">Counts the new perks of all levels.</param>
    public void CompareWith(VipSkillConfig? before, ref int introduced)
    {
        if (delete)
            return;

        if (before == null)
            (isNew, index) = (true, introduced++);
        else if (before.value != value)
            (isUpgrade, preValue, index) = (true, before.value, before.index);
    }

    private string Fill(string? source) =>
        source == null ? "" : PerkText.Fill(PerkText.Fill(LocalizedUtils.StringForKey(source), value), preValue, "preValue");
}
