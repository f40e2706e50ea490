namespace Game.Modes;

// Stages, difficulties and texts that several levels of a trial share.

public sealed class TrialDifficultyConfig : NSConfigObject
{
    public List<ChapterDifficultyConfig> difficulty { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        difficulty = parameters.objectListValue<ChapterDifficultyConfig>("difficulty");
}

public class TrialStageConfig : NSConfigObject
{
    public List<ChapterStageConfig> stage { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        stage = parameters.objectListValue<ChapterStageConfig>("stage");

    public void reload(ISimpleChapterConfigRoot configRoot) => stage.ForEach(entry => entry.reload(configRoot));
}

/// <summary>The stages for one piece of equipment.</summary>
public sealed class TrialEquipmentStageConfig : TrialStageConfig;

public sealed class TrialWeaponStageConfig : NSConfigObject
{
    /// <summary>By equipment id.</summary>
    public Dictionary<int, TrialEquipmentStageConfig> equipment { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        equipment = parameters.objectDictValueByDict<TrialEquipmentStageConfig>("equipment");
}

public sealed class TrialQualityStageConfig : NSConfigObject
{
    /// <summary>By the id of the weapon category.</summary>
    public Dictionary<int, TrialWeaponStageConfig> weapon { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        weapon = parameters.objectDictValueByDict<TrialWeaponStageConfig>("weapon");

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        foreach (var stages in weapon.Values.SelectMany(static one => one.equipment.Values))
            stages.reload(configRoot);
    }
}

/// <summary>The texts of an introduction for the first visits, and then in turn.</summary>
public sealed class TrialDescConfig : NSConfigObject
{
    public string firstEnterDesc { get; private set; } = "";

    public string firstBookName { get; private set; } = "";

    public List<string> enterDescList { get; private set; } = [];

    public List<string> bookNameList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        firstEnterDesc = parameters.stringValue("firstEnterDesc", "")!;
        firstBookName = parameters.stringValue("firstBookName", "")!;
        enterDescList = parameters.stringListValue("enterDescList");
        bookNameList = parameters.stringListValue("bookNameList");
    }
}
