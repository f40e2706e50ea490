namespace Game.Modes;

// Stages, difficulties and texts that several levels of a trial share.

public sealed partial class TrialDifficultyConfig : NSConfigObject
{
    [Read] public List<ChapterDifficultyConfig> difficulty { get; private set; } = [];
}

public partial class TrialStageConfig : NSConfigObject
{
    [Read] public List<ChapterStageConfig> stage { get; private set; } = [];

    public void reload(ISimpleChapterConfigRoot configRoot) => stage.ForEach(entry => entry.reload(configRoot));
}

/// <summary>The stages for one piece of equipment.</summary>
public sealed class TrialEquipmentStageConfig : TrialStageConfig;

public sealed partial class TrialWeaponStageConfig : NSConfigObject
{
    /// <summary>By equipment id.</summary>
    [Read] public Dictionary<int, TrialEquipmentStageConfig> equipment { get; private set; } = [];
}

public sealed partial class TrialQualityStageConfig : NSConfigObject
{
    /// <summary>By the id of the weapon category.</summary>
    [Read] public Dictionary<int, TrialWeaponStageConfig> weapon { get; private set; } = [];

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        foreach (var stages in weapon.Values.SelectMany(static one => one.equipment.Values))
            stages.reload(configRoot);
    }
}

/// <summary>The texts of an introduction for the first visits, and then in turn.</summary>
public sealed partial class TrialDescConfig : NSConfigObject
{
    [Read] public string firstEnterDesc { get; private set; } = "";

    [Read] public string firstBookName { get; private set; } = "";

    [Read] public List<string> enterDescList { get; private set; } = [];

    [Read] public List<string> bookNameList { get; private set; } = [];
}
